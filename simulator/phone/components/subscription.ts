import { pagesOf, type SampleComponent } from '../SampleComponent';

const ID = 'com.qz.tov.component.ele-subscription';

export const subscription: SampleComponent = {
  id: ID,
  name: '我的订阅',
  picture: 'subscription',
  pages: pagesOf(ID, { 我的订阅: 'index' }),
  services: ['my_study_host', 'channel_host'],
  texts: {
    en: {
      'el-subscription-rn': {
        cancelPromptNote: 'You will hear no more of what is new under {1} in {0}.',
        cancelSubscription: 'Unsubscribe',
        ok: 'OK',
        cancel: 'Cancel',
        mySubscription: 'My subscriptions',
        titlePromptNote1: 'Subscriptions: ',
        titlePromptNote2: '. We tell you when something new comes under their tags.',
        loading: 'Loading…',
        more: 'See all',
        noMore: 'That is all',
        justNow: 'Just now',
        minuteAgo: ' min ago',
        hourAgo: ' h ago',
        dayAgo: ' d ago',
        sevenDaysAgo: '',
        waitLoading: 'Loading, one moment…',
        networkError: 'This did not load',
        uploadLog: 'Send us your log and we will look into it',
        retry: 'Try again',
        noData: 'Nothing here yet',
        noDataTip: 'Come back later for something new',
        noSubDatas: 'Nothing here yet',
        cancellSub: 'Unsubscribed',
        cancellSubFail: 'Could not unsubscribe',
        noSubDataForYou: 'You have no subscriptions yet',
      },
    },
  },
};
