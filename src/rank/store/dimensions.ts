import type { UnknownAction } from 'redux';
import { create } from '#/common/store/actions';
import { simple, type Loaded } from '#/common/store/reducers';
import { getDimensions, getDisplays, type RankAccess } from '../api';
import type { RankDimension, RankDisplays } from '../records';

/** Which leaderboards there are. */
export interface DimensionsState extends Loaded {
  dimensions?: readonly RankDimension[];
  displays?: RankDisplays;
}

const DIMENSION = 'DIMENSION';

export function dimensions(state: DimensionsState = {}, action: UnknownAction): DimensionsState {
  return simple(state, action, DIMENSION);
}

export const loadDimensions = (access: RankAccess) => create(DIMENSION, askBoth(access));

async function askBoth(access: RankAccess): Promise<DimensionsState> {
  const [dimensions, displays] = await Promise.all([getDimensions(access), getDisplays(access)]);
  return { dimensions, displays };
}
