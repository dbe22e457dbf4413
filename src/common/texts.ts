import { textTable } from './utils/textTable';

/** The words of the shared widgets, for pages that give none of their own. */
export const texts = textTable('qz-common', {
  ok: '确定',
  cancel: '取消',
  open: '打开',
  search: '搜索',
  all: '全部',
  chooseDate: '选择日期',
  chooseRegion: '选择地区',

  pageError: '页面出现故障',
  /** The state panels keep to their own words: these are for pages that hand them over. */
  loadingState: { title: '加载中...' },
  emptyState: { title: '没有数据', message: '小憩仔未添加相关内容哦!' },
  failState: {
    title: '网络出现故障',
    message: '请上传日志帮助我们进一步分析问题',
    buttonText: '重试',
  },

  /** What buttons that show a picture alone are called. */
  back: '返回',
  more: '更多',
  chat: '聊天',
  delete: '删除',
});
