import { fakeHost } from './testing/fakeHost';
import { followUser, handleGuestMode, type UserChange } from './user';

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

describe('log-ins and log-outs are heard until the listening ends', () => {
  let [user, delay] = ['', 0];
  let stop = () => {};
  afterEach(() => stop());
  const heard: UserChange[] = [];
  const wait = (time: number) => jest.advanceTimersByTimeAsync(time);

  /** The host tells who is there when it answers. Without a user it stays silent. */
  async function open(first: string, answersAfter = 0) {
    jest.useFakeTimers();
    [user, delay, heard.length] = [first, answersAfter, 0];
    const getCurrentUser = (ok: (answer: string) => void) =>
      void setTimeout(() => user && ok(JSON.stringify({ user_id: user })), delay);
    const { trigger } = fakeHost({ QzInstances: { tov_uc: { getCurrentUser } } }).EventCenter;
    stop = followUser((change) => heard.push(change));
    const change = (next: string) => {
      const isLogOut = next === '0' && user !== '0';
      user = next;
      trigger(isLogOut ? 'uc_on_logout_success' : 'uc_on_login_success', '');
    };
    await wait(100);
    return change;
  }

  test.each([
    ['who logs in again', 'anna', 'anna', { isOther: false, wasGuest: false }],
    ['a guest whose session is renewed', '0', '0', { isLoggedIn: false, isOther: false, wasGuest: true }],
    ['another one', 'anna', 'ben', { isOther: true, wasGuest: false }],
    ['a guest who logs in', '0', 'anna', { isOther: true, wasGuest: true }],
    ['whoever it is, when the host does not tell', 'anna', '', { isOther: true, wasGuest: false }],
    ['who logs out', 'anna', '0', { isLoggedIn: false, isOther: true, wasGuest: false }],
  ])('%s', async (_, first, next, told) => {
    const change = await open(first);
    change(next);
    await wait(1000);
    expect(heard).toEqual([{ isLoggedIn: true, ...told }]);
    stop();
    change('carl');
    await wait(1000);
    expect(heard).toHaveLength(1);
  });

  test('of renewals that call each other only the first is heard', async () => {
    const change = await open('anna');
    for (const times of [1, 2]) {
      for (let turn = 0; turn < 5; turn++) {
        change('anna');
        await wait(500);
      }
      expect(heard).toHaveLength(times);
      await wait(30_000);
    }
  });

  test('nobody is taken for who was there before, however quickly they change and slowly the host answers', async () => {
    const change = await open('anna', 300);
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
