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
