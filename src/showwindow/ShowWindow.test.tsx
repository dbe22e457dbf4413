import { fireEvent, render, screen } from '@testing-library/react-native';
import { fakeHost } from '#/host/testing/fakeHost';
import type { ResourceItem } from '#/learningcard/records';
import { ElGallery } from './ElGallery';
import type { ShowWindowProps } from './ShowWindow';
import { VElGallery } from './VElGallery';
import { XElGallery } from './XElGallery';

const texts = () => screen.getAllByText(/./).map(({ props }) => props.children);

const course: ResourceItem = {
  type: 'open-course',
  resource_type: 'open-course',
  user_count: 12,
  commodity: { display_amount: '¥1,299.00', display_original_amount: '¥1,500.00', is_vip: '1' },
};
const costing = (display_amount: string) => ({ ...course, commodity: { display_amount } });
const lecturer: ResourceItem = { type: 'lecturer_new', resource_type: 'lecturer_new' };
const coming: ResourceItem = {
  start_time: '',
  enroll_start_time: '2026-03-04T05:06:00',
  extra: { teachers: ['陈立', '周文', ''] },
};

const NEW = { isNewUi: true };
const PAD = { isPad: true };
const SINGLE = { displayType: 'vertical', rowNum: 1, columnNum: 1 } as const;
const PREVIEW = { isPreview: true };

type Look = Partial<ShowWindowProps<ResourceItem>>;

test.each<[typeof ElGallery, Look, ResourceItem, string[]]>([
  [ElGallery, {}, course, ['会员优惠', '课', '12', '¥1,500.00', '¥1,299.00']],
  [ElGallery, NEW, course, ['会员优惠', '公开课', '课', '12', '人', '¥', '1,299.00']],
  [ElGallery, PAD, course, ['公开课', '课', '12', '人', '¥1,299.00']],
  [VElGallery, {}, course, ['会员优惠', '课', '12', '¥1,299.00']],
  [XElGallery, NEW, course, ['课', '12人', '¥', '1,299.00']],
  [ElGallery, NEW, costing('¥9.90–19.90'), ['公开课', '课', '12', '人', '¥9.90–19.90']],
  [ElGallery, NEW, costing('25 元'), ['公开课', '课', '12', '人', '25 元']],
  [ElGallery, NEW, { extra: { period: '1.5' }, user_count: 3 }, ['课', '1.5', ' 学时']],
  [ElGallery, {}, { commodity: { is_free: true, display_amount: '¥8' } }, ['课', '0', '免费']],
  [VElGallery, {}, { commodity: { is_free: true } }, ['课', '免费']],
  [ElGallery, {}, { type: 'lecturer', user_count: 3, extra: { unit_count: 9 } }, ['课', '9']],
  [ElGallery, {}, { type: 'app', extra: { size: 1536 } }, ['课', '1.50 KB']],
  [VElGallery, NEW, lecturer, ['讲师', '课', '暂无简介信息']],
  [XElGallery, SINGLE, { ...lecturer, description: '二十年经验' }, ['课', '二十年经验']],
  [ElGallery, PREVIEW, coming, ['课', '03-04 05:06', '周文']],
  [ElGallery, { ...PREVIEW, ...SINGLE }, coming, ['课', '03-04 05:06/周文']],
  [ElGallery, PREVIEW, course, ['会员优惠', '课']],
])('%p %j shows %j as %j', (Gallery, look, item, shown) => {
  render(<Gallery title="" items={[{ title: '课', ...item }]} displayNum={1} {...look} />);
  expect(texts().map(String)).toEqual(shown);
});

test('a tap reaches the newest callback, from a strip with the kind of its section; more does, too', () => {
  const [old, itemClick, moreClick] = [jest.fn(), jest.fn(), jest.fn()];
  const items = [{ unit_id: '7', title: '课' }];
  const strip = { title: '推荐', items, displayNum: 1, sectionItemType: 12, showMore: true };
  const { rerender } = render(<ElGallery {...strip} itemClick={old} moreClick={old} />);
  rerender(<ElGallery {...strip} itemClick={itemClick} moreClick={moreClick} />);
  fireEvent.press(screen.getByText('课'));
  fireEvent.press(screen.getByLabelText('查看更多按钮'));
  rerender(<ElGallery {...strip} {...SINGLE} itemClick={itemClick} />);
  fireEvent.press(screen.getByText('课'));
  expect(itemClick.mock.calls).toEqual([[items[0], 12], [items[0]]]);
  expect(moreClick.mock.calls).toEqual([[]]);
  expect(old).not.toHaveBeenCalled();
});

test('an item opens its page where the window has nobody to tell', () => {
  const goPage = jest.fn();
  fakeHost({ QzInstances: { tov_kitestack: { goPage } } });
  render(<XElGallery title="" items={[{ unit_id: '7', type: 'pk', title: 'PK' }]} displayNum={1} />);
  fireEvent.press(screen.getByText('PK'));
  expect(goPage).toHaveBeenCalledWith({ page: expect.stringMatching(/pk_prepare\?pk_id=7$/) });
});
