import { isOnline } from '#/host/network';
import { CommonErrorCode } from '../constants/CommonErrorCode';
import { texts } from '../texts';

/** A failure whose message the user may read. */
export class CommonError extends Error {
  constructor(
    message: string,
    readonly code?: keyof typeof CommonErrorCode,
  ) {
    super(message);
  }
}

/** What to tell of a failed request: that the phone is offline, or what the request says itself, or a text for all. */
export async function toCommonError(failure: unknown, message: string): Promise<CommonError> {
  if (!(await isOnline(false))) return new CommonError(texts.common.offline, CommonErrorCode.NO_NETWORK);
  return failure instanceof CommonError ? failure : new CommonError(message);
}
