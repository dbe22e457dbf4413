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
  waiting: '未开始',
  doing: '进行中',
  end: '已结束',
  startFrom: '开始于: ',
  endWhen: '结束于: ',
  startShort: ' 开始',
  endShort: ' 截止',
  /** Tags, by business type. */
  tags: {
    live_course: '直播课',
    offline_course: '线下课',
    teaching_course: '面授课',
    exercise_course: '练习课',
    offline_exam: '线下考试',
  },
});
