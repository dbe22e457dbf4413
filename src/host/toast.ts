import { tryTo } from './hostAnswer';

/** A short message over the page, shown by the host. */
export function hostToast(message: string): void {
  const sys = globalThis.qzHost.QzInstances.tov_sys;
  if (sys) tryTo('show a toast', () => sys.toast({ message }));
  else console.warn('The host shows no toasts');
}
