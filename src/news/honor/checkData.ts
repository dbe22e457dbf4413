import type { HonorPhoto } from '../store/honorPost';
import { texts } from '../texts';

export const MAX_TITLE = 50;
export const MAX_DESCRIPTION = 2000;

/** Those from U+1F300 to U+1F64F, which the news service does not take in a title. */
const EMOJI = /\ud83c[\udf00-\udfff]|\ud83d[\udc00-\ude4f]/;

/** Says why an honour cannot be posted; nothing where it can. */
export function checkData(
  title: string,
  description: string,
  photos: readonly HonorPhoto[],
): string | undefined {
  const { titleEmpty, titleTooLong, titleHasEmoji, descEmpty, descTooLong, uploading } = texts.honorPost;
  if (!title) return titleEmpty;
  if (title.length > MAX_TITLE) return titleTooLong;
  if (EMOJI.test(title)) return titleHasEmoji;
  if (!description) return descEmpty;
  if (description.length > MAX_DESCRIPTION) return descTooLong;
  return photos.every(({ dentryId }) => dentryId) ? undefined : uploading;
}
