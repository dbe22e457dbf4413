import { fakeHost } from '#/host/testing/fakeHost';
import type { ChannelPageProps } from './ChannelPageProps';
import { fillAddress, toolBarActions } from './toolBarActions';

beforeEach(() => void fakeHost());

const SEARCH = 'cmp://com.qz.tov.component.elsearch.ele-search/el_search';
const COMMUNITY = [
  `always ${SEARCH}?searchType=community`,
  'always cmp://com.qz.tov.component.ele-create-community/myCommunity',
];
const community = { channelMode: 'community', showSearch: true };
const configured = { componentConfig: { is_show_search: 'true', search_cmp: 'cmp://s' } };

test.each<[Partial<ChannelPageProps>, string[]]>([
  [{}, []],
  [{ showSearch: true }, [`always ${SEARCH}`]],
  [{ showSearch: true, searchType: 'a&b' }, [`always ${SEARCH}?searchType=a%26b`]],
  [community, COMMUNITY],
  [{ ...community, ...configured }, ['always cmp://s']],
  [{ ...community, ...configured, isNewUi: true }, COMMUNITY],
  [{ ...configured, menuAction: '%7Csearch_icon%7Ccmp%3A%2F%2Fm' }, ['always cmp://m']],
  [{ menuAction: '50%|x|cmp://a;帮助' }, ['hidden cmp://a', 'hidden ']],
])('with %j the tool bar offers %j', (page, offered) => {
  const actions = toolBarActions(page as ChannelPageProps);
  expect(actions.map(({ show, extra }) => `${show} ${extra}`)).toEqual(offered);
});

test('a search opens with the library and the tags of the page', () => {
  const fill = (query: object) => fillAddress('?l={library_id}&c={custom_tags}&f={catalog}', 'a$&b', query);
  expect(fill({})).toBe('?l=a$&b&c=&f=');
  expect(fill({ catalog: { items: [{ ids: [] }] } })).toBe('?l=a$&b&c=&f=');
  const filter = decodeURIComponent(fill({ tag_ids: ['A&B'] }).split('&f=')[1] ?? '');
  expect(JSON.parse(filter)).toEqual({ items: [{ ids: ['A&B'] }] });
});
