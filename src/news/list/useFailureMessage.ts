import { useCallback, useEffect, useRef } from 'react';
import { Toast } from '#/common/views/widget/Toast';
import { texts } from '../texts';

/** Gives what tells that something did not load. Who has left the screen meanwhile does not wait for it any more. */
export function useFailureMessage(): () => void {
  const hasLeft = useRef(false);
  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
    };
  }, []);
  return useCallback(() => {
    if (!hasLeft.current) Toast.show(texts.common.requestFail);
  }, []);
}
