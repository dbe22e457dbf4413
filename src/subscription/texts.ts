import { textTable } from '#/common/utils/textTable';

const OK = '确定';

const texts = textTable('el-subscription-rn', {
  cancelPromptNote: '正在取消订阅{0}频道中{1}标签下的内容，取消后将不再收到更新提示',
  cancelSubscription: '取消订阅',
  ok: OK,
  cancel: '取消',
  mySubscription: '我的订阅',
  titlePromptNote1: '共',
  titlePromptNote2: '组内容，所订阅标签组下有内容更新时，将会提示您。',
  loading: '加载中...',
  more: '查看更多',
  noMore: '没有更多了...',
  justNow: '刚刚',
  minuteAgo: '分钟前',
  hourAgo: '小时前',
  dayAgo: '天前',
  /** Of a resource that does not say when it changed. */
  sevenDaysAgo: '',
  waitLoading: '正在加载中，请稍后...',
  networkError: '网络出现故障',
  uploadLog: '请上传日志帮助我们进一步分析问题',
  retry: '重试',
  noData: '没有数据',
  noDataTip: '小憩仔未添加相关内容哦!',
  noSubDatas: 'sorry，此订阅组下暂时还没有内容',
  cancellSub: '已取消订阅',
  cancellSubFail: '取消订阅失败',
  noSubDataForYou: '您暂时没有订阅内容',
});

/** The words of the subscriptions. */
export const LangComponent = { ...texts, isZh: () => texts.ok === OK };
