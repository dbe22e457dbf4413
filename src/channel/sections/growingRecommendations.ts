import type { RecommendPage } from '../records';
import type { ChannelPageState } from '../store/channelPage';
import { resourceKind } from '../store/resourceList';

/** The recommendations that go on at the end of the page. Where a list of resources follows them, that one does. */
export function growingRecommendations({ sections }: ChannelPageState) {
  const last = sections.sections?.findLast(
    (section) => resourceKind(section) ?? section.recommendData?.isNewRecommend === false,
  );
  return last?.recommendData;
}

/** Whether the rule has more to recommend than is there, and the section room for it. */
export function canReadMoreRecommend(recommended: RecommendPage): boolean {
  const { total = 0, setting, pagesize, pageNo, isLast } = recommended;
  const most = Math.min(total, setting?.total_display_num ?? 0);
  return !isLast && pageNo + 1 < Math.ceil(most / pagesize);
}
