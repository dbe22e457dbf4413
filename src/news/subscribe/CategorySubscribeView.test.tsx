import { Alert } from 'react-native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { later } from '#/common/testing/later';
import { wait } from '#/common/testing/wait';
import { answer, categories, config, openHome, press } from '../testing/openHome';

beforeEach(() => jest.useFakeTimers());

const names = (count: number) => Array.from({ length: count }, (_, index) => `s${index + 1}`);

/** Opens the editor of a home with so many sections, the first ones chosen. */
async function openEditor(count: number, chosen: number, services = {}) {
  const { host, requests, lists } = await openHome({
    subcats: answer(categories('0', ...names(count))),
    configs: config({ style: 'TEXT', user_subscribe_flag: true }),
    'subscriptions/my': answer([{ target_ids: names(chosen) }]),
    ...services,
  });
  const { toast } = host.QzInstances.tov_sys!;
  return {
    host,
    lists,
    toast,
    saved: () =>
      requests().flatMap(({ address, body }) =>
        address.endsWith('/subscriptions') ? [JSON.parse(String(body)).target_ids.join()] : [],
      ),
  };
}
const add = (name: string) => fireEvent.press(screen.getByText(`+  ${name}`));
const tabs = () =>
  screen.getAllByRole('button', { name: /标签中的第/ }).map(({ props }) => props.accessibilityLabel);

test('what is added shows in the home at once, and the service gets the newest choice; a tap leads to its news', async () => {
  const { saved, lists } = await openEditor(5, 2);
  await press('栏目管理');
  add('s5');
  add('s3');
  await wait();
  expect(saved()).toEqual(['s1,s2,s5,s3']);
  await press('s5');
  expect(tabs()).toContain('已选中s5，5个标签中的第4个');
  expect(lists()).toEqual(['0', 's5']);
});

test('an edited choice counts once it is complete, and the home stays with the section that it showed', async () => {
  const { saved, toast } = await openEditor(4, 3);
  await press(/^s3/);
  await press('栏目管理');
  await press('编辑');
  await press('移除s1');
  add('s4');
  fireEvent(screen.getByRole('button', { name: 's3' }), 'accessibilityAction', {
    nativeEvent: { actionName: 'earlier' },
  });
  await wait(1000);
  expect(saved()).toEqual([]);
  await press('完成');
  expect(saved()).toEqual(['s3,s2,s4']);
  await press('返回');
  expect(tabs()).toContain('已选中s3，4个标签中的第2个');
  expect(toast).not.toHaveBeenCalled();
});

test('a home whose section was taken out shows all news; one section must stay', async () => {
  const { saved, toast } = await openEditor(3, 2);
  await press(/^s2/);
  await press('栏目管理');
  await press('编辑');
  await press('移除s1');
  const badge = screen.getByRole('button', { name: '移除s2' });
  act(() => {
    fireEvent.press(badge);
    fireEvent.press(badge);
  });
  await press('完成');
  expect(toast).toHaveBeenCalledWith({ message: '至少保留一个栏目' });
  // What was taken out last can be put back first.
  expect(screen.getAllByText(/^\+ /).map(({ props }) => props.children)).toEqual(['+  s2', '+  s1', '+  s3']);
  add('s3');
  await press('完成');
  await press('返回');
  expect([saved(), tabs()]).toEqual([['s3'], ['已选中全部，2个标签中的第1个', 's3，2个标签中的第2个']]);
});

test('leaving an edited choice asks first, and leaves the home as it was', async () => {
  const ask = jest.spyOn(Alert, 'alert').mockImplementation();
  const { saved } = await openEditor(3, 2);
  await press('栏目管理');
  await press('编辑');
  await press('移除s1');
  await press('返回');
  expect(screen.getByText('我的栏目')).toBeOnTheScreen();
  const [cancel, confirm] = ask.mock.lastCall?.[2] ?? [];
  expect([cancel?.text, confirm?.text]).toEqual(['取消', '确定']);
  act(() => confirm?.onPress?.());
  await wait(1000);
  expect([saved(), tabs()]).toEqual([[], expect.arrayContaining([expect.stringMatching(/^s1/)])]);
});

test('nobody goes on with the choice of another user, nor is it sent in their name', async () => {
  const slow = later();
  const { host, saved } = await openEditor(4, 2, { '/subscriptions': [200, slow.promise] });
  await press('栏目管理');
  add('s3');
  await wait();
  add('s4');
  host.QzInstances.tov_uc!.getCurrentUser = (ok) => void setTimeout(() => ok('{"user_id":"next"}'), 100);
  act(() => host.EventCenter.trigger('uc_on_login_success', ''));
  slow.answer(null);
  await wait(1000);
  expect(screen.queryByText('我的栏目')).toBeNull();
  expect(saved()).toEqual(['s1,s2,s3']);
});

test('a user can have 50 sections; a choice that cannot be saved says so', async () => {
  const { saved, toast } = await openEditor(60, 49, { '/subscriptions': [500, null] });
  await press('栏目管理');
  add('s55');
  await wait();
  expect(toast).toHaveBeenLastCalledWith({ message: '请求失败，请稍后再试' });
  add('s50');
  await wait();
  expect(toast).toHaveBeenLastCalledWith({ message: '最多只能订阅50个版块' });
  expect(saved()).toHaveLength(1);
  expect(screen.getByText('+  s50')).toBeOnTheScreen();
});
