import { isRecord } from '../../src/host/json';
import { ServiceError, type Routes } from '../router';

/** What people do with the news: each has figures of its own, by its id. */
export const interactionService: Routes = {
  'POST /counters/object/NEWS/OBJECT': ({ body }) => {
    const ids = isRecord(body) ? body.object_ids : undefined;
    if (!Array.isArray(ids)) throw new ServiceError(400, 'NO_IDS', '缺少对象');
    return { items: ids.map((id) => countersOf(String(id))) };
  },
};

function countersOf(object_id: string) {
  const number = Number(object_id.split('-')[1] ?? 0);
  return {
    object_id,
    comment: (number * 7) % 41,
    praise: (number * 3) % 8,
    comment_switch: number % 5 !== 4,
  };
}
