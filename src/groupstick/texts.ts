import { textTable } from '#/common/utils/textTable';

/** The words of the pinned messages. All of them are the host's. */
export const texts = textTable('IMGroupStick', {
  messageList: {
    title: '',
    cancelStick: '',
    pleaseChooseMessage: '',
    fetchMessagesFailed: '',
    cancelStickFailed: '',
    cancelStickSuccess: '',
  },
  util: { networkError: '', cancel: '' },
  emptyView: { title: '' },
  loadMore: { loading: '', noMoreData: '', loadMore: '' },
  message: {
    today: '',
    delete: '',
    reply: '',
    download: '',
    redownload: '',
    continueDownload: '',
    open: '',
    openFileFailed: '',
    openPictureFailed: '',
    openVideoFailed: '',
  },
});
