import { pagesOf, type SampleComponent } from '../SampleComponent';

const ID = 'com.qz.social.socialshop';

export const socialshop: SampleComponent = {
  id: ID,
  name: '商城',
  picture: 'shop',
  pages: pagesOf(ID, { 商城首页: 'index' }),
  hostPages: [
    'addressList',
    'aftersale',
    'cart',
    'categories',
    'goodsDetail',
    'goodsSearchResult',
    'myOrder',
    'tagDetail',
  ],
  config: { enableCart: true, enableAftersale: true },
  services: ['shop_host'],
  events: ['social_rn_cart_num_refresh'],
  texts: {
    en: {
      socialshop: {
        SocialShopMainPage: {
          title: 'Shop',
          balance: 'My balance',
          dropDownClassification: 'Categories',
          dropDownMyOrder: 'My orders',
          dropDownAddress: 'Addresses',
          dropDownAftersale: 'After-sale',
          tagMore: 'See all',
        },
        accessible: {
          back: 'Back',
          search: 'Search the shop',
          cart: 'Cart',
          menu: 'Menu',
          scrollToTop: 'Back to the top',
          banner: 'Ad',
        },
      },
    },
  },
};
