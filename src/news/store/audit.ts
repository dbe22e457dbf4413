import type { ActionTypes } from '../constants/ActionTypes';

/** How many messages tell the user what became of news that they have sent in. */
export interface AuditState {
  /** The business context that was asked for last: what tells of another one comes too late. */
  bizContextId?: string;
  isLoading: boolean;
  count: number;
  /** Users of the organisation send in none. */
  ifDisabled: boolean;
}

type Types = typeof ActionTypes;

export type AuditAction = { bizContextId?: string } & (
  | { type: Types['AUDIT_FETCH_ACTION'] }
  | { type: Types['AUDIT_RECEIVE_ACTION']; count: number }
  | { type: Types['AUDIT_DISABLE'] }
);

export function audit(
  state: AuditState = { isLoading: false, count: 0, ifDisabled: false },
  action: AuditAction,
): AuditState {
  const { bizContextId } = action;
  if (action.type === 'AUDIT_FETCH_ACTION') return { ...state, bizContextId, isLoading: true };
  if (bizContextId !== state.bizContextId) return state;
  switch (action.type) {
    case 'AUDIT_RECEIVE_ACTION':
      return { bizContextId, isLoading: false, count: action.count, ifDisabled: false };
    case 'AUDIT_DISABLE':
      return { bizContextId, isLoading: false, count: 0, ifDisabled: true };
    default:
      return state;
  }
}
