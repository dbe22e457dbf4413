import { getCurrentUser } from '#/host/user';
import { useUserAnswer } from './useUserAnswer';

/** Who is signed in. Until the host has told it is nobody. */
export const useCurrentUserId = (): string | undefined => useUserAnswer(getCurrentUser)?.user_id;
