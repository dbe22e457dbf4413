import docIcon from './res/filetypeimage_doc.png';
import fileIcon from './res/filetypeimage_file.png';
import mp3Icon from './res/filetypeimage_mp3.png';
import picIcon from './res/filetypeimage_pic.png';
import pptIcon from './res/filetypeimage_ppt.png';
import txtIcon from './res/filetypeimage_txt.png';
import xlsIcon from './res/filetypeimage_xls.png';

const ICONS: readonly (readonly [icon: number, exts: readonly string[]])[] = [
  [txtIcon, ['txt', 'log', 'plist']],
  [pptIcon, ['ppt', 'pptx']],
  [docIcon, ['doc', 'docx']],
  [picIcon, ['jpg', 'jpeg', 'png', 'gif', 'webp', 'bmp']],
  [xlsIcon, ['xls', 'xlsx']],
  [mp3Icon, ['mp3', 'wav']],
];

/** The icon for a file by the end of its name. */
export function getNormalFileTypeIconNameForExt(ext = ''): number {
  const [icon = fileIcon] = ICONS.find(([, exts]) => exts.includes(ext.toLowerCase())) ?? [];
  return icon;
}
