import { useCallback } from 'react';
import { useAnswer } from '#/common/utils/useAnswer';
import { validateRbac } from './validateRbac';

/** Whether the user holds a right, as the host tells when a widget comes. Until then, and where it cannot, no. */
export function useRight(right: Parameters<typeof validateRbac>[0], isWanted = true): boolean {
  const ask = useCallback(() => validateRbac(right), [right]);
  return useAnswer(isWanted ? ask : undefined) ?? false;
}
