import { fakeHost } from './testing/fakeHost';
import { followUser, handleGuestMode, listenToLogIn, type LogIn } from './user';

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

describe('the next user', () => {
  let [user, delay] = ['', 0];
  const heard: LogIn[] = [];
  const wait = (time: number) => jest.advanceTimersByTimeAsync(time);

  /** The host tells who is there when it answers. Without a user it stays silent. */
  async function open(first: string, answersAfter = 0) {
    jest.useFakeTimers();
    [user, delay, heard.length] = [first, answersAfter, 0];
    const getCurrentUser = (ok: (answer: string) => void) =>
      void setTimeout(() => user && ok(JSON.stringify({ user_id: user })), delay);
    const { trigger } = fakeHost({ QzInstances: { tov_uc: { getCurrentUser } } }).EventCenter;
    const stop = followUser((change) => heard.push(change));
    const change = (next: string) => {
      user = next;
      trigger(next === '0' ? 'uc_on_logout_success' : 'uc_on_login_success', '');
    };
    await wait(100);
    return { change, stop };
  }

  test.each([
    ['who logs in again', 'anna', 'anna', { isOther: false, wasGuest: false }],
    ['another one', 'anna', 'ben', { isOther: true, wasGuest: false }],
    ['a guest who logs in', '0', 'anna', { isOther: true, wasGuest: true }],
    ['whoever it is, when the host does not tell', 'anna', '', { isOther: true, wasGuest: false }],
  ])('%s', async (_, first, next, told) => {
    const { change, stop } = await open(first);
    change(next);
    await wait(1000);
    expect(heard).toEqual([{ isLoggedIn: true, ...told }]);
    stop();
    change('carl');
    await wait(1000);
    expect(heard).toHaveLength(1);
  });

  test('nobody is taken for who was there before, however quickly they change and slowly the host answers', async () => {
    const { change } = await open('anna', 300);
    change('ben');
    await wait(400);
    expect(heard.map(({ isOther }) => isOther)).toEqual([true]);
    change('anna');
    change('0');
    expect(heard.at(-1)?.isLoggedIn).toBe(false);
    change('carl');
    change('ben');
    await wait(1000);
    expect(heard.map(({ isLoggedIn, isOther }) => isLoggedIn && isOther)).toEqual([true, false, true]);
  });
});
