import { fakeHost } from './testing/fakeHost';
import { handleGuestMode, listenToLogIn } from './user';

const signedInAs = (user_id: unknown) => ({
  QzInstances: {
    tov_uc: { getCurrentUser: (ok: (text: string) => void) => ok(JSON.stringify({ user_id })) },
  },
});

test('only a guest is sent to the log-in page; a host that does not know its user is a failure', async () => {
  const host = fakeHost(signedInAs(0));
  await expect(handleGuestMode()).resolves.toBe(true);
  expect(host.QzInstances.tov_kitestack?.goPage).toHaveBeenCalledWith({
    page: 'cmp://com.qz.tov.uc_component/login?show_type=1',
  });

  const { QzInstances } = fakeHost(signedInAs(100001));
  await expect(handleGuestMode()).resolves.toBe(false);
  expect(QzInstances.tov_kitestack?.goPage).not.toHaveBeenCalled();

  fakeHost(signedInAs(undefined));
  await expect(handleGuestMode()).rejects.toThrow();
});

test('log-ins and log-outs are heard until the listening ends', () => {
  const { EventCenter } = fakeHost();
  const hear = jest.fn();
  const stop = listenToLogIn(hear);
  EventCenter.trigger('uc_on_login_success', '');
  EventCenter.trigger('uc_on_logout_success', '');
  stop();
  EventCenter.trigger('uc_on_login_success', '');
  expect(hear.mock.calls).toEqual([[true], [false]]);
});
