import { useEffect, useRef } from 'react';
import { trigger } from '#/host/eventCenter';
import { pageParams, pageUri } from '#/host/pageUri';

/** Tells the host once that there is something to see, or that there will be nothing. */
export function useLoadReport(hasEnded: boolean, alsoReport?: () => void) {
  const isSent = useRef(false);
  useEffect(() => {
    if (!hasEnded || isSent.current) return;
    isSent.current = true;
    trigger('CHANNEL_LOAD', JSON.stringify({ ...pageUri(), ...pageParams() }));
    alsoReport?.();
  });
}
