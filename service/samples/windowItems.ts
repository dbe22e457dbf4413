/* What show windows present: each item makes its cell look different. The pictures come from the simulator's server. */

const HOUR = 3_600_000;
const at = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString();
const picture = (name: string) => `/simulator/samples/${name}@2x.png`;

export const WINDOW_ITEMS: readonly object[] = [
  {
    unit_id: 'c-101',
    type: 'open-course',
    resource_type: 'open-course',
    title: '安全生产基础：从识别风险到处理事故',
    cover_url: picture('safety'),
    user_count: 1280,
    commodity: { display_amount: '¥19.90', display_original_amount: '¥39.00', is_vip: 1 },
  },
  {
    unit_id: 'b-204',
    type: 'teaching_course',
    resource_type: 'teaching_course',
    title: '面授：公文写作',
    cover_url: picture('talk'),
    extra: { cover_url: picture('write') },
    user_count: 45,
    commodity: { is_free: true, display_amount: '¥8.00' },
  },
  {
    unit_id: 'l-306',
    type: 'lecturer_new',
    resource_type: 'lecturer_new',
    title: '周文老师',
    description: '二十年财务管理经验，擅长把报表讲成故事，学员遍布全国三十个城市',
  },
  { unit_id: 'l-307', type: 'lecturer_new', resource_type: 'lecturer_new', title: '林小雨老师' },
  { unit_id: 'l-305', type: 'lecturer', title: '陈立老师', user_count: 90, extra: { unit_count: 9 } },
  { unit_id: 'e-402', type: 'standard_exam', title: '普通话水平测试', user_count: 88 },
  {
    unit_id: 'e-401',
    type: 'online_exam',
    resource_type: 'online_exam',
    title: '信息安全年度考试',
    user_count: 1650,
    commodity: { display_amount: '25 元' },
  },
  {
    unit_id: 'a-603',
    type: 'app',
    title: '词典',
    cover_url: picture('app_dictionary'),
    extra: { size: 1536 },
    commodity: { is_free: true },
  },
  {
    unit_id: 'b-203',
    type: 'business_course',
    title: '代码评审怎么做',
    cover_url: picture('code'),
    user_count: 97,
    extra: { period: '1.5' },
    commodity: { display_amount: '¥9.90–19.90' },
  },
  { unit_id: 'w-804', type: 'e_book', title: '没有人数也没有价格的电子书' },
  {
    unit_id: 'c-106',
    type: 'open-course',
    resource_type: 'opencourse_2',
    title: '质量 & 效率：把一线班组的持续改进活动真正做成日常工作的一部分',
    cover_url: '/simulator/samples/gone.png',
    user_count: 128_456,
    commodity: { display_amount: '¥12,890.00', display_original_amount: '¥15,999.00', is_vip: '1' },
  },
];

export const PREVIEW_ITEMS: readonly object[] = [
  {
    title: '直播：季度经营分析',
    start_time: at(26),
    extra: { cover_url: picture('numbers'), teachers: ['陈立', '', '周文', ''] },
  },
  { title: '报名开始：新经理的第一百天', enroll_start_time: at(50), extra: { cover_url: picture('leader') } },
  { title: '时间待定', extra: { teachers: ['阿卜杜拉希姆·买买提艾力·伊斯拉木江老师'] } },
];
