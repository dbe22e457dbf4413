import { plainFileName } from '#/common/utils/plainFileName';
import { FOLDER } from '../downloads';
import type { IMGSMessage } from '../records';
import { oncePer } from '../oncePer';
import { readBody } from '../readBody';

/** The file that a message carries, and where its copy on the phone lies. */
export const readFile = oncePer(({ content }: IMGSMessage) => {
  const { name, md5, size, src = '' } = readBody(content, 'file')?.attributes ?? {};
  if (!name || !md5) return undefined;
  const fileExt = name.slice(name.lastIndexOf('.') + 1);
  const localName = `${md5}.${fileExt}`;
  // Whoever sent the message wrote it: it may lead to no other folder.
  if (/[/\\]|^\.+$/.test(localName)) return undefined;
  const fileName = plainFileName(name);
  return { fileName, fileExt, filePath: FOLDER + localName, fileSize: size, fileDentryID: src };
});
