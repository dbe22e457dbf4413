import { useCallback, useRef, useState } from 'react';
import { DebugLog } from '#/common/utils/DebugLog';
import { useHasPassed } from '#/common/utils/useHasPassed';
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

/** Parts learn whether a guest looks at the shop, as soon as the host tells. */
type FetchPart = (isGuest: Promise<boolean>) => Promise<Partial<ShopData>>;

/** A guest has nothing in the cart. A service that does not tell the number leaves the one that is known. */
const fetchCartAmount: FetchPart = async (isGuest) => {
  if (await isGuest) return { unreadCount: 0 };
  const { quantity } = (await fetchCartGoodSize())?.data ?? {};
  return quantity === undefined ? {} : { unreadCount: quantity };
};

const fetchAds: FetchPart = async () => {
  // Without targets the pictures lead nowhere: those of other pictures must not stay.
  const { adImages, adList } = await fetchAdList();
  return { adImages, adList };
};

const fetchShortCuts: FetchPart = async () => ({ shortCutList: await fetchShortCut() });

/* Goods only show once it is known who looks at them. */

const fetchRecommended: FetchPart = async (isGuest) => {
  const [recommend] = await Promise.all([fetchRecommend(), isGuest]);
  return { recommend };
};

const fetchZonesToShow: FetchPart = async (isGuest) => {
  const [zones] = await Promise.all([fetchZones(), isGuest]);
  return { zones: zones.filter(isWorthShowing) };
};

const PARTS = [fetchAds, fetchCartAmount, fetchShortCuts, fetchRecommended, fetchZonesToShow];

/** So long (ms) a part waits for those above it, so as not to be pushed away by them. */
const PATIENCE = 1000;

/** What the home shows. Each part is loaded by itself: one that fails stays as it was, and holds up no other. */
export function useShopData() {
  const [data, setData] = useState(NOTHING);
  /** The parts that have come, or failed, once. */
  const [settled, setSettled] = useState<ReadonlySet<FetchPart>>(new Set());
  const hasWaited = useHasPassed(PATIENCE, settled.size > 0);
  const [refreshing, setRefreshing] = useState(false);

  /** Whether nothing has failed of what was last asked for. */
  const isComplete = useRef(true);
  const requests = useRef(0);
  const answered = useRef(new Map<FetchPart, number>());
  const load = useCallback(async (fetchPart: FetchPart, isGuest: Promise<boolean>) => {
    const request = ++requests.current;
    try {
      const part = await fetchPart(isGuest);
      if (request < (answered.current.get(fetchPart) ?? 0)) return;
      answered.current.set(fetchPart, request);
      setData((known) => ({ ...known, ...part }));
    } finally {
      setSettled((before) => new Set(before).add(fetchPart));
    }
  }, []);

  /** The next user has a cart of his own, and answers for the one before come too late. */
  const forgetUser = useCallback(() => {
    const next = requests.current + 1;
    answered.current = new Map(PARTS.map((fetchPart) => [fetchPart, next]));
    setData((known) => ({ ...known, unreadCount: 0 }));
  }, []);

  const requestData = useCallback(() => {
    isComplete.current = true;
    const isGuest = isGuestMode();
    Promise.all(PARTS.map((fetchPart) => load(fetchPart, isGuest)))
      .catch((error: unknown) => {
        isComplete.current = false;
        DebugLog.log('The shop is not complete', error);
      })
      // After a failure the rest still comes, but nobody has to wait for it.
      .finally(() => setRefreshing(false));
  }, [load]);

  const refresh = useCallback(() => {
    setRefreshing(true);
    requestData();
  }, [requestData]);

  const requestCartAmount = useCallback(() => {
    load(fetchCartAmount, isGuestMode()).catch((error: unknown) =>
      DebugLog.log('No news of the cart', error),
    );
  }, [load]);

  const isBelow = (...parts: readonly FetchPart[]) => hasWaited || parts.every((part) => settled.has(part));
  return {
    ...data,
    recommend: isBelow(fetchShortCuts) ? data.recommend : [],
    zones: isBelow(fetchShortCuts, fetchRecommended) ? data.zones : [],
    /** Until the first answer nobody knows whether there are ads. */
    areAdsKnown: settled.has(fetchAds),
    refreshing,
    isComplete,
    requestData,
    refresh,
    forgetUser,
    requestCartAmount,
  };
}
