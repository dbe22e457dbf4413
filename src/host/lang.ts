import type { HostTexts } from './contract';

/** The host's own words for the texts of a package. */
export function hostTexts(packageName: string): HostTexts {
  return globalThis.qzHost.Lang[packageName] ?? {};
}
