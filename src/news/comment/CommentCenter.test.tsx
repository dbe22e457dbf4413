import { Alert, FlatList, NativeModules, RefreshControl } from 'react-native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fakeServices } from '#/common/testing/fakeServices';
import { wait } from '#/common/testing/wait';
import { toasts } from '#/host/testing/fakeHost';
import { openNews } from '../testing/openNews';

let mockSwitch: boolean | undefined;
jest.mock('../pageAddress', () => ({
  getInitialRoute: () => ({
    routeName: 'com.qz.tov.component.rnnews/Comment',
    passProps: { newsId: 'n1', commentSwitch: mockSwitch, parentObjectId: 'category' },
  }),
}));

const HOUR = 3_600_000;
const PEOPLE = { u1: '林小满', u2: '周文' };
const comment = (id: string, uid: string, age: number, content: string) => ({
  id,
  cmt_id: id.slice(1),
  uid,
  op_time: Date.now() - age,
  content,
});
const COMMENTS = [comment('c2', 'u2', HOUR, '写得真好'), comment('c1', 'u1', 25 * HOUR, '谢谢')];
const SERVICES = {
  'comments/list': [200, { count: 2, items: COMMENTS }],
  object_irt_list: [200, { items: ['u2', 'u1', 'u3', 'u4', 'u5'].map((uid) => ({ uid })) }],
  reports: [200, null],
  'comments/c1': [200, null],
  'interaction/comments': [200, comment('c3', 'u1', 0, '新的')],
} as const;

const validateRbac = jest.fn();
const checkSensitiveWord = jest.fn();
let userId = 'u1';
/** How long the host takes to tell who is there. In ms. */
let tellingTime = 0;

async function open(services: Parameters<typeof fakeServices>[0] = SERVICES) {
  const requests = fakeServices(services);
  const host = openNews(
    'newsDetail',
    {},
    {
      QzInstances: {
        tov_uc: {
          getCurrentUser: (ok) => {
            const tell = () => ok(JSON.stringify({ user_id: userId, org_id: 'o1' }));
            if (tellingTime) setTimeout(tell, tellingTime);
            else tell();
          },
          getUserInfo: ({ uid }, ok, fail) =>
            uid in PEOPLE ? ok(JSON.stringify({ display_name: PEOPLE[uid as 'u1'] })) : fail?.('unknown'),
        },
      },
    },
  );
  await settle();
  return {
    logIn: (id = 'u1') => {
      userId = id;
      act(() => host.EventCenter.trigger('uc_on_login_success', ''));
      return settle();
    },
    host,
    sent: () =>
      requests()
        .filter(({ method }) => method !== 'GET')
        .map(({ method, address, body }) => [method, address.replace('https://interaction/', ''), body]),
  };
}

const settle = () => wait();
const field = () => screen.getByLabelText('写评论');
const write = (text: string) => fireEvent.changeText(field(), text);
/** Presses the first button of that name, or the one that has come last. */
const press = async (name: string, index = 0) => {
  fireEvent.press(screen.getAllByRole('button', { name }).at(index));
  await settle();
};
const COMMENT = (content: string) => [
  'POST',
  'comments',
  JSON.stringify({ biz_type: 'NEWS', object_id: 'n1', parent_object_id: 'category', content }),
];

beforeEach(() => {
  jest.useFakeTimers();
  userId = 'u1';
  tellingTime = 0;
  mockSwitch = true;
  validateRbac.mockResolvedValue(true);
  checkSensitiveWord.mockResolvedValue('{}');
  Object.assign(NativeModules, {
    RbacModule: { validateRbac },
    SensitiveWordFilterModule: { checkSensitiveWord },
  });
});

test('comments stand below the first who like the news, with their authors and times', async () => {
  await open();
  expect(screen.getByText('1小时前')).toBeOnTheScreen();
  expect(screen.getByText(/^\d\d-\d\d \d\d:\d\d$/)).toBeOnTheScreen();
  expect(screen.getAllByText('周文')).toHaveLength(2);
  expect(screen.getByText('u4')).toBeOnTheScreen();
  expect(screen.queryByText('u5')).toBeNull();
  expect(screen.getAllByRole('button', { name: '删除这条评论' })).toHaveLength(1);

  await press('查看全部点赞的人');
  await wait(1000);
  expect(screen.getByText('u5')).toBeOnTheScreen();
});

test('comments wait for those above them who like the news, but not for long', async () => {
  const late = new Promise((resolve) => setTimeout(resolve, 2000, { count: 2, items: COMMENTS }));
  await open({ 'comments/list': [200, late], object_irt_list: [200, new Promise(() => {})] });
  await wait(2000);
  expect(screen.queryByText('写得真好')).toBeNull();
  await wait(1000);
  expect(screen.getByText('写得真好')).toBeOnTheScreen();
});

test('a comment goes out without the blanks around it, and shows above the others', async () => {
  const { sent } = await open();
  write('  ');
  await press('发送评论');
  write(' 新的 ');
  fireEvent.press(screen.getByRole('button', { name: '发送评论' }));
  await press('发送评论');
  expect(sent()).toEqual([COMMENT('新的'), expect.arrayContaining(['POST'])]);
  expect(toasts()).toEqual(['请先写点什么', '评论成功']);
  expect(field()).toHaveDisplayValue('');
  expect(screen.getAllByText(/新的|写得真好/)[0]).toHaveTextContent('新的');
});

test('what is written while a comment is on its way stays', async () => {
  await open();
  checkSensitiveWord.mockImplementation(() => {
    write('新的，还有一句');
    return Promise.resolve('{}');
  });
  write('新的');
  await press('发送评论');
  expect(toasts()).toEqual(['评论成功']);
  expect(field()).toHaveDisplayValue('新的，还有一句');
});

test('the comment of a guest waits for the log-in, and is sent once', async () => {
  userId = '0';
  const { sent, logIn, host } = await open();
  write('等我');
  await press('发送评论');
  expect(host.QzInstances.tov_kitestack?.goPage).toHaveBeenCalledWith({
    page: expect.stringContaining('login'),
  });
  write('等我登录');
  expect(sent()).toEqual([]);
  await logIn();
  await logIn();
  expect(sent().filter(([, address]) => address === 'comments')).toEqual([COMMENT('等我登录')]);
});

test('each user gets the comments anew, and what was written below them stays', async () => {
  const { logIn } = await open();
  write('写了很久');
  fakeServices({
    ...SERVICES,
    'comments/list': [200, { count: 1, items: [comment('c9', 'u2', 0, '别的单位')] }],
  });
  await logIn('u3');
  expect(screen.queryByText('写得真好')).toBeNull();
  expect(screen.getByText('别的单位')).toBeOnTheScreen();
  expect(field()).toHaveDisplayValue('写了很久');
});

test('what one user has begun is not sent in the name of the next', async () => {
  const { sent, logIn } = await open();
  let pass = (_verdict: string) => {};
  checkSensitiveWord.mockReturnValue(new Promise((resolve) => (pass = resolve)));
  write('写完了');
  await press('发送评论');
  await press('删除这条评论');
  tellingTime = 100;
  await logIn('u3');
  pass('{}');
  await wait(50);
  await logIn('u3');
  await wait(1000);
  expect(screen.queryByText('删除这条评论？')).toBeNull();
  expect(sent()).toEqual([]);
  expect(field()).toHaveDisplayValue('写完了');
});

test('without the right to comment the input goes, but never with a text in it', async () => {
  const { sent } = await open();
  write('写了很久');
  validateRbac.mockRejectedValue(new Error('busy'));
  await press('发送评论');
  expect(field()).toHaveDisplayValue('写了很久');
  expect(toasts()).toEqual(['您没有评论的权限']);
  expect(sent()).toEqual([]);
  write('');
  expect(screen.queryByLabelText('写评论')).toBeNull();
  fireEvent.press(screen.getByText('写得真好'));
  await settle();
  expect(screen.queryByLabelText('写评论')).toBeNull();
});

test.each([true, false])('a page that opens before the news has told asks itself: %s', async (isOpen) => {
  mockSwitch = undefined;
  await open({ ...SERVICES, comment_switch: [200, { comment_switch_flag: isOpen }] });
  expect(screen.queryByLabelText('写评论') !== null).toBe(isOpen);
});

test('where nobody has told yet whether the news is open, each load asks again', async () => {
  mockSwitch = undefined;
  await open();
  expect(screen.queryByLabelText('写评论')).toBeNull();
  fakeServices({ ...SERVICES, comment_switch: [200, { comment_switch_flag: true }] });
  fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
  await settle();
  expect(field()).toBeOnTheScreen();
});

test.each([
  [['一', '二', '一', '三', '四', '五'], '一,二,三,四,五)'],
  [['一', '二', '三', '四', '五', '六', '七'], '一,二,三,四,五...)'],
])('the words %j hold a comment back', async (words, named) => {
  const alert = jest.spyOn(Alert, 'alert');
  const { sent } = await open();
  const censorWordAndIndexList = words.map((censorWord) => ({ censorWord }));
  checkSensitiveWord.mockResolvedValue(JSON.stringify({ censorWordAndIndexList }));
  write('text');
  await press('发送评论');
  expect(alert.mock.lastCall?.[1]).toBe(`评论里有不能发布的词语(${named}`);
  expect(sent()).toEqual([]);
  expect(field()).toHaveDisplayValue('text');
});

test('comments are replied to by name, reported with a reason, and deleted after a question', async () => {
  const { sent } = await open();
  fireEvent.press(screen.getAllByHintText('回复这条评论')[0]);
  await settle();
  expect(field()).toHaveDisplayValue('回复周文:');

  await press('举报这条评论');
  await press('暴力血腥');
  await press('删除这条评论');
  await press('删除', -1);
  const report = { biz_type: 'NEWS', cmt_id: 'c2', type: 4, desc: '暴力血腥' };
  expect(sent().slice(0, 2)).toEqual([
    ['POST', 'reports', JSON.stringify(report)],
    ['DELETE', 'comments/c1', undefined],
  ]);
  expect(toasts()).toEqual(['举报成功']);
  expect(screen.queryByText('谢谢')).toBeNull();
});

test('comments that could not be had come with the renewed session, also where some show already', async () => {
  const { logIn } = await open({ 'interaction/comments': SERVICES['interaction/comments'] });
  write('新的');
  await press('发送评论');
  expect(screen.getByText('新的')).toBeOnTheScreen();
  fakeServices(SERVICES);
  await logIn();
  expect(screen.getByText('写得真好')).toBeOnTheScreen();
});

test('a page that could not be had says so, and follows what the user writes then', async () => {
  await open({});
  expect(screen.getByText('网络异常，请检查网络')).toBeOnTheScreen();
  expect(toasts()).toEqual(['请求失败，请稍后再试']);

  fakeServices(SERVICES);
  write('新的');
  await press('发送评论');
  const list = { nativeEvent: { layout: { height: 600 } } };
  fireEvent(screen.UNSAFE_getByType(FlatList), 'layout', list);
  await wait(2000);
  expect(screen.getAllByText(/新的|写得真好|谢谢/)).toHaveLength(3);
});
