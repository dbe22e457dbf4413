/*
 * Calls two route tables through `answer`, without a server, and follows one subscription from its
 * making to its removal. Both tables get the same app key, which is what lets them see one list.
 * The steps build on each other, so their order matters.
 */
import { answer, type Routes } from '../router';
import { myStudyService, subscriptionService } from './subscriptions';

const send = (app: string, routes: Routes, method: string, address: string, body?: unknown) => {
  // The base only lets URL parse a bare path; its host is not used.
  const { pathname, searchParams } = new URL(address, 'http://service');
  const headers = { 'x-oruna-authorization': `ORUNA id="${app}"` };
  return answer(routes, { method, path: pathname, query: searchParams, headers, body });
};

test('what is subscribed to in a channel stands in the list of all, in whatever order its tags came', async () => {
  const ask = (method: string, address: string, body?: unknown) =>
    send('new', subscriptionService, method, address, body);
  const list = async () => (await send('new', myStudyService, 'GET', '/v1/mine/tag_subscribes')).body;
  const combination = { channel_id: 'course', channel_type: 'course', tag_ids: ['safety', 'tool-0'] };
  const question = '/v2/tag_subscribes/actions/exist?channel_id=course&channel_type=course&tag_ids=';

  const tags = [
    { id: 'safety', title: '安全' },
    { id: 'tool-0', title: '表格' },
  ];
  const made = await ask('POST', '/v2/tag_subscribes', combination);
  expect(made.body).toEqual({ subscribe_num: 1, tags });
  expect((await ask('GET', `${question}tool-0,safety`)).body).toEqual({ existed: true });
  // One tag out of the two is a different combination, so it must not be found.
  expect((await ask('GET', `${question}safety`)).body).toEqual({ existed: false });
  expect(await list()).toMatchObject({ count: 1, items: [{ channel_name: '课程中心', tags }] });

  // The id comes from the list because the reply to the POST does not carry it.
  const { items } = (await list()) as { items: { subscribe_id: string }[] };
  await ask('DELETE', `/v2/tag_subscribes/${items[0]?.subscribe_id}`);
  expect((await ask('GET', `${question}safety,tool-0`)).body).toEqual({ existed: false });
});
