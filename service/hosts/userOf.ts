import { ServiceError, type ServiceRequest } from '../router';
import { userWith, type SampleUser } from '../samples/users';

/** Who asks, by the authorization that the simulator's host signs with. */
export function userOf({ headers }: ServiceRequest): SampleUser {
  const [, id] = /^MAC id="(\w+)"/.exec(String(headers.authorization)) ?? [];
  const user = userWith(id);
  if (!user) throw new ServiceError(401, 'UC/AUTH_INVALID_TOKEN', '请先登录');
  return user;
}
