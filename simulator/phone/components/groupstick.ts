import { pagesOf, type SampleComponent } from '../SampleComponent';

const ID = 'com.qz.tov.component.groupstick-plugin';

export const groupstick: SampleComponent = {
  id: ID,
  name: '群置顶',
  picture: 'groupstick',
  pages: pagesOf(ID, { 置顶消息: 'index?convid=1' }),
};
