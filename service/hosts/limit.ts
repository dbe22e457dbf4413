import { isRecord } from '../../src/host/json';
import { ServiceError, type Routes } from '../router';

/** The component that is always too busy. */
const BUSY = 'com.qz.busy';

/* Says whether a component may open now, or is too busy. */
export const limitService: Routes = {
  'POST /v1/user_limits/actions/query': ({ body }) => {
    if (!isRecord(body) || typeof body.entrance !== 'string') {
      throw new ServiceError(400, 'NO_ENTRANCE', '缺少组件');
    }
    return body.entrance === BUSY
      ? { is_allow: false, error_msg: '同学们都在用，请稍后再来', expire_seconds: 60 }
      : { is_allow: true, expire_seconds: 60 };
  },
};
