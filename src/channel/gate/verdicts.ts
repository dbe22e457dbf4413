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

/** Asks for a new verdict. Where nobody answers, the page may open. */
export async function askVerdict(componentId: string): Promise<UserLimit> {
  try {
    const answer = await getelimit(componentId);
    if (answer.is_allow) hold(componentId, answer, true);
    else hold(componentId, { ...answer, expire_seconds: SHORT_WHILE }, false);
    return answer;
  } catch {
    const allowed = { is_allow: true, expire_seconds: SHORT_WHILE };
    hold(componentId, allowed, false);
    return allowed;
  }
}

function hold(componentId: string, result: UserLimit, isReset: boolean) {
  const { expire_seconds = 0 } = result;
  sComponentLimitState.set(componentId, { result, expire_time: Date.now() + 1000 * expire_seconds, isReset });
}
