import { pagesOf, type SampleComponent } from '../SampleComponent';

const ID = 'com.qz.tov.component.rnnews';

export const news: SampleComponent = {
  id: ID,
  name: '新闻',
  picture: 'news',
  pages: pagesOf(ID, { 新闻首页: 'newsHomePage' }),
  services: ['news_url', 'interaction_url', 'cs_url', 'mypage_url'],
};
