import { requestJson } from '#/common/utils/requestJson';
import { requestSigned } from '#/common/utils/requestSigned';
import { answerOf } from '#/host/json';
import { getServiceAddress } from '#/host/kitestack';
import { COMPONENT_ID } from './COMPONENT_ID';
import { readAds, readBalance, readCart, readRecommend, readShortCuts, readZones, type Ads } from './records';

/* What the shop asks its service. The host tells where it is, anew for each request. */

const addressOf = async (path: string) => (await getServiceAddress(COMPONENT_ID, 'shop_host')) + path;

async function fetchOpen(path: string): Promise<unknown> {
  return requestJson({ method: 'GET', address: await addressOf(path) });
}

/** What belongs to the user who is signed in. */
async function fetchOwn(path: string): Promise<unknown> {
  return requestSigned({ method: 'GET', address: await addressOf(path) });
}

const adsIn = answerOf<Ads, Ads>(readAds, { adImages: [] });
const shortCutsIn = answerOf(readShortCuts, []);
const recommendIn = answerOf(readRecommend, []);
const zonesIn = answerOf(readZones, []);
const cartIn = answerOf(readCart, undefined);
const balanceIn = answerOf(readBalance, undefined);

export const fetchAdList = async () => adsIn(await fetchOpen('v1/ads'));
export const fetchShortCut = async () => shortCutsIn(await fetchOpen('v1/shortcuts'));
export const fetchRecommend = async () => recommendIn(await fetchOpen('v1/recommends'));
export const fetchZones = async () => zonesIn(await fetchOpen('v1/zones'));
export const fetchCartGoodSize = async () => cartIn(await fetchOwn('v1/cart/count'));
export const fetchBalance = async () => balanceIn(await fetchOwn('v1/balance'));
