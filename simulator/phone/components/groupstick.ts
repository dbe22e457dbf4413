import { pagesOf, type SampleComponent } from '../SampleComponent';

const ID = 'com.qz.tov.component.groupstick-plugin';

export const groupstick: SampleComponent = {
  id: ID,
  name: '群置顶',
  picture: 'groupstick',
  pages: pagesOf(ID, {
    置顶消息: 'index?convid=1',
    不能取消: 'index?convid=1&allowCancelStick=false',
    五百条: 'index?convid=many',
    没有置顶: 'index?convid=empty',
    不在群里: 'index?convid=closed',
  }),
  services: ['groupstick_host'],
  texts: {
    'zh-CN': {
      IMGroupStick: {
        messageList: {
          title: '置顶消息',
          cancelStick: '取消置顶',
          pleaseChooseMessage: '请选择消息',
          fetchMessagesFailed: '获取置顶消息失败',
          cancelStickFailed: '取消置顶失败',
          cancelStickSuccess: '已取消置顶',
        },
        util: { networkError: '网络不可用，请检查网络', cancel: '取消' },
        emptyView: { title: '暂无置顶消息' },
        loadMore: { loading: '加载中', noMoreData: '没有更多了', loadMore: '上拉加载更多' },
        message: {
          today: '今天',
          delete: '取消置顶',
          reply: '回复',
          download: '下载',
          redownload: '重新下载',
          continueDownload: '继续下载',
          open: '打开',
          openFileFailed: '无法打开文件',
          openPictureFailed: '无法打开图片',
          openVideoFailed: '无法播放视频',
        },
      },
    },
    en: {
      IMGroupStick: {
        messageList: {
          title: 'Pinned messages',
          cancelStick: 'Unpin',
          pleaseChooseMessage: 'Choose a message first',
          fetchMessagesFailed: 'The pinned messages did not load',
          cancelStickFailed: 'Not unpinned',
          cancelStickSuccess: 'Unpinned',
        },
        util: { networkError: 'No connection', cancel: 'Cancel' },
        emptyView: { title: 'Nothing is pinned' },
        loadMore: { loading: 'Loading', noMoreData: 'That is all', loadMore: 'Pull up for more' },
        message: {
          today: 'Today',
          delete: 'Unpin',
          reply: 'Reply',
          download: 'Download',
          redownload: 'Download again',
          continueDownload: 'Resume',
          open: 'Open',
          openFileFailed: 'The file cannot be opened',
          openPictureFailed: 'The picture cannot be opened',
          openVideoFailed: 'The video cannot be played',
        },
      },
    },
  },
};
