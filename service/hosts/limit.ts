import { isRecord } from '../../src/host/json';
import { ServiceError, type Routes } from '../router';

const BROKEN = 'com.qz.broken';

/** What is said of some components; all others may open, and need no new question for a minute. */
const VERDICTS: Readonly<Record<string, unknown>> = {
  'com.qz.busy': { is_allow: false, error_msg: '同学们都在用，请稍后再来', expire_seconds: 60 },
  'com.qz.mute': null,
  'com.qz.short': { is_allow: true, expire_seconds: 5 },
};

/* Says whether a component may open now, or is too busy. */
export const limitService: Routes = {
  'POST /v1/user_limits/actions/query': ({ body }) => {
    if (!isRecord(body) || typeof body.entrance !== 'string') {
      throw new ServiceError(400, 'NO_ENTRANCE', '缺少组件');
    }
    const { entrance } = body;
    if (entrance === BROKEN) throw new ServiceError(500, 'BROKEN', '服务出错');
    return entrance in VERDICTS ? VERDICTS[entrance] : { is_allow: true, expire_seconds: 60 };
  },
};
