/*
 * Learning resources as the services deliver them: every type, and what makes its card look different.
 * The pictures come from the simulator's server.
 */

export interface SampleResource {
  /**
   * Other samples refer to these ids by hand: the banner in sections.ts leads to c-101 and e-402,
   * and two recommendations lead to c-101 and b-201. Change an id in all these places together.
   */
  unit_id: string;
  /**
   * A plain string, so the compiler does not notice a misspelt type. The test beside this file
   * does, by comparing the types in use with ResourceType.
   */
  type: string;
  title: string;
  /**
   * Whatever else a type brings, unknown to the compiler, so a reader must check each value before
   * using it. The same field comes in different forms on purpose of variety: user_count is 1280 in
   * one record and '356' in another, period is '1.50' or 6, and size is 1536 or '48234496'.
   */
  [field: string]: unknown;
}

/**
 * In milliseconds, the unit in which Date counts.
 */
const HOUR = 3_600_000;
/**
 * Read once when the module loads, so that all periods below are measured from the same moment.
 * They do not move on while the process runs: what starts in 26 hours is measured from loading,
 * not from the request.
 */
const now = Date.now();
/**
 * Negative hours lie in the past. The result is in UTC: loaded at noon UTC on the first of a
 * month, at(26) is 14:00 on the second and at(-20) is 16:00 on the day before the first.
 */
const at = (hours: number) => new Date(now + hours * HOUR).toISOString();
/**
 * Starts in a little over a day and lasts 24 hours. The status is a fixed number beside the times
 * and not derived from them, so change both together; they agree until 26 hours after loading.
 */
const AHEAD = { time_status: 1, start_time: at(26), end_time: at(50) };
/**
 * Began 20 hours before loading and ends 30 hours after it, so the period holds the present moment
 * for that long.
 */
const RUNNING = { time_status: 2, start_time: at(-20), end_time: at(30) };
/**
 * Lasted 100 hours and ended 300 hours ago, which is twelve and a half days. Both times are past
 * at loading and stay so.
 */
const OVER = { time_status: 3, start_time: at(-400), end_time: at(-300) };

/**
 * Returns an object to spread into the fields, not an address. A resource that leaves it out has
 * no cover_url key at all, which is another case than c-105, whose address is given by hand.
 */
const cover = (name: string) => ({ cover_url: `/simulator/samples/${name}@2x.png` });

/**
 * As loose as the index signature of SampleResource, so any set of fields can be passed without a
 * cast.
 */
type Fields = Record<string, unknown>;

/**
 * The three values that no resource may lack are parameters; all others are optional and come in
 * one object. Within that object later spreads win as well, which is why a period such as RUNNING
 * can simply be added at the end.
 */
function resource(type: string, unit_id: string, title: string, fields: Fields): SampleResource {
  // The fields come last, so a type, unit_id or title among them would replace the argument of
  // that name. The recommendations keep their own heading in recommend_title and thus leave title
  // alone.
  return { unit_id, type, title, ...fields };
}

/**
 * Several records share a type where a field changes the card: both opencourse_2 records differ in
 * business_type, and online_exam appears with and without one. Zero and absence are separate
 * cases: c-103 has a user_count and a period of 0, while the lecturer has no user_count at all.
 * The test turns each record into a card and rejects undefined, NaN or null in it, so a new gap
 * here also tests prepareCard. Order counts too, as the cards are compared with the records one by
 * one.
 */
export const RESOURCES: readonly SampleResource[] = [
  resource('open-course', 'c-101', '安全生产基础：从识别风险到处理事故', {
    ...cover('safety'),
    description: '一线员工每年必修的安全课程',
    user_count: 1280,
    commodity: { display_amount: '¥19.90', display_original_amount: '¥39.00', is_vip: 1, is_free: false },
    extra: { period: '1.50' },
  }),
  resource('open-course', 'c-102', '新任经理的第一百天', {
    ...cover('leader'),
    description: '带团队、定目标、做反馈',
    user_count: 864,
    commodity: { is_free: true },
    extra: { period: 6, experience_type: '1' },
  }),
  resource('opencourse_2', 'b-201', '直播：用数据讲清一件事', {
    ...cover('numbers'),
    description: '每周四晚上，和讲师一起拆解真实报表',
    user_count: '356',
    commodity: { display_amount: '¥8.00', is_free: false },
    extra: { business_type: 'live_course', period: 2 },
    ...RUNNING,
  }),
  resource('opencourse_2', 'b-202', '现场沟通工作坊', {
    ...cover('talk'),
    description: '两天一夜，小班教学',
    user_count: 24,
    commodity: { display_amount: '¥299.00', is_free: false },
    extra: { business_type: 'offline_course', period: 16 },
    ...AHEAD,
  }),
  resource('business_course', 'b-203', '代码评审怎么做', {
    ...cover('code'),
    description: '读得懂、改得动、说得清',
    user_count: 97,
    extra: { period: 3 },
  }),
  resource('tilm-open-course', 'c-103', '实验室入门', {
    ...cover('lab'),
    description: '仪器、记录与安全',
    user_count: 0,
    extra: { period: 0 },
  }),
  resource('teaching_course', 'b-204', '面授：公文写作', {
    ...cover('write'),
    description: '通知、纪要与报告',
    user_count: 45,
    extra: { business_type: 'teaching_course', period: 8 },
    ...OVER,
  }),
  resource('exercise_course', 'b-205', '每日一练：商务英语', {
    ...cover('world'),
    description: '每天十分钟',
    user_count: 2310,
    extra: { business_type: 'exercise_course' },
  }),
  resource('offline_course', 'b-206', '消防演练', {
    ...cover('safety'),
    description: '请穿平底鞋',
    user_count: 130,
    extra: { period: 1 },
    ...AHEAD,
  }),
  resource('live_course', 'b-207', '直播：季度经营分析', {
    ...cover('numbers'),
    description: '回放保留三十天',
    user_count: 512,
    extra: { period: 1.5 },
    ...OVER,
  }),
  resource('tilm-specialty', 's-301', '人力资源管理专业', {
    ...cover('talk'),
    description: '十二门课程，两年修完',
    user_count: 76,
    extra: { node_id: 'n-12', start_year: 2024, total_course_score: 48 },
  }),
  resource('plan', 'p-302', '新员工成长计划', {
    ...cover('leader'),
    description: '入职九十天，一步一步来',
    user_count: 418,
    extra: { pass_score: 30 },
  }),
  resource('tilm-train', 't-303', '内训师认证培训', {
    ...cover('write'),
    description: '必修三门，选修两门',
    user_count: 52,
    extra: { require_course_count: 3, option_course_count: '2', experience_type: '1' },
  }),
  resource('e-certificate', 'z-304', '数据分析师证书', {
    ...cover('numbers'),
    description: '通过考试后自动发放',
    user_count: 203,
  }),
  resource('lecturer', 'l-305', '陈立老师', {
    description: '十五年制造业现场管理经验',
    extra: { unit_count: 9 },
  }),
  resource('online_exam', 'e-401', '信息安全年度考试', {
    ...cover('code'),
    user_count: 1650,
    commodity: { is_free: true },
    ...AHEAD,
  }),
  resource('standard_exam', 'e-402', '普通话水平测试', {
    ...cover('talk'),
    user_count: 88,
    commodity: { display_amount: '¥25.00', is_free: false },
    ...RUNNING,
  }),
  resource('offline_exam', 'e-403', '叉车操作上机考试', { user_count: 31, ...OVER }),
  resource('online_exam', 'e-404', '现场笔试（线下考场）', {
    user_count: 26,
    extra: { business_type: 'offline_exam' },
    ...AHEAD,
  }),
  resource('custom_exam', 'e-405', '部门自测', { user_count: 12 }),
  resource('design_methodlogy_exam', 'e-406', '设计方法考试', { user_count: 20, ...RUNNING }),
  resource('design_methodlogy_exercise', 'e-407', '设计方法练习', { user_count: 41 }),
  resource('ability_exam', 'e-408', '能力测评', { user_count: 300 }),
  resource('periodic_exam', 'e-409', '每月安全小测', { user_count: 640, ...RUNNING }),
  resource('competition', 'e-410', '知识竞赛：谁是安全达人', {
    ...cover('safety'),
    user_count: 999,
    ...RUNNING,
  }),
  resource('barrier', 'g-501', '闯关：A&B 两组 #1 对抗赛', { ...cover('lab'), user_count: 75 }),
  resource('pk', 'g-502', '成语 PK', { ...cover('world'), user_count: 268 }),
  resource('level_game', 'g-503', '财务知识大闯关', { ...cover('numbers'), user_count: 150 }),
  resource('app_new', 'a-601', '随手记', {
    ...cover('app_notes'),
    description: '会议、灵感和待办都记在一处',
    extra: {
      total_score: 3.5,
      size: 1536,
      package_name: 'com.qz.sample.notes',
      download_url: '/service/packages/com.qz.sample.notes.apk',
    },
  }),
  resource('app_new', 'a-602', '视频会议', {
    ...cover('app_meeting'),
    description: '一键入会，自动生成纪要',
    extra: {
      total_score: 5,
      size: '48234496',
      package_name: 'com.qz.sample.meeting',
      download_url: '/service/packages/com.qz.sample.meeting.apk',
    },
  }),
  resource('app', 'a-603', '词典', {
    ...cover('app_dictionary'),
    description: '离线可用，含专业词库',
    extra: {
      total_score: 4.2,
      size: 12_582_912,
      package_name: 'com.qz.sample.dictionary',
      download_url: '/service/packages/latest/com.qz.sample.dictionary',
    },
  }),
  resource('community', 'q-701', '读书会 & 分享', { description: '每月共读一本书', user_count: 63 }),
  resource('questionnaire', 'q-702', '食堂满意度调查', {
    description: '三分钟，匿名填写',
    user_count: 421,
    ...RUNNING,
  }),
  resource('website', 'w-801', '国家公共法律服务网', {
    description: '打开网页',
    extra: { url: 'https://example.com/law?tag=%E6%B3%95%E5%BE%8B' },
  }),
  resource('qzr-material', 'm-802', '班组长手册（可阅读）', {
    ...cover('write'),
    mobile_url: 'cmp://com.qz.sample.reader/read?id=m-802',
    extra: { code: '$RA0109' },
  }),
  resource('qzr-material', 'm-803', '模型文件（手机上打不开）', {
    mobile_url: 'cmp://com.qz.sample.reader/read?id=m-803',
    extra: { code: '$RA0101' },
  }),
  resource('e_book', 'w-804', '精益生产入门', { ...cover('lab'), description: '电子书' }),
  resource('open-course', 'c-104', '兄弟单位的课程', {
    ...cover('world'),
    description: '在对方的空间里打开',
    user_count: 18,
    override_tenant: { override_tov_biz_type: 'partner', override_tov_tenant_id: '2002' },
  }),
  resource('open-course', 'c-105', '封面已经下架的课程', {
    cover_url: '/simulator/samples/gone.png',
    description: '图片加载失败时显示默认封面',
    user_count: 5,
  }),
  resource(
    'open-course',
    'c-106',
    '质量 & 效率：在保证交付节奏的前提下，把一线班组的持续改进活动真正做成日常工作的一部分',
    {
      description: '很长的标题和很长的说明都要收得住，不能挤掉下面的人数、学时和价格',
      user_count: 128_456,
      commodity: {
        display_amount: '¥12,890.00',
        display_original_amount: '¥15,999.00',
        is_vip: 1,
        is_free: false,
      },
      extra: { period: 120.25 },
    },
  ),
];

/** What a recommendation rule answers. */
export const RECOMMENDATIONS: readonly SampleResource[] = [
  resource('NEW_RECOMMEND', 'r-901', '本周精选：数据思维', {
    ...cover('numbers'),
    recommend_title: '本周精选：数据思维',
    recommend_sub_title: '编辑推荐 · 适合所有岗位',
    cmp_url: 'cmp://com.qz.tov.component.elearning-course/ecourse?courseId=c-101',
    ...RUNNING,
  }),
  resource('NEW_RECOMMEND', 'r-902', '直播预告：新经理见面会', {
    ...cover('leader'),
    recommend_title: '直播预告：新经理见面会，和三位过来人聊聊第一次带团队时最难的那件事',
    recommend_sub_title: '提前提问，现场回答；错过直播也可以看回放，回放保留三十天',
    cmp_url: 'cmp://com.qz.tov.component.elearning-businesscourse/course?course_id=b-201',
    ...AHEAD,
  }),
  resource('NEW_RECOMMEND', 'r-903', '往期回顾', {
    recommend_title: '往期回顾：沟通工作坊',
    recommend_sub_title: '图文整理',
    cmp_url: 'https://example.com/review',
    ...OVER,
  }),
];
