import type { MallCardItem } from '#/channel/mall/MallCardItem';
import { ResGallery } from '#/channel/mall/ResGallery';
import { Kind, ShowPage } from '../../ShowPage';
import { mallTops } from './samples';

const LABELS = ['code_a', 'code_b', 'code_c', 'code_d', 'code_e'];

const RESOURCES: readonly MallCardItem[] = mallTops.flatMap(({ resource_type, items = [] }) =>
  items.map(({ resource, counts }, index) => ({
    id: resource?.identifier,
    name: resource?.title,
    cover: resource?.cover,
    resource_type,
    userlike: index === 0,
    userlike_count: counts?.praise_count,
    total_download_count: counts?.download_count,
  })),
);
const RANKED = RESOURCES.map((item, index) => ({ ...item, position: index + 1, labelCode: LABELS[index] }));
const PEOPLE = ['李老师', '王老师', '一位名字很长很长的老师'].map((name, index) => ({
  name,
  count: `${30 - index} 份资源`,
  position: index + 1,
}));

/** The market's other cards. */
export function MallCardsShow() {
  return (
    <ShowPage>
      {(tell) => (
        <>
          <Kind name="isRank">
            <ResGallery isRank columnNum={3} items={RANKED} itemClick={tell('itemClick')} />
          </Kind>
          <Kind name="columnNum 1">
            <ResGallery columnNum={1} title="每行一个" items={RANKED} itemClick={tell('itemClick')} />
          </Kind>
          <Kind name="isStarApp">
            <ResGallery isStarApp columnNum={1} items={RESOURCES} itemClick={tell('itemClick')} />
          </Kind>
          <Kind name="isUser">
            <ResGallery isUser isRank columnNum={3} items={PEOPLE} />
          </Kind>
        </>
      )}
    </ShowPage>
  );
}
MallCardsShow.screenName = '商城卡片';
MallCardsShow.qzNavigationOptions = { title: '商城卡片' };
