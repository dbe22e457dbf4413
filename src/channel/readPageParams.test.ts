import { fakeHost } from '#/host/testing/fakeHost';
import { readPageParams, withUiType } from './readPageParams';

function read(name: string | undefined, params: Record<string, string>) {
  fakeHost({ PageUri: { _jol_page_name: name, _jol_page_param: params } });
  return readPageParams();
}

test.each([
  [undefined, {}, { showsIndex: true }],
  ['resources', {}, { showsIndex: false, singlePage: { resourceMode: true, showToolbar: true } }],
  [
    'any',
    { comefrom: 'singlechannel', toolbar: 'true' },
    { showsIndex: false, singlePage: { showToolbar: false } },
  ],
  [
    'resources',
    { comefrom: 'community' },
    { singlePage: { title: '', resourceMode: false }, channelItem: { title: '学习社区' } },
  ],
  [
    'single',
    { comefrom: 'singlechannel', library_id: '7' },
    { libraryId: '7', singlePage: { resourceMode: true } },
  ],
  [
    'channel',
    { toolbar: 'TRUE', showBarBack: '1' },
    { singlePage: { showToolbar: false }, showToolbarBack: false },
  ],
  [
    'channel',
    { catalog_id: '', tag_id: '3', sort_type: '2' },
    { singlePage: { tagId: '3', sortType: 2, timeStatus: undefined } },
  ],
  ['', { community_id: 'c' }, { surroundings: { communityId: 'c' } }],
  ['', { community_id: 'c', biz_type: 'b' }, { surroundings: { communityId: 'b' } }],
])('the page %s with %j means %j', (name, params, meant) => expect(read(name, params)).toMatchObject(meant));

test('escaped values are read, and broken ones stay as they are', () => {
  expect(
    read('', {
      title: '%E5%AD%A6%26',
      channel_id: 'c%2F1',
      community_id: 'b%2F1',
      secret_key: 'a%2Fb',
      tags_id: '%5B1%2C%22a%22%5D',
      // Twice, for the tool bar reads it again.
      menuAction: '%257C',
    }),
  ).toMatchObject({
    title: '学&',
    channelItem: { id: 'c/1' },
    surroundings: { communityId: 'b/1', secretKey: 'a/b' },
    singlePage: { tagIds: [1, 'a'], menuAction: '%7C' },
  });
  expect(read('', { title: '100%', secret_key: '%', tags_id: '[1' })).toMatchObject({
    title: '100%',
    surroundings: { secretKey: '%' },
    singlePage: { tagIds: undefined },
  });
});

test('the page can bring its own channels, titled as far as there are titles', () => {
  const { channelsParam } = read('', { channelIds: 'a%2Cb', titles: '%E7%94%B2' });
  expect(channelsParam).toEqual([
    { id: 'a', title: '甲', status: 1, source_type: 1 },
    { id: 'b', title: undefined, status: 1, source_type: 1 },
  ]);
});

test('every source can switch a look on, and none off', () => {
  const { look } = read('', { isXUi: 'true', uiType: 'tocUi' });
  expect(withUiType(look, 'vodUi')).toEqual({ isXUi: true, isNewUi: true, isTocUi: true });
  expect(withUiType(look, 'other')).toEqual({ isXUi: true, isNewUi: false, isTocUi: true });
});
