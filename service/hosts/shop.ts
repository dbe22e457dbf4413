import type { Routes, ServiceRequest } from '../router';
import { ADS, RECOMMENDS, SHORTCUTS, ZONES } from '../samples/shop';
import { USERS } from '../samples/users';
import { userOf } from './userOf';

/** The shop. Only users have a cart and a balance; the first one has much of both. */
export const shopService: Routes = {
  'GET /v1/ads': () => ADS,
  'GET /v1/shortcuts': () => SHORTCUTS,
  'GET /v1/recommends': () => RECOMMENDS,
  'GET /v1/zones': () => ZONES,
  'GET /v1/cart/count': (request) => ({ data: { quantity: isFirst(request) ? 120 : 3 } }),
  'GET /v1/balance': (request) => ({ balance: isFirst(request) ? '¥12,480.50' : '¥0.00' }),
};

const isFirst = (request: ServiceRequest) => userOf(request) === USERS[0];
