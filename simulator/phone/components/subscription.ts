import { pagesOf, type SampleComponent } from '../SampleComponent';

const ID = 'com.qz.tov.component.ele-subscription';

export const subscription: SampleComponent = {
  id: ID,
  name: '我的订阅',
  picture: 'subscription',
  pages: pagesOf(ID, { 我的订阅: 'index' }),
  services: ['my_study_host', 'channel_host'],
};
