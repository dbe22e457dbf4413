import { isRecord } from '../../src/host/json';
import { ServiceError, type Routes } from '../router';

/** The resource markets: the best of each type. */
export const mallService: Routes = {
  'POST /v2/resources/types/tops': ({ body }) => {
    if (!isRecord(body) || !Array.isArray(body.codes))
      throw new ServiceError(400, 'NO_CODES', '缺少资源类型');
    const names: Record<string, string> = { material: '教材', picture: '图片' };
    return body.codes.map((code: string, type) => ({
      total: 12,
      resource_type: { code, name: names[code] ?? code, res_type: code },
      items: [1, 2].map((number) => ({
        resource: {
          title: `${names[code] ?? code} ${number}`,
          cover: `/simulator/samples/${type ? 'world' : 'write'}@2x.png`,
          identifier: `${code}-${number}`,
        },
        commodity: { amount: number - 1, display_amount: number > 1 ? '¥1.00' : '' },
        counts: { praise_count: 30 * number, download_count: 1200 * number },
      })),
    }));
  },
};
