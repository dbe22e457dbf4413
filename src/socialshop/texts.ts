import { textTable } from '#/common/utils/textTable';

/** The words of the shop. */
export const texts = textTable('socialshop', {
  SocialShopMainPage: {
    title: '商城',
    balance: '我的余额',
    dropDownClassification: '商品分类',
    dropDownMyOrder: '我的订单',
    dropDownAddress: '收货地址',
    dropDownAftersale: '售后服务',
    tagMore: '更多',
  },
  /** What buttons that show a picture alone are called. */
  accessible: {
    back: '返回',
    search: '搜索商品',
    cart: '购物车',
    menu: '菜单',
    scrollToTop: '回到顶部',
    banner: '广告',
  },
});
