import { Share } from 'react-native';
import { fakeHost } from '#/host/testing/fakeHost';
import { share } from './share';

test('the address of a shared news is one whole link, whatever the organisation is called', async () => {
  const send = jest.spyOn(Share, 'share').mockResolvedValue({ action: Share.dismissedAction });
  fakeHost({
    QzInstances: {
      tov_uc: { getCurrentUser: (ok) => ok('{"user_id":"1","org_name":"星河 Group"}') },
      tov_kitestack: {
        getComponentConfig: (_question, ok) => ok('{"newsDetailUrl":"https://news/{orgname}/{id}?a=%20"}'),
      },
    },
  });
  await share('42');
  expect(send).toHaveBeenCalledWith({ message: 'https://news/%E6%98%9F%E6%B2%B3%20Group/42?a=%20' });
});
