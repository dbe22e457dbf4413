import { useCallback, useRef, useState } from 'react';
import { DebugLog } from '#/common/utils/DebugLog';
import { isGuestMode } from '#/host/user';
import { fetchAdList, fetchCartGoodSize, fetchRecommend, fetchShortCut, fetchZones } from './api';
import type { Ads, Recommendation, ShopShortCut, Zone } from './records';

interface ShopData extends Ads {
  shortCutList: readonly ShopShortCut[];
  recommend: readonly Recommendation[];
  zones: readonly Zone[];
  /** How much is in the cart. */
  unreadCount: number;
}

const NOTHING: ShopData = { adImages: [], shortCutList: [], recommend: [], zones: [], unreadCount: 0 };

const isWorthShowing = ({ ad, data }: Zone) => Boolean(ad?.thumbnail || data?.length);

/** A guest has nothing in the cart. A service that does not tell the number leaves the one that is known. */
async function fetchCartAmount(): Promise<Partial<ShopData>> {
  if (await isGuestMode()) return { unreadCount: 0 };
  const { quantity } = (await fetchCartGoodSize())?.data ?? {};
  return quantity === undefined ? {} : { unreadCount: quantity };
}

async function fetchAds(): Promise<Partial<ShopData>> {
  // Without targets the pictures lead nowhere: those of other pictures must not stay.
  const { adImages, adList } = await fetchAdList();
  return { adImages, adList };
}

type FetchPart = () => Promise<Partial<ShopData>>;

const OTHER_LOADS: readonly FetchPart[] = [
  fetchCartAmount,
  async () => ({ shortCutList: await fetchShortCut() }),
  async () => ({ recommend: await fetchRecommend() }),
  async () => ({ zones: (await fetchZones()).filter(isWorthShowing) }),
];

/** What the home shows. Each part is loaded by itself: one that fails stays as it was, and holds up no other. */
export function useShopData() {
  const [data, setData] = useState(NOTHING);
  /** Until the first answer nobody knows whether there are ads. */
  const [areAdsKnown, setAdsKnown] = useState(false);
  const [refreshing, setRefreshing] = useState(false);

  const requests = useRef(0);
  const answered = useRef(new Map<FetchPart, number>());
  const load = useCallback(async (fetchPart: FetchPart) => {
    const request = ++requests.current;
    const part = await fetchPart();
    // What comes late may be the cart of who has logged out meanwhile, or what a guest sees.
    if (request < (answered.current.get(fetchPart) ?? 0)) return;
    answered.current.set(fetchPart, request);
    setData((known) => ({ ...known, ...part }));
  }, []);

  const requestData = useCallback(() => {
    const ads = load(fetchAds).finally(() => setAdsKnown(true));
    Promise.all([ads, ...OTHER_LOADS.map(load)])
      .catch((error: unknown) => DebugLog.log('The shop is not complete', error))
      // After a failure the rest still comes, but nobody has to wait for it.
      .finally(() => setRefreshing(false));
  }, [load]);

  const refresh = useCallback(() => {
    setRefreshing(true);
    requestData();
  }, [requestData]);

  const requestCartAmount = useCallback(() => {
    load(fetchCartAmount).catch((error: unknown) => DebugLog.log('No news of the cart', error));
  }, [load]);

  return { ...data, areAdsKnown, refreshing, requestData, refresh, requestCartAmount };
}
