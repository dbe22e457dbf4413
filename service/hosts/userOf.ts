import { ServiceError, type ServiceRequest } from '../router';
import { userWith, type SampleUser } from '../samples/users';

/** Who asks, by the authorization that the simulator's host signs with; nobody where it is a guest. */
export function signedInUser({ headers }: ServiceRequest): SampleUser | undefined {
  const [, id] = /^MAC id="(\w+)"/.exec(String(headers.authorization)) ?? [];
  return userWith(id);
}

export function userOf(request: ServiceRequest): SampleUser {
  const user = signedInUser(request);
  if (!user) throw new ServiceError(401, 'UC/AUTH_INVALID_TOKEN', '请先登录');
  return user;
}
