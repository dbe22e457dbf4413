import { ODD } from './ODD';

/* Whom a user may meet: colleagues, and those who write about the news. */

const PICTURES = ['leader', 'talk', 'code', 'lab', 'world', 'write', 'numbers', 'safety'];
const NAMES = [
  '林小满 周文 陈立 王思远 李静 赵一鸣 孙悦 吴桐 郑凯 冯雪 许诺 何川',
  '欧阳修远·阿卜杜热合曼 高翔 罗兰 梁晨 宋佳 唐果 韩梅 曹宇 彭飞 曾好 萧然 田野',
  '董洁 袁方 潘多 于谦 蒋山 蔡和 余味 杜鹃 叶子 程诺 苏木 魏来',
].flatMap((names) => names.split(' '));

/** With a query in the address of each picture: the app adds to it. Every fifth person has none. */
export const PEOPLE = [...NAMES, `作者 ${ODD}`].map((display_name, index) => ({
  uid: String(100001 + index),
  display_name,
  icon:
    index % 5 === 4 ? undefined : `/simulator/samples/${PICTURES[index % PICTURES.length]}@2x.png?size=240`,
}));
