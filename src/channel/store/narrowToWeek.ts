import { DebugLog } from '#/common/utils/DebugLog';
import { nativeModule } from '#/host/nativeModules';
import type { ResourceQuery } from '../constants/ResourceQueryVo';
import type { Section } from '../records';
import { addRecommendWeekTag } from './shapeQuery';

/** Whether the section of a library lists what is recommended this week, on a page that does so. */
export function isOfWeek({ setting: { display } = {} }: Section): boolean {
  return Boolean(display?.is_title_show) && display?.column_num === 6;
}

/** Narrows a search to what is recommended this week. A host that names no week leaves it as it is. */
export async function narrowToWeek(query: ResourceQuery, isFirstLoad: boolean): Promise<ResourceQuery> {
  try {
    const answer = await nativeModule('RecWeekModule')?.getRecommendWeekKey(true, isFirstLoad);
    return addRecommendWeekTag(query, answer?.recommendWeek);
  } catch (error) {
    DebugLog.log('recommendWeek', String(error));
    return query;
  }
}
