import { isRecord } from '../../src/host/json';
import { ServiceError, type Routes } from '../router';
import { MALL_TOPS } from '../samples/mall';

/** The resource markets: the best of each type. */
export const mallService: Routes = {
  'POST /v2/resources/types/tops': ({ body }) => {
    const codes = isRecord(body) ? body.codes : undefined;
    if (!Array.isArray(codes)) throw new ServiceError(400, 'NO_CODES', '缺少资源类型');
    return MALL_TOPS.filter(({ resource_type }) => codes.includes(resource_type.code));
  },
};
