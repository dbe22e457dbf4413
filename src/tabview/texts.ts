import { textTable } from '#/common/utils/textTable';

/** What the tab views say to a screen reader. */
export const LangComponent = textTable('el-tabview-rn', {
  readyselected: '已选中',
  buttons: '按钮',
  allTabs: '全部栏目',
  close: '关闭',
  dropdownTitle: '切换栏目',
});
