import type { Picture } from '#/common/views/widget/image/Image';

/** An address, which may be missing, as a picture to show. */
export function transformUri(uri: string | null | undefined): Picture | undefined {
  return uri ? { uri } : undefined;
}
