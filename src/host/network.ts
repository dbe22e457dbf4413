/**
 * Tells whether the phone is connected. Where the host cannot say, it counts as connected: requests will tell. Who
 * asks after one has failed may take it otherwise.
 */
export async function isOnline(whenUnsure = true): Promise<boolean> {
  try {
    const status = await globalThis.qzHost.QzInstances.tov_network?.getStatus({});
    return status === undefined ? whenUnsure : status !== 'Unknown';
  } catch {
    return whenUnsure;
  }
}
