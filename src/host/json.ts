/*
 * The readers of all that comes in as JSON: answers, the host's texts, stored copies, messages of web pages. Any of it
 * may be of another kind than expected, deliberately so. What no reader asks for goes no further.
 */

/** Reads a JSON record that comes from outside; anything else, broken text included, gives nothing. */
export function readRecord(text: unknown): Record<string, unknown> | undefined {
  if (typeof text !== 'string') return isRecord(text) ? text : undefined;
  try {
    const value: unknown = JSON.parse(text);
    return isRecord(value) ? value : undefined;
  } catch {
    return undefined;
  }
}

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** Ids, codes and amounts: a number or text, whichever the service writes. */
export function asTextOrNumber(value: unknown): string | number | undefined {
  return typeof value === 'string' || (typeof value === 'number' && Number.isFinite(value))
    ? value
    : undefined;
}

/** A text, also where it comes as a number. */
export function asText(value: unknown): string | undefined {
  if (typeof value === 'number' && Number.isFinite(value)) return String(value);
  return typeof value === 'string' ? value : undefined;
}

/** A number, also where it comes as text. */
export function asNumber(value: unknown): number | undefined {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
}

export function asFlag(value: unknown): boolean | undefined {
  return typeof value === 'boolean' ? value : undefined;
}

type Reader<Value> = (value: unknown) => Value | undefined;
/** What a reader gives: the type follows from it. */
export type Read<Of extends Reader<unknown>> = NonNullable<ReturnType<Of>>;
type Fields = Readonly<Record<string, Reader<unknown>>>;
type RecordOf<Of extends Fields> = { [Name in keyof Of]?: Read<Of[Name]> };

/**
 * Makes a reader of records out of a reader for each field. A field that cannot be read is missing, as are all
 * others; without the fields that it must have, a record is none.
 */
export function recordOf<Of extends Fields, Needed extends keyof Of & string = never>(
  fields: Of,
  ...needed: readonly Needed[]
): Reader<RecordOf<Of> & Required<Pick<RecordOf<Of>, Needed>>> {
  return (value) => {
    if (!isRecord(value)) return undefined;
    const record: Record<string, unknown> = {};
    for (const name in fields) {
      const field = fields[name]?.(value[name]);
      if (field != null) record[name] = field;
    }
    for (const name of needed) if (!(name in record)) return undefined;
    // The compiler does not follow which value has which name.
    return record as RecordOf<Of> & Required<Pick<RecordOf<Of>, Needed>>;
  };
}

/** Makes a reader of lists out of a reader for their entries. An entry that cannot be read is left out. */
export function listOf<Value>(read: Reader<Value>): Reader<readonly Value[]> {
  return (value) =>
    Array.isArray(value) ? value.map(read).filter((entry) => entry !== undefined) : undefined;
}

/**
 * Makes a reader of whole answers. Null stands for `nothing`. What cannot be read is a failure: a service that is
 * too busy may say so under the status of a success.
 */
export function answerOf<Value, Nothing>(read: Reader<Value>, nothing: Nothing) {
  return (answer: unknown): Value | Nothing => {
    if (answer === null) return nothing;
    const value = read(answer);
    if (value === undefined) throw new Error('The answer is of another kind');
    return value;
  };
}
