import { encodeText } from './encode';

/* Paths of REST requests. Whatever is put in is escaped: many values come from page addresses. */

/** Fills a place such as "{channel_id}". A value that would lead to another path is refused. */
export function addPathParams(template: string, place: string, value: string | number | boolean): string {
  const text = String(value);
  if (text === '.' || text === '..') throw new Error(`No value for ${place}`);
  return template.replace(place, () => encodeText(text));
}

export function addQueryParams(path: string, name: string, value: string | number | boolean): string {
  return `${path}${path.includes('?') ? '&' : '?'}${name}=${encodeText(String(value))}`;
}

/** By name; what has no value is left out. */
export type Query = Readonly<Record<string, string | number | boolean | undefined>>;

export function addQuery(path: string, query: Query): string {
  return Object.entries(query).reduce(
    (longer, [name, value]) => (value === undefined ? longer : addQueryParams(longer, name, value)),
    path,
  );
}
