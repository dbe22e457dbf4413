import { decodeText } from '#/common/utils/decode';
import { pageParams } from '#/host/pageUri';

/** What the page request wants to be ranked. It may set several kinds: who reads them says which one goes first. */
export type Config = ReturnType<typeof readConfig>;

export function readConfig() {
  const params = pageParams();
  const isSet = (name: string) => params[name] === 'true';
  const text = (name: string) => decodeText(params[name] ?? '');
  const kinds = {
    isWebRank: isSet('isWebRank'),
    isWebPKRank: isSet('isWebPKRank'),
    isExamRank: isSet('isExamRank'),
    isCourseRank: isSet('isCourseRank'),
    isTrainRank: isSet('isTrainRank'),
    isPassThrough: isSet('isPassThrough'),
  };
  return {
    ...kinds,
    /** The ranking over all learning, also where the request names no kind. */
    isAllRank: isSet('isAllRank') || !Object.values(kinds).includes(true),
    /** With `isExamRank`: the exam is a match between two. */
    isPK: isSet('isPK'),
    /** Of the course, training, exam or game. */
    id: text('id'),
    /** Of the course. */
    type: text('type'),
    /** Takes the place of the app's own type of business. */
    tovBizType: text('tovBizType'),
  };
}
