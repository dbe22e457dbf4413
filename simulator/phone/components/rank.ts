import { pagesOf, type SampleComponent } from '../SampleComponent';

const ID = 'com.qz.tov.component.ele-rank';

export const rank: SampleComponent = {
  id: ID,
  name: '排行榜',
  picture: 'rank',
  pages: pagesOf(ID, { 排行榜: 'index' }),
  services: ['erank_host'],
};
