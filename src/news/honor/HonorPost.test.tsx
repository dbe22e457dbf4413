import { act, fireEvent, screen } from '@testing-library/react-native';
import { fakeServices } from '#/common/testing/fakeServices';
import { later } from '#/common/testing/later';
import { wait } from '#/common/testing/wait';
import type { Progress } from '#/host/contract';
import { toasts } from '#/host/testing/fakeHost';
import { openNews } from '../testing/openNews';

type Report = { type: number; key?: string; returnMessage?: unknown };
type Stored = { returnMessage: { dentry_id: string } };

const settle = () => wait(100);
const press = async (name: string, index = 0) => {
  fireEvent.press(screen.getAllByRole('button', { name })[index]);
  await settle();
};
const write = (name: string, text: string) => fireEvent.changeText(screen.getByLabelText(name), text);

const CONFIG = { news_url: 'https://news', new_cs_server_name: 'photos' };
const TOKEN = { token: 't', policy: 'p', date_time: 'd', expire_at: 1 };

type Answers = Parameters<typeof fakeServices>[0];

const open = (services: Answers, ...picks: string[][]) => openPage('honorPost', services, picks);

/** Opens a page on a phone whose user takes these photos, and which ends uploads when the test says so. */
async function openPage(page: string, services: Answers, picks: string[][]) {
  const requests = fakeServices(services);
  const ends = new Map<string, { done: (stored: Stored) => void; fail: (error: Error) => void }>();
  const select = jest.fn(() => Promise.resolve({ file: picks.shift() ?? [] }));
  const transmitTokenInfo = jest.fn();
  const upload = jest.fn(({ uuid }: { uuid: string }) => {
    const sending = new Promise<Stored>((done, fail) => ends.set(uuid, { done, fail })) as Progress<
      Report,
      Stored
    >;
    sending.progress = (listener) => {
      listener({
        type: 1,
        key: `key-${uuid}`,
        returnMessage: { token_type: 'UPLOAD', path: '/p', dentryId: '', params: 'x' },
      });
      return sending;
    };
    return sending;
  });
  const host = openNews(
    page,
    {},
    {
      QzInstances: {
        tov_photoselector: { select },
        tov_cs_transition: { upload, transmitTokenInfo },
        tov_kitestack: {
          getServiceConfig: (_question, ok) => ok(JSON.stringify(CONFIG)),
          getTovAppId: () => Promise.resolve('app'),
          finishCurrentPage: jest.fn(),
        },
      },
    },
  );
  await settle();
  return {
    host,
    requests,
    select,
    upload,
    transmitTokenInfo,
    stored: (uuid: string) => {
      ends.get(uuid)?.done({ returnMessage: { dentry_id: `id-${uuid}` } });
      return settle();
    },
    refused: (uuid: string) => {
      ends.get(uuid)?.fail(new Error('full'));
      return settle();
    },
  };
}

const photos = () => screen.queryAllByRole('button', { name: '移除照片' }).length;

beforeEach(() => jest.useFakeTimers());

test('an honour is posted with its photos, into a category that the class gets for it', async () => {
  const services = {
    tokens: [200, TOKEN],
    'categories?': [200, { items: [] }],
    'news/categories': [200, { id: 'new' }],
    'news/news': [200, {}],
  } as const;
  const { host, requests, upload, transmitTokenInfo, stored } = await open(services, ['a', 'b']);
  write('标题', ' 第一名 ');
  expect(screen.getByText('3/50')).toBeOnTheScreen();
  write('描述', 'a & b');
  await press('添加照片');
  expect(upload).toHaveBeenCalledWith({
    serviceName: 'photos',
    uuid: 'a',
    remoteDstPath: '/photos/app/a',
    tag: '',
    scope: 1,
  });
  expect(transmitTokenInfo).toHaveBeenCalledWith({ key: 'key-a', result: 'true', detailParam: TOKEN });
  await stored('b');
  await press('发布');
  expect(toasts()).toEqual(['图片上传中...']);
  await stored('a');
  await press('发布');

  const posted = requests().filter(({ method, address }) => method === 'POST' && !address.includes('tokens'));
  expect(posted.map(({ body }) => JSON.parse(String(body)))).toEqual([
    { name: '2000班级荣誉', scope_type: 11, scope_id: '2000' },
    {
      title: '第一名',
      summary: '第一名',
      content:
        '<p>a &amp; b<p><img data-src="id-a" width="320" height="240"></p><p><img data-src="id-b" width="320" height="240"></p></p>',
      categories: ['new'],
      thumbnail: 'id-a',
      layout: 2,
      scope_id: '2000',
      scope_type: 11,
    },
  ]);
  expect(toasts().at(-1)).toBe('发布成功');
  expect(host.QzInstances.tov_kitestack?.finishCurrentPage).toHaveBeenCalled();
  expect(photos()).toBe(0);
});

test('a photo that was taken out while it was sent stays out; one that could not be sent goes', async () => {
  const { select, stored, refused } = await open({ tokens: [200, TOKEN] }, ['a', 'b', 'c'], ['d']);
  await press('添加照片');
  await press('移除照片', 1);
  await stored('b');
  expect(photos()).toBe(2);
  await refused('a');
  expect(photos()).toBe(1);
  expect(toasts()).toEqual(['上传失败']);
  await press('添加照片');
  expect(select).toHaveBeenLastCalledWith({ previewZoom: {}, multi: 8 });
  await press('移除照片', 1);
  await refused('d');
  expect(toasts()).toHaveLength(1);
});

test('photos wait for who has left the editor, and go with that user; those in an open one stay', async () => {
  const { host } = await openPage('honor', { tokens: [200, TOKEN] }, [['a', 'b']]);
  const logIn = async () => {
    act(() => host.EventCenter.trigger('uc_on_login_success', ''));
    await wait(1000);
  };
  const leave = async () => {
    fireEvent.press(screen.getAllByRole('button', { name: '返回' }).at(-1));
    await wait(1000);
  };
  await press('发布荣誉');
  await press('添加照片');
  await leave();
  await press('发布荣誉');
  await logIn();
  expect(photos()).toBe(2);
  await leave();
  await logIn();
  await press('发布荣誉');
  expect(photos()).toBe(0);
});

test('an honour is not posted in the name of the next user', async () => {
  const slow = later();
  const { host, requests } = await open({ 'categories?': [200, slow.promise], news: [200, {}] });
  write('标题', '第一名');
  write('描述', '好');
  await press('发布');
  act(() => host.EventCenter.trigger('uc_on_login_success', ''));
  await wait();
  slow.answer({ items: [] });
  await wait(1000);
  expect(requests().filter(({ method }) => method === 'POST')).toEqual([]);
  expect(toasts()).toEqual(['发布失败']);
});

test('without its token an upload ends, and so does a post that fails', async () => {
  const { host } = await open({}, ['a']);
  await press('添加照片');
  expect([photos(), ...toasts()]).toEqual([0, '上传失败']);
  write('标题', '第一名');
  write('描述', '好');
  await press('发布');
  await press('发布');
  expect(toasts().slice(1)).toEqual(['发布失败', '发布失败']);
  expect(host.QzInstances.tov_kitestack?.finishCurrentPage).not.toHaveBeenCalled();
});

test.each([
  ['  ', 'text', '名称为空'],
  ['得奖\u{1F600}', 'text', '名称内包含表情'],
  ['得奖\u{1F680}', '\n', '描述为空'],
])('the title %j and the description %j hold a post back', async (title, description, fault) => {
  const { requests } = await open({});
  write('标题', title);
  write('描述', description);
  await press('发布');
  expect(toasts()).toEqual([fault]);
  expect(requests()).toEqual([]);
});
