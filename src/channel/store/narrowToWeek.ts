import { DebugLog } from '#/common/utils/DebugLog';
import { nativeModule } from '#/host/nativeModules';
import type { ResourceQuery } from '../constants/ResourceQueryVo';
import { addRecommendWeekTag } from './shapeQuery';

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
