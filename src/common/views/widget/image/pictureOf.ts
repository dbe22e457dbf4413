import type { Picture } from './Image';

/** What records name as a picture is a packaged one, or an address, which may be empty. */
export function pictureOf(source: string | number | null | undefined): Picture | undefined {
  return typeof source === 'string' ? { uri: source } : (source ?? undefined);
}
