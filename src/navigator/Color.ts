import * as StaticColor from '#/common/views/base/StaticColor';

type Colors = { readonly [Name in keyof typeof StaticColor as Lowercase<Name>]: string };

/** The header's colours: the shared palette but for one entry. */
export const Color = {
  ...Object.fromEntries(Object.entries(StaticColor).map(([name, color]) => [name.toLowerCase(), color])),
  color26: '#b54342',
} as Colors;
