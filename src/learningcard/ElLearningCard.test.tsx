import { fireEvent, render, screen } from '@testing-library/react-native';
import { DebugLog } from '#/common/utils/DebugLog';
import { fakeHost } from '#/host/testing/fakeHost';
import { ElLearningCard, type ElLearningCardProps } from './ElLearningCard';

const goPage = jest.fn();
const toast = jest.fn();
const log = jest.spyOn(DebugLog, 'log');

beforeEach(() => {
  jest.useFakeTimers({ now: Date.now() + 1000 });
  jest.clearAllMocks();
  log.mockImplementation();
  fakeHost({ QzInstances: { tov_kitestack: { goPage }, tov_sys: { toast } } });
});

const texts = () => screen.getAllByText(/./).map(({ props }) => props.children);

const commodity = { display_amount: '¥8', is_vip: '1' };

test.each<[ElLearningCardProps, string[]]>([
  [
    { type: 'open-course', user_count: '12', extra: { period: '1.50' }, commodity },
    ['会员优惠', '课', '12 人', '1.5 学时', '¥8'],
  ],
  [
    { type: 'open-course', extra: { experience_type: 1 }, commodity: { is_free: true } },
    ['免费体验', '课', '0 人', '免费'],
  ],
  [{ type: 'lecturer', extra: { unit_count: 9, experience_type: 1 } }, ['课', '9 门课程']],
  [
    { type: 'tilm-train', extra: { require_course_count: 3, option_course_count: '2' } },
    ['课', '0 人', '5 门课程'],
  ],
  [{ type: 'tilm-specialty' }, ['课', '0 人']],
  [JSON.parse('{"type":"tilm-specialty","extra":null}'), ['课', '0 人']],
  [JSON.parse('{"type":"plan","extra":{"pass_score":null}}'), ['课', '0 人']],
  [{ type: 'pk', time: '明天', status: '未开始', user_count: 'x' }, ['课', '明天', '未开始']],
  [{ type: 'community', user_count: 3, commodity }, ['课', '3 人']],
  [{ type: 'app_new', extra: { size: 1536 } }, ['课', '1.50 KB', '打开']],
  [{ type: 'app_new', extra: { size: '约 2 兆' } }, ['课', '约 2 兆', '打开']],
  [{ type: 'NEW_RECOMMEND', recommend_title: '荐', recommend_sub_title: '副' }, ['荐', '副']],
  [{ type: 'opencourse_2', user_count: 5, extra: { business_type: 'unheard of' } }, ['课']],
])('%j shows %j', (item, shown) => {
  render(<ElLearningCard title="课" {...item} />);
  expect(texts()).toEqual(shown);
});

test('a tap opens the page as the properties are then; quick further taps are dropped, on any card', () => {
  const item = { unit_id: '7', type: 'NEW_RECOMMEND', recommend_title: '荐' };
  const { rerender } = render(<ElLearningCard {...item} cmp_url="cmp://old" />);
  rerender(<ElLearningCard {...item} cmp_url="cmp://new" />);
  fireEvent.press(screen.getByText('荐'));
  fireEvent.press(screen.getByText('荐'));
  rerender(<ElLearningCard unit_id="8" type="pk" title="PK" />);
  fireEvent.press(screen.getByText('PK'));
  expect(goPage.mock.calls).toEqual([[{ page: 'cmp://new' }]]);
});

test('a recommendation says what its newest record says', () => {
  const item = { unit_id: '7', type: 'NEW_RECOMMEND', recommend_title: '荐', recommend_sub_title: '副' };
  const { rerender } = render(<ElLearningCard {...item} />);
  rerender(<ElLearningCard {...item} recommend_title="新荐" />);
  expect(texts()).toEqual(['新荐', '副']);
  rerender(<ElLearningCard {...item} recommend_title="新荐" recommend_sub_title="新副" />);
  expect(texts()).toEqual(['新荐', '新副']);
});

test('a page takes the tap of every card but those without a view of their own', () => {
  const intent = jest.fn();
  const { rerender } = render(<ElLearningCard type="pk" title="课" intent={intent} />);
  fireEvent.press(screen.getByText('课'));
  fireEvent.press(screen.getByText('课'));
  expect(intent.mock.calls).toEqual([[], []]);

  rerender(<ElLearningCard type="periodic_exam" title="月考" secretKey="secret" intent={intent} />);
  fireEvent.press(screen.getByText('月考'));
  expect(toast).toHaveBeenCalledTimes(1);
  expect(intent).toHaveBeenCalledTimes(2);
  expect(JSON.stringify(log.mock.calls)).toMatch(/unknown card type.*periodic_exam/);
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
});
