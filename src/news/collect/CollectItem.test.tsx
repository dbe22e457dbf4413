import { act, fireEvent, screen } from '@testing-library/react-native';
import { fakeServices } from '#/common/testing/fakeServices';
import { fakeHost, toasts } from '#/host/testing/fakeHost';
import { EventType } from '../constants/EventType';
import { emit } from '../events';
import { getCollectionInfo } from '../store/collectActions';
import { renderWithStore } from '../testing/renderWithStore';
import { CollectItem } from './CollectItem';

test('a news becomes a favourite and is none again; a guest can log in for it', async () => {
  let userId = '0';
  const { QzInstances } = fakeHost({
    QzInstances: {
      tov_uc: { getCurrentUser: (ok) => ok(JSON.stringify({ user_id: userId })) },
      tov_kitestack: { getServiceConfig: (_question, ok) => ok('{"interaction_url":"https://interaction"}') },
    },
  });
  const requests = fakeServices({ 'favorites/com.qz.social.newsn1': [200, { is_favorite: false }] });
  const store = renderWithStore(<CollectItem newsId="n1" />, { collectEnable: true });
  const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

  expect(screen.queryByRole('button')).toBeNull();
  await act(() => store.dispatch(getCollectionInfo('n1')));
  await press('收藏');
  expect(QzInstances.tov_kitestack?.goPage).toHaveBeenCalled();
  expect(requests()).toEqual([]);

  userId = 'u1';
  await act(async () => emit(EventType.LOGIN_STATE_CHANGE, true, true));
  await press('收藏');
  fireEvent.press(screen.getByRole('button', { name: '取消收藏' }));
  await press('取消收藏');
  const wait = '正在获取收藏状态，请稍候';
  expect(toasts()).toEqual([wait, '已取消收藏']);
  fakeServices({});
  await press('收藏');
  expect(toasts()).toEqual([wait, '已取消收藏', '收藏失败，请稍后再试']);
  expect(screen.getByRole('button', { name: '收藏' })).toBeOnTheScreen();
  expect(store.getState().collect.n1?.isHandling).toBe(false);
});
