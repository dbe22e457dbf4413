import { pagesOf, type SampleComponent } from '../SampleComponent';

const ID = 'com.qz.social.socialshop';

export const socialshop: SampleComponent = {
  id: ID,
  name: '商城',
  picture: 'shop',
  pages: pagesOf(ID, { 商城首页: 'index' }),
  events: ['social_rn_cart_num_refresh'],
};
