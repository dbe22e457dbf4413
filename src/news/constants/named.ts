/** A table in which each value is the name of its member. */
export function named<Name extends string>(...names: readonly Name[]) {
  // Entries do not tell which value has which name.
  return Object.fromEntries(names.map((name) => [name, name])) as { readonly [Each in Name]: Each };
}
