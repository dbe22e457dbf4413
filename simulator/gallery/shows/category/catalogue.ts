import type { CategoryRecord } from '#/library/category/types';
import banner from './res/banner.png';
import book from './res/book.png';
import chart from './res/chart.png';
import people from './res/people.png';

/** Five categories, among them one without a page, one with little to show and one with nothing. */
export const CATALOGUE: readonly CategoryRecord[] = [
  {
    name: '管理能力',
    detail: {
      banner,
      title: '管理能力提升计划',
      page: 'cmp://com.qz.other/plan',
      items: [
        { name: '带好团队', image: people },
        { name: '目标与复盘', image: chart },
        { name: '读书会', image: book },
        { name: '跨部门沟通与协作的方法和案例', image: people },
        { name: '没有图片' },
      ],
    },
  },
  {
    name: '专业技能',
    detail: {
      title: '专业技能，一个放不下而在行尾截断的很长的标题',
      items: [
        { name: '数据分析', image: chart },
        { name: '写作', image: book },
      ],
    },
  },
  {
    name: '名称很长、需要换行的分类',
    detail: { title: '只有标题', page: 'cmp://com.qz.other/title' },
  },
  { name: '暂无内容' },
  { name: '新员工', detail: { title: '欢迎加入', items: [{ name: '第一周', image: book }] } },
];
