import { useEffect, useRef, useState } from 'react';
import { sendDownloadCount } from '../events';

/**
 * How often an app was downloaded, with the downloads that begin on its page, and the operation that counts one. Other
 * screens hear of each change. `known` is what the service has counted; missing until it tells.
 */
export function useDownloadCount(appId: string, known: number | undefined) {
  const [begun, setBegun] = useState({ since: known, downloads: 0 });
  const downloads = begun.since === known ? begun.downloads : 0;
  const count = (known ?? 0) + downloads;

  const told = useRef(known);
  useEffect(() => {
    if (known === undefined) return;
    if (told.current !== undefined && told.current !== known) sendDownloadCount(appId, known);
    told.current = known;
  }, [appId, known]);

  const countDownload = () => {
    setBegun({ since: known, downloads: downloads + 1 });
    sendDownloadCount(appId, count + 1);
  };
  return { count, countDownload };
}
