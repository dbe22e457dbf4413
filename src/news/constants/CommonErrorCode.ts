import { named } from './named';

/** Why a request failed, where the screen shows it in a way of its own. */
export const CommonErrorCode = named('NO_NETWORK');
