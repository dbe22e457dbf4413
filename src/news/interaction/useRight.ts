import { useUserAnswer } from '../useUserAnswer';
import { validateRbac } from './validateRbac';

/** Whether the user holds a right, as the host tells. Until then, and where it cannot, no. */
export const useRight = (right: Parameters<typeof validateRbac>[0], isWanted?: boolean): boolean =>
  useUserAnswer(() => validateRbac(right), isWanted) ?? false;
