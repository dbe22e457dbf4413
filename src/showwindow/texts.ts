import { textTable } from '#/common/utils/textTable';

/** The words of the show windows. That of hours begins with the blank that parts it from its number. */
export const LangComponent = textTable('el-showwindow-rn', {
  more: '查看更多',
  pushButton: '按钮',
  free: '免费',
  human: '人',
  noHasDes: '暂无简介信息',
  vipDiscount: '会员优惠',
  openCourse: '公开课',
  teachingCourse: '教学课',
  lecturer: '讲师',
  onlineExam: '在线考试',
  hour: ' 学时',
});
