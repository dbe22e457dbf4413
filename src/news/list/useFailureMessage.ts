import { useCallback, useEffect, useRef } from 'react';
import { Toast } from '#/common/views/widget/Toast';
import { texts } from '../texts';

/** Gives an operation that says that something did not load. Once the screen has closed it says nothing. */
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
