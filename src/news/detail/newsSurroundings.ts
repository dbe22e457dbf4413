import { addPathParams } from '#/common/utils/requestPath';
import { readStored } from '#/common/utils/storage';
import { getCurrentLevel } from '#/common/views/base/FontSize';
import { getBizContextId } from '#/host/bizContext';
import { asFlag, listOf, recordOf } from '#/host/json';
import { ask } from '../api';
import type { PassProps } from '../navigator';
import { readNewsCategory, readNewsItems, type NewsCategory, type NewsItem } from '../records';

/* What the page of a news needs to know beside the news itself. */

type Props = PassProps['NewsDetail'];

export interface Surroundings {
  bizContextId: string | undefined;
  /** The list that the news was opened from. */
  allNews: readonly NewsItem[];
  sectionList: readonly NewsCategory[];
  /** The size of texts that the user chose in the host. */
  fontSizeSetting: number;
}

/** The business context of all requests. Where the host cannot give one, the services decide without it. */
export async function bizContextOf({ bizContextId, bizType }: Props): Promise<string | undefined> {
  if (bizContextId || !bizType) return bizContextId;
  return getBizContextId(bizType).catch(() => undefined);
}

const readCategories = listOf(readNewsCategory);

export async function readSurroundings(
  { allNews = [], storageKey }: Props,
  bizContextId: string | undefined,
): Promise<Surroundings> {
  const isStored = allNews.length === 0 && storageKey;
  const [list, sections, fontSizeSetting] = await Promise.all([
    isStored ? readStored(storageKey) : allNews,
    readStored('sectionList'),
    getCurrentLevel().catch(() => 1),
  ]);
  return {
    bizContextId,
    allNews: isStored ? (readNewsItems(list) ?? []) : allNews,
    sectionList: readCategories(sections) ?? [],
    fontSizeSetting,
  };
}

const readSwitch = recordOf({ comment_switch_flag: asFlag });

/** Whether a news can be commented; nothing where the service does not say. */
export async function fetchCommentSwitch(
  newsId: string,
  bizContextId?: string,
): Promise<boolean | undefined> {
  const path = addPathParams('comment_switch/NEWS/{newsId}', '{newsId}', newsId);
  return readSwitch(await ask('interaction_url', { path, bizContextId }))?.comment_switch_flag;
}
