import { fireEvent, render, screen } from '@testing-library/react-native';
import { wait } from '#/common/testing/wait';
import { fakeHost } from '#/host/testing/fakeHost';
import { FailPanel } from './panels';

test('what has failed is tried again by a press, and once the session is renewed', async () => {
  jest.useFakeTimers();
  const tov_uc = { getCurrentUser: (ok: (user: string) => void) => ok('{"user_id":"anna"}') };
  const { trigger } = fakeHost({ QzInstances: { tov_uc } }).EventCenter;
  const retry = jest.fn();
  render(<FailPanel title="网络异常" buttonText="重试" onRetry={retry} />);
  fireEvent.press(screen.getByText('重试'));
  await wait();
  expect(retry).toHaveBeenCalledTimes(1);
  trigger('uc_on_login_success', '');
  await wait();
  expect(retry).toHaveBeenCalledTimes(2);
});
