import { textTable } from '#/common/utils/textTable';

export const LangComponent = textTable('el-rank-rn', {
  title: '学霸排行榜',
  gameTitle: '闯关排行榜',
  rank: '排行榜',
  pkRank: 'PK排行榜',
  cardStyle: '切换为卡片',
  listStyle: '切换为列表',

  loading: '加载中...',
  noData: '排行榜数据更新ing',
  noDataTip: '请大家继续努力争取榜上有名',
  networkError: '网络出现故障',
  networkErrorTip: '请上传日志帮助我们进一步分析问题',
  retry: '重试',
  /** The host's own words for a pause. */
  cfgDisableNotice: '',

  rankWeek: '周榜',
  rankMonth: '月榜',
  rankAll: '总榜',
  rankPoint: '积分',
  rankHour: '学时',
  rankScore: '成绩',
  rankStar: '星星',
  filter: '筛选',
  readyselected: '已选定',
  buttons: '按钮',

  myRank: '我的排名: ',
  studyScore: '学习成绩',
  earnHour: '获得学时',
  earnStar: '累计星星',
  before: ',超过',
  percentPeople: '%的人',
  hour: '时',
  minute: '分',
  second: '秒',
  imageTile: '头像图片',
  rankNum: '排行第{0}',
});
