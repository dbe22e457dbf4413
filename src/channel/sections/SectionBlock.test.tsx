import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';
import { fakeServices } from '#/common/testing/fakeServices';
import { wait } from '#/common/testing/wait';
import type { Section, SectionData, SectionDisplay } from '../records';
import { openChannel } from '../testing/openChannel';

const HOSTS = {
  echannel_new_host: 'https://channel',
  erecommend_host: 'https://r',
  preview_host: 'https://p',
};
let now = 0;

beforeEach(async () => {
  // The guard against double taps remembers the last test's.
  jest.useFakeTimers({ now: (now += 1_000_000) });
  await AsyncStorage.clear();
});

async function open(sections: readonly Section[], services: Parameters<typeof fakeServices>[0] = {}) {
  const requests = fakeServices({ '/sections': [200, sections], ...services });
  const goPage = jest.fn();
  const trigger = jest.fn();
  openChannel(
    'channel',
    { channel_id: 'own', title: '频道' },
    {
      Analytics: { trigger },
      QzInstances: {
        tov_kitestack: { goPage, getServiceConfig: (_question, ok) => ok(JSON.stringify(HOSTS)) },
      },
    },
  );
  await wait();
  await wait(100);
  const opened = () => goPage.mock.calls.map(([{ page }]) => page.replace(/^.*ele-channel\//, ''));
  return { requests, opened, trigger };
}

const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await wait(1000);
};

const list = { id: 'list', type: 5 };
const mobile = { display_type: 2, row_num: 1, column_num: 3 };

function showWindow(data: SectionData, display: SectionDisplay = {}): Section {
  const window_data_list = [{ unit_id: 'u', type: 'pk', title: '一项' }];
  return { id: 'window', type: 12, window_data_list, setting: { data, display: { mobile, ...display } } };
}

test.each<[SectionData, Section[], string | undefined]>([
  [{ title: '窗' }, [], undefined],
  [{ title: '窗', channel_id: 'own' }, [], undefined],
  [{ title: '窗', channel_id: 'own' }, [list], 'resources?channel_id=own&title=%E7%AA%97'],
  [
    { title: 'A&B', channel_id: 7, tag_id: 't', order_type: 1 },
    [],
    'resources?channel_id=7&sort_type=1&tag_id=t&title=A%26B',
  ],
  [
    { title: '窗', channel_id: 7, library_id: 'L', catalog_id: 'c', tag_name: '标签' },
    [],
    'resources?library_id=L&catalog_id=c&title=%E7%AA%97',
  ],
])('a window with %j beside %j leads to %s', async (data, others, page) => {
  const { opened } = await open([showWindow(data), ...others], { '/resources': [200, { items: [] }] });
  const more = screen.queryByText('查看更多');
  if (more) fireEvent.press(more);
  expect(opened()).toEqual(page ? [page] : []);
});

test('a card of a window opens through the gate, and counts for its window', async () => {
  const strip = { is_title_show: false, mobile: { display_num: 1 } };
  const { opened, trigger } = await open([showWindow({ title: '窗' }, strip)]);
  expect(screen.queryByText('窗')).toBeNull();
  await press('一项');
  expect(opened()).toEqual([expect.stringContaining('pk_id=u')]);
  expect(trigger).toHaveBeenLastCalledWith(
    'CHANNEL_NEWVIEWRECOMMENDRESOURCE_CLICKANDLOAD',
    expect.objectContaining({ resourceId: 'u', fromchannelName: '频道' }),
  );
});

test('recommendations come batch by batch, round and round', async () => {
  const rules = [{ rule_id: 'r', status: 1 }];
  const batches = {
    id: 1,
    type: 6,
    setting: { data: { data_type: 3, rules }, display: { mobile: { card_type: 2 } } },
  };
  const { requests } = await open([batches], {
    '/rules/r': [200, { total: 7, items: [{ unit_id: 'a', recommend_title: '甲' }] }],
  });
  for (let tap = 0; tap < 3; tap++) await press('换一换');
  const pages = requests().map(({ address }) => /page_no=(\d)/.exec(address)?.[1]);
  expect(pages.filter(Boolean)).toEqual(['0', '1', '2', '0']);
});

test('what is coming stands under its days, and leads to all that its rule announces', async () => {
  const rules = [{ rule_id: 'a&b', status: 1 }];
  const { opened } = await open([{ id: 1, type: 8, setting: { data: { title: '预告', rules } } }], {
    '/rules/a%26b': [200, { items: [{ title: '讲座', start_time: '2030-05-01T08:30' }] }],
  });
  expect(screen.getByText('2030-05-01 星期三')).toBeOnTheScreen();
  expect(screen.queryByText('预告')).toBeNull();
  await press('查看更多');
  expect(opened()).toEqual(['preview?ruleId=a%26b']);
});
