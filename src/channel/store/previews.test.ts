import type { PreviewItem } from '../records';
import { LoadState } from './LoadState';
import { Foot, previews, type PreviewsAction } from './previews';

const fetch = (request: number): PreviewsAction => ({
  type: 'FETCH_CHANNEL_LIST_PREVIEW',
  request,
  channelPreviewListState: LoadState.LOADING,
});
const receive = (request: number, isFirstPage: boolean, items: readonly PreviewItem[]): PreviewsAction => ({
  type: 'RECEIVE_CHANNEL_LIST_PREVIEW',
  request,
  isFirstPage,
  channelPreviewListState: LoadState.LOAD_SUCCESS,
  channelPreviewList: { items, total: 3 },
});

const [morning, noon, nextDay] = ['2030-05-01T09:00', '2030-05-01T14:00', '2030-05-02T10:00'];
const shown = (actions: readonly PreviewsAction[]) => {
  const { channelPreviewList, showFoot } = actions.reduce(previews, previews(undefined, fetch(1)));
  const marks = channelPreviewList?.items.map(({ isShowTime, isLast }) => [isShowTime, isLast]);
  return { marks, showFoot };
};

test('the days of a list begin and end right, also where a page ends within one', () => {
  const first = receive(1, true, [{ start_time: morning }]);
  expect(shown([first])).toEqual({ marks: [[true, true]], showFoot: Foot.NONE });
  const second = receive(2, false, [{ start_time: '', enroll_start_time: noon }, { start_time: nextDay }]);
  expect(shown([first, fetch(2), second])).toEqual({
    marks: [
      [true, false],
      [false, true],
      [true, true],
    ],
    showFoot: Foot.END,
  });
});

test('a further page that comes after the list was loaded anew is left out', () => {
  const first = receive(1, true, [{ start_time: morning }]);
  const anew = receive(3, true, [{ start_time: noon }]);
  const late = receive(2, false, [{ start_time: nextDay }]);
  for (const order of [
    [anew, late],
    [late, anew],
  ]) {
    expect(shown([first, fetch(2), fetch(3), ...order]).marks).toEqual([[true, true]]);
  }
});
