import { prepareCard } from './prepareCard';
import type { CardTempItem } from './records';

test.each<[string, object, Partial<CardTempItem>]>([
  [
    'a course with a price',
    {
      type: 'open-course',
      user_count: 12,
      commodity: { display_amount: '¥19.90', display_original_amount: '¥39.00', is_vip: 1, is_free: '0' },
      extra: { period: '1.50' },
    },
    {
      temp: 'TempB',
      label03: '12 人',
      label04: '1.5 学时',
      label05: '¥19.90',
      label06: '会员优惠',
      label13: '¥',
      label14: '19.90',
      label17: '¥39.00',
    },
  ],
  [
    'a free live course',
    {
      type: 'opencourse_2',
      commodity: { is_free: true },
      extra: { business_type: 'live_course', experience_type: 1 },
    },
    { label03: '0 人', label07: '免费体验', label08: '免费', label10: '直播课' },
  ],
  [
    'a training',
    { type: 'tilm-train', extra: { require_course_count: 3, option_course_count: '2' } },
    { label04: '5 门课程', image03: 'icon_res' },
  ],
  ['a training that does not tell its courses', { type: 'tilm-train' }, { label04: undefined }],
  ['an app whose size is a text', { type: 'app', extra: { size: '35 MB' } }, { label04: '35 MB' }],
  [
    'an app',
    {
      type: 'app_new',
      extra: { size: 1536, total_score: 3.5, package_name: 'a', download_url: 'https://packages/a.apk' },
    },
    { temp: 'TempD', label03: '3.5', label04: '1.50 KB', label06: 'https://packages/a.apk', label07: 'a' },
  ],
  [
    'a banner that points to a resource',
    { resource_type: 'pk', resource_id: '9', title: 'PK' },
    { mobileUrl: 'cmp://com.qz.tov.component.elearning-exam-player/pk_prepare?pk_id=9' },
  ],
  [
    'a website, whose address is opened as it stands',
    { type: 'website', extra: { url: 'https://a.b/?q=%E6%B3%95' } },
    { mobileUrl: 'https://a.b/?q=%E6%B3%95' },
  ],
])('%s', (_what, item, record) => {
  expect(prepareCard(item)).toMatchObject(record);
});

test('an exam says when it ends in its second line only, a course at its foot', () => {
  const end = new Date('2030-01-02T03:04');
  const exam = prepareCard({ type: 'online_exam', time_status: 2, end_time: String(end.getTime()) });
  const course = prepareCard({ type: 'live_course', time_status: 2, end_time: '2030-01-02T03:04' });
  expect(exam).toMatchObject({ temp: 'TempC', label02: '结束于: 2030-01-02 03:04', label04: '进行中' });
  expect(exam).not.toHaveProperty('label12');
  expect(course).toMatchObject({ label11: '进行中', label12: ' 01-02 03:04 截止' });
});
