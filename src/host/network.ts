import { listen } from './eventCenter';

/**
 * Tells whether the phone is connected, or `whenUnsure` where the host cannot say. Before a request that is true, as the
 * request will tell. A page that looks for the reason of a failure may pass false.
 */
export async function isOnline(whenUnsure = true): Promise<boolean> {
  try {
    const status = await globalThis.qzHost.QzInstances.tov_network?.getStatus({});
    return status === undefined ? whenUnsure : status !== 'Unknown';
  } catch {
    return whenUnsure;
  }
}

/** Reports whether the phone is connected: at once, then whenever it changes. Gives the operation that ends it. */
export function watchOnline(report: (online: boolean) => void): () => void {
  let isWatching = true;
  let last: boolean | undefined;
  const look = async () => {
    const online = await isOnline();
    if (!isWatching || online === last) return;
    last = online;
    report(online);
  };
  const stop = listen('tov_network_status_change', () => void look());
  void look();
  return () => {
    isWatching = false;
    stop();
  };
}
