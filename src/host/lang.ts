import type { HostTexts } from './contract';

/** The host's own words for the texts of a package. */
export function hostTexts(packageName: string): HostTexts {
  return withoutNulls(globalThis.qzHost.Lang[packageName] ?? {});
}

/** Records of native code hold null for what is missing. */
function withoutNulls(texts: HostTexts): HostTexts {
  const entries = Object.entries(texts as Record<string, HostTexts[string] | null>);
  return Object.fromEntries(
    entries.flatMap(([key, text]) =>
      text === null ? [] : [[key, typeof text === 'string' ? text : withoutNulls(text)]],
    ),
  );
}
