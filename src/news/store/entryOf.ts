/** What a record has under an id. Ids come from outside: all records know "constructor", but as no entry of theirs. */
export const entryOf = <Entry>(record: Readonly<Record<string, Entry>>, id: string): Entry | undefined =>
  Object.hasOwn(record, id) ? record[id] : undefined;
