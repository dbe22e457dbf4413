import { fakeServices } from '#/common/testing/fakeServices';
import { fakeHost } from '#/host/testing/fakeHost';
import { fetchNetConfig, initConfig } from './configActions';
import { configureStore } from './configureStore';

const OFF = {
  shareEnable: false,
  praiseEnable: false,
  collectEnable: false,
  properties: {},
  imageBaseURL: '',
};
const CONFIGURED = '{"shareEnable":"true","praiseEnable":true,"title":"校园新闻"}';

test('the configuration keeps what the host has told before it failed', async () => {
  const store = configureStore();
  fakeHost({
    QzInstances: {
      tov_kitestack: {
        getComponentConfig: (_question, ok) => ok(CONFIGURED),
        getServiceConfig: (_question, _ok, fail) => fail?.('gone'),
      },
    },
  });
  await store.dispatch(initConfig());
  const properties: unknown = JSON.parse(CONFIGURED);
  expect(store.getState().config).toEqual({ ...OFF, shareEnable: true, praiseEnable: true, properties });

  fakeHost({
    QzInstances: { tov_kitestack: { getComponentConfig: (_question, _ok, fail) => fail?.('gone') } },
  });
  await store.dispatch(initConfig());
  expect(store.getState().config).toEqual(OFF);
});

test('the news service is asked about the organisation, for a guest about everybody; a failure changes nothing', async () => {
  const hostOf = (user: object) =>
    fakeHost({
      QzInstances: {
        tov_uc: { getCurrentUser: (ok) => ok(JSON.stringify(user)) },
        tov_kitestack: { getServiceConfig: (_question, ok) => ok('{"news_url":"https://news"}') },
      },
    });
  const store = configureStore();
  hostOf({ user_id: '1', org_id: 7 });
  const requests = fakeServices({ 'configs/7': [200, { news: { hthh: '50', recommend: '0' } }] });
  await store.dispatch(fetchNetConfig());
  hostOf({ user_id: '0' });
  await store.dispatch(fetchNetConfig());
  expect(requests().map(({ address }) => address)).toEqual([
    'https://news/configs/7',
    'https://news/configs/0',
  ]);
  expect(store.getState().config.netConfig).toEqual({ news: { hthh: 50, recommend: 0 } });
});
