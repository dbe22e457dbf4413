import { getelimit, type UserLimit } from '../api';

/** Seconds for which a refusal holds, and a failed question lets everybody through. */
const SHORT_WHILE = 300;

interface Verdict {
  result: UserLimit;
  /** In milliseconds, by the phone's clock. */
  expire_time: number;
  /** Each use lets the verdict hold as long again. */
  isReset: boolean;
}

/** What was last said of each component, for all pages of the channel. */
export const sComponentLimitState = new Map<string, Verdict>();

/** Counts the users, as each gets verdicts of his own. */
let user = 0;

export function forgetVerdicts(): void {
  user += 1;
  sComponentLimitState.clear();
}

/** The component that a page address belongs to; nothing for addresses that need no verdict. */
export function componentOf(address: string): string | undefined {
  return /^(cmp|react)/.test(address) ? address.split('/')[2] : undefined;
}

/** The verdict on a component, as long as it holds. */
export function heldVerdict(componentId: string): UserLimit | undefined {
  const verdict = sComponentLimitState.get(componentId);
  if (!verdict || verdict.expire_time <= Date.now()) return undefined;
  if (verdict.isReset) hold(componentId, verdict.result, true);
  return verdict.result;
}

/** Asks for a new verdict. Where nobody answers, the page may open. For a user who has gone meanwhile there is none. */
export async function askVerdict(componentId: string): Promise<UserLimit | undefined> {
  const asker = user;
  const answer = await getelimit(componentId).catch(() => undefined);
  if (asker !== user) return undefined;
  const isAllowed = answer?.is_allow === true;
  const result = isAllowed ? answer : { ...(answer ?? { is_allow: true }), expire_seconds: SHORT_WHILE };
  hold(componentId, result, isAllowed);
  return result;
}

function hold(componentId: string, result: UserLimit, isReset: boolean) {
  const { expire_seconds = 0 } = result;
  sComponentLimitState.set(componentId, { result, expire_time: Date.now() + 1000 * expire_seconds, isReset });
}
