/** A short message over the page, shown by the host. */
export function hostToast(message: string): void {
  const sys = globalThis.qzHost.QzInstances.tov_sys;
  if (sys) sys.toast({ message });
  else console.warn('The host shows no toasts');
}
