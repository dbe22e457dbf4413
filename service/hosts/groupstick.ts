import { isRecord } from '../../src/host/json';
import { Redirect, ServiceError, type Routes, type ServiceRequest } from '../router';
import { pinsOf, type SamplePin } from '../samples/pins';
import { userOf } from './userOf';

/** What is pinned, by conversation, as long as the server runs. */
const pinned = new Map<string, readonly SamplePin[]>();

function pinsIn({ params, headers }: ServiceRequest): readonly SamplePin[] {
  const { id = '' } = params;
  if (id === 'closed') throw new ServiceError(403, 'NOT_A_MEMBER', '不在这个群里');
  const pins = pinned.get(id) ?? pinsOf(id, `http://${headers.host?.toString() ?? 'phone'}`);
  pinned.set(id, pins);
  return pins;
}

export const groupstickService: Routes = {
  'GET /v1/conversations/:id/sticks': (request) => {
    userOf(request);
    const offset = Number(request.query.get('offset'));
    const items = pinsIn(request).slice(offset, offset + Number(request.query.get('limit')));
    return { items };
  },
  'POST /v1/conversations/:id/sticks/cancel': (request) => {
    userOf(request);
    const ids = isRecord(request.body) ? request.body.conv_msg_ids : undefined;
    if (!Array.isArray(ids)) throw new ServiceError(400, 'NO_IDS', '缺少消息');
    const left = pinsIn(request).filter(({ conv_msg_id }) => !ids.includes(String(conv_msg_id)));
    pinned.set(request.params.id ?? '', left);
    return { code: 200 };
  },
  'GET /v1/smileys/:id': () => new Redirect('/simulator/samples/talk@2x.png'),
};
