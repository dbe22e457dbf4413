import { fakeServices } from '#/common/testing/fakeServices';
import { later } from '#/common/testing/later';
import { fakeHost } from '#/host/testing/fakeHost';
import { followUser } from '#/host/user';
import { requestSigned } from './requestSigned';

test.each([
  ['GET', 'uc_on_login_success', ['old', 'new']],
  ['GET', 'something else', ['old']],
  // The next user may have logged in.
  ['POST', 'uc_on_login_success', ['old']],
])('a %s that is refused after %s has gone out signed by %j', async (method, event, sessions) => {
  let session = 'old';
  const { trigger } = fakeHost({
    QzInstances: {
      tov_uc: { getMACContent: (_request, ok) => ok(JSON.stringify({ returnMessage: session })) },
    },
  }).EventCenter;
  const stop = followUser(() => {});
  const refusal = later();
  const requests = fakeServices({ https: [401, refusal.promise] });
  const asking = requestSigned({ method, address: 'https://service' });
  session = 'new';
  trigger(event, '');
  refusal.answer({});
  await expect(asking).rejects.toMatchObject({ code: 401 });
  expect(requests().map(({ headers }) => new Headers(headers).get('Authorization'))).toEqual(sessions);
  stop();
});
