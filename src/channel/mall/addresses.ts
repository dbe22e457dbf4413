import { encodeValue } from '#/common/utils/encode';
import type { Id } from '#/common/utils/isSameId';
import type { ResourceMallType } from '../records';

/* The pages of the resource market, which other components own. */

const MALL = 'react://com.qz.tov.component.etuv-new-resmall';

/** All resources of one type. */
export function typePage(
  market_id: Id | undefined,
  header_title: string | undefined,
  type_id: Id | undefined,
) {
  return addressOf(`${MALL}/res_list`, { market_id, header_title, type_id });
}

/** The choice of a type. */
export function typesPage(market_id: Id | undefined, types: readonly ResourceMallType[]) {
  return addressOf(`${MALL}/type_select`, {
    event: 'event_res_category_selected',
    is_single: 'true',
    market_id,
    res_types: JSON.stringify(types),
  });
}

export function resourcePage(commodity_id: Id | undefined, market_id: Id | undefined) {
  return addressOf('cmp://com.qz.tov.component.etuv-new-resdist/resDetail', { commodity_id, market_id });
}

function addressOf(page: string, values: Readonly<Record<string, Id | undefined>>): string {
  const query = Object.entries(values).map(([name, value = '']) => `${name}=${encodeValue(String(value))}`);
  return `${page}?${query.join('&')}`;
}
