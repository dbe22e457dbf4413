/** Tells whether the phone is connected. Where the host cannot say, it counts as such: requests will tell. */
export async function isOnline(): Promise<boolean> {
  try {
    const status = await globalThis.qzHost.QzInstances.tov_network?.getStatus({});
    return status !== 'Unknown';
  } catch {
    return true;
  }
}
