import { asNumber, asText, listOf, recordOf } from '#/host/json';

/* What the shop's services answer, as far as the shop reads it. */

const readGood = recordOf(
  {
    id: asText,
    /** The id of a stored picture. */
    thumbnail: asText,
    name: asText,
    description: asText,
    price: asText,
  },
  'id',
);

const readGoodsItem = recordOf({
  id: asText,
  good: readGood,
  /* In a block or zone a good may look other than it does by itself. */
  thumbnail: asText,
  title: asText,
  subtitle: asText,
});

/** What is advertised: it leads to `url`, or else to `cmp`. */
const readAd = recordOf({ url: asText, cmp: asText, thumbnail: asText });

const readImage = (uri: unknown) => (typeof uri === 'string' ? { uri } : undefined);

/** Pictures and what they lead to belong together by their places, so that none may drop out. */
const inPlace =
  <Entry extends object>(read: (value: unknown) => Entry | undefined) =>
  (value: unknown): Partial<Entry> =>
    read(value) ?? {};

export const readAds = recordOf(
  {
    adImages: listOf(inPlace(recordOf({ title: asText, image: readImage }))),
    adList: recordOf({ items: listOf(inPlace(readAd)) }),
  },
  'adImages',
);

export const readShortCuts = listOf(recordOf({ title: asText, image: readImage, address: asText }));

export const readRecommend = listOf(recordOf({ type: asNumber, children: listOf(readGoodsItem) }));

export const readZones = listOf(
  recordOf({ id: asText, title: asText, ad: readAd, data: listOf(readGoodsItem) }),
);

export const readCart = recordOf({ data: recordOf({ quantity: asNumber }) });

export const readBalance = recordOf({ balance: asText });

export type Good = NonNullable<ReturnType<typeof readGood>>;
export type GoodsItem = NonNullable<ReturnType<typeof readGoodsItem>>;
export type Ad = NonNullable<ReturnType<typeof readAd>>;
export type Ads = NonNullable<ReturnType<typeof readAds>>;
export type ShopShortCut = NonNullable<ReturnType<typeof readShortCuts>>[number];
export type Recommendation = NonNullable<ReturnType<typeof readRecommend>>[number];
export type Zone = NonNullable<ReturnType<typeof readZones>>[number];
