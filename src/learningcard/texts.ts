import { textTable } from '#/common/utils/textTable';

/** The words of the cards. The suffixes begin with the blank that parts them from their number. */
export const Lang = textTable('el-learningcard-rn', {
  experience: '免费体验',
  period: '周期',
  score: ' 学分',
  course: ' 门课程',
  hour: ' 学时',
  people: ' 人',
  unSupportResource: '暂不支持播放该类型资源',
  free: '免费',
  vipDiscount: '会员优惠',
  open: '打开',
  install: '下载',
});
