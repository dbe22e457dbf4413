import type { HonorPhoto } from '../store/honorPost';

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
  if (!title) return '名称为空';
  if (title.length > MAX_TITLE) return '名称过长';
  if (EMOJI.test(title)) return '名称内包含表情';
  if (!description) return '描述为空';
  if (description.length > MAX_DESCRIPTION) return '描述过长';
  return photos.every(({ dentryId }) => dentryId) ? undefined : '图片上传中...';
}
