import { fakeHost } from '#/host/testing/fakeHost';
import { getNewsDetailComURL, getNewsDetailWebURL } from './newsAddress';

test.each([
  ['https://news/{orgname}/{id}?of={id}', '星河', 'https://news/星河/42?of=42&tov-biz-type=B'],
  ['https://news/{orgname}/{id}', undefined, 'https://news/{orgname}/42?tov-biz-type=B'],
  ['', '星河', ''],
])('the web address by "%s" for %s is "%s"', async (newsDetailUrl, org_name, address) => {
  fakeHost({
    QzInstances: {
      tov_uc: { getCurrentUser: (ok) => ok(JSON.stringify({ user_id: '1', org_name })) },
      tov_kitestack: { getComponentConfig: (_question, ok) => ok(JSON.stringify({ newsDetailUrl })) },
    },
  });
  expect(await getNewsDetailWebURL('42', 'B')).toBe(address);
});

test('the app opens a news by its id, and in its type of business', () => {
  const address = 'react://com.qz.tov.component.rnnews/newsDetail?newsid=42';
  expect(getNewsDetailComURL('42')).toBe(address);
  expect(getNewsDetailComURL('42', 'B')).toBe(`${address}&tov-biz-type=B`);
});
