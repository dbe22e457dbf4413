/* What the shop sells, one entry for each way in which it can be laid out. */

const picture = (name: string) => `/simulator/samples/shop_${name}@2x.png`;

const SHOP = 'cmp://com.qz.social.socialshop';

/** One leads to a web page, one to a page of the app, one nowhere. */
export const ADS = {
  adImages: [
    { title: '开学季，文具满三件八折', image: picture('sale') },
    { title: '新品上架', image: picture('new') },
    { title: '积分兑好礼', image: picture('light') },
  ],
  adList: {
    items: [
      { url: 'https://example.com/sale', cmp: `${SHOP}/tagDetail?tagId=1` },
      { url: '', cmp: `${SHOP}/tagDetail?tagId=2` },
      {},
    ],
  },
};

export const SHORTCUTS = [
  ['文具', 'notebook', 'tagDetail?tagId=11'],
  ['数码', 'headphones', 'tagDetail?tagId=12'],
  ['服饰', 'shirt', 'tagDetail?tagId=13'],
  ['居家', 'lamp', 'tagDetail?tagId=14'],
  ['户外运动与旅行', 'backpack', 'tagDetail?tagId=15'],
  ['我的收藏', 'watch', ''],
].map(([title, name = '', page]) => ({ title, image: picture(name), address: page && `${SHOP}/${page}` }));

const good = (id: number, name: string, thumbnail: string, price: string, description = '') => ({
  id,
  good: { id: 5000 + id, name, thumbnail: `shop_${thumbnail}`, description, price: `¥${price}` },
});

const BACKPACK = good(1, '城市通勤双肩包', 'backpack', '269.00', '可放 15 英寸电脑，背面透气');
const HEADPHONES = good(2, '头戴式降噪耳机', 'headphones', '899.00', '一次充电用四十小时');
const COFFEE = good(3, '保温咖啡杯', 'coffee', '79.00', '六小时保温');
const NOTEBOOK = good(4, '方格笔记本（三本装）', 'notebook', '29.90');
const LAMP = good(5, '护眼台灯：无频闪、可调色温、带定时提醒和手机充电底座', 'lamp', '1,299.00', '学习专用');
const UMBRELLA = good(6, '自动折叠伞', 'umbrella', '59.00', '一键开合');
const SHIRT = good(7, '纯棉圆领衫', 'shirt', '99.00', '多色可选');
const WATCH = good(8, '运动手表', 'watch', '599.00', '五十米防水');

/** In its place it has another name and picture than by itself. */
const GIFT = { ...NOTEBOOK, id: 9, title: '买二送一：笔记本', subtitle: '限时', thumbnail: 'shop_light' };
/** No longer sold. */
const GONE = { id: 10, title: '已下架' };

export const RECOMMENDS = [
  { type: 1, children: [BACKPACK] },
  { type: 3, children: [LAMP, HEADPHONES, COFFEE] },
  { type: 2, children: [GIFT, UMBRELLA] },
  { type: '4', children: [SHIRT, GONE, WATCH, NOTEBOOK, COFFEE] },
  { type: 2, children: [WATCH] },
  { type: 5, children: [SHIRT] },
  { type: 2, children: [WATCH] },
];

export const ZONES = [
  {
    id: 12,
    title: '新学期 A+ 计划',
    ad: { thumbnail: 'shop_zone', cmp: `${SHOP}/tagDetail?tagId=12` },
    data: [NOTEBOOK, BACKPACK, LAMP, COFFEE, UMBRELLA, HEADPHONES, WATCH],
  },
  { id: 13, title: '本周上新', data: [SHIRT, WATCH, HEADPHONES] },
  { id: 14, title: '还在筹备', ad: { thumbnail: '' }, data: [] },
  { id: 15, title: '只看一眼', ad: { thumbnail: 'shop_zone' } },
  { id: 16, title: '雨天必备', data: [UMBRELLA] },
  { title: '没有标签的专区，名字长到一行放不下，末尾要省略', data: [COFFEE, NOTEBOOK, LAMP, BACKPACK] },
];
