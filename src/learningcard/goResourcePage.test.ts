import { fakeHost } from '#/host/testing/fakeHost';
import { goResourcePage, goSubscribedResourcePage } from './goResourcePage';
import { goResourcePageNewCard } from './goResourcePageNewCard';
import type { ResourceItem } from './records';

const goPage = jest.fn();
const toast = jest.fn();
const trigger = jest.fn();
const opened = () => goPage.mock.lastCall?.[0].page;

const ROUTER = 'cmp://com.qz.edu.component.el-router/router?targetCmp=';
const PLAYER = 'cmp://com.qz.tov.component.elearning-exam-player';
const tenant = { override_tenant: { override_tov_biz_type: 'school', override_tov_tenant_id: '8' } };

beforeEach(() => {
  jest.clearAllMocks();
  fakeHost({
    QzInstances: { tov_kitestack: { goPage }, tov_sys: { toast } },
    Analytics: { trigger },
  });
});

test.each<[string, ResourceItem, string | undefined]>([
  ['competition', {}, 'cmp://com.qz.elearning.exam-center/competition_prepare?exam_id=7'],
  ['custom_exam', {}, 'cmp://com.qz.wm.e-exam/exam_preparation?exam_id=7'],
  ['tilm-open-course', {}, 'cmp://com.qz.tov.component.elearning-course/ecourse?courseId=7'],
  ['opencourse_2', {}, 'cmp://com.qz.tov.component.elearning-businesscourse/course?course_id=7'],
  ['online_exam', {}, `${PLAYER}/online_exam?online_exam_id=7`],
  ['online_exam', { extra: { business_type: 'offline_exam' } }, `${PLAYER}/offline_exam?offline_exam_id=7`],
  [
    'tilm-specialty',
    { extra: { node_id: 'n' } },
    'cmp://com.qz.tov.component.ele-specialty-course/detail?specialtyId=n&startYear=',
  ],
  ['app', {}, 'react://com.qz.tov.component.app-market-biz/detail?id=7'],
  ['website', { extra: { url: 'https://a.b/?q=法' } }, 'https://a.b/?q=%E6%B3%95'],
  ['qzr-material', { extra: { code: '$RA0109' }, mobile_url: 'cmp://reader' }, 'cmp://reader'],
  ['NEW_RECOMMEND', { cmp_url: 'cmp://news/1' }, 'cmp://news/1'],
  ['qzr-material', { mobile_url: 'cmp://reader' }, undefined],
  ['NEW_RECOMMEND', {}, undefined],
  ['periodic_exam', {}, undefined],
  ['toString', {}, undefined],
])('%s %j opens %s', (type, item, address) => {
  goResourcePage('7', type, item, '', '', 'from_card');
  expect(opened()).toBe(address);
  expect(toast).toHaveBeenCalledTimes(address ? 0 : 1);
  expect(trigger).toHaveBeenCalledTimes(address ? 1 : 0);
});

test('a title stays one parameter, whatever it holds and however the page is wrapped', () => {
  const item = { title: '甲 100% A&B #1' };
  const nameOf = (address: string) => /barrier_project_name=([^&]*)&exam_page/.exec(address)?.[1] ?? '';

  goResourcePage('7', 'barrier', item);
  expect(decodeURIComponent(nameOf(opened()))).toBe(item.title);

  const wrapped = [
    () => goResourcePage('7', 'barrier', item, 'k', 'school'),
    () => goResourcePage('7', 'barrier', { ...item, ...tenant }),
  ];
  for (const open of wrapped) {
    open();
    const target = /targetCmp=([^&]*)&/.exec(opened())?.[1] ?? '';
    expect(decodeURIComponent(nameOf(decodeURIComponent(target)))).toBe(item.title);
  }
});

test('the context in which a resource opens', () => {
  const pk = encodeURIComponent(`${PLAYER}/pk_prepare?pk_id=7`);
  goResourcePage('7', 'pk', tenant, 's/1', 'c');
  expect(opened()).toBe(`${ROUTER}${pk}&secretKey=s%2F1&bizType=c`);
  goResourcePage('7', 'pk', tenant, 's/1');
  expect(opened()).toBe(`${ROUTER}${pk}&projectId=8&bizType=school`);

  const community = encodeURIComponent(
    'cmp://com.qz.tov.component.ele-create-community/communityMain?communityId=7&communityName=%E4%B9%A6',
  );
  goResourcePage('7', 'community', { title: '书' }, 's', 'c');
  expect(opened()).toBe(`${ROUTER}${community}&projectId=&bizType=7`);
  goResourcePage('7', 'community', { title: '书', ...tenant });
  expect(opened()).toBe(`${ROUTER}${community}&projectId=8&bizType=school`);

  goSubscribedResourcePage('7', 'community', { title: '书', extra: { secret_key: 'k' }, ...tenant });
  expect(opened()).toBe(`${ROUTER}${community}&secretKey=k&bizType=7`);
  goSubscribedResourcePage('7', 'pk', tenant);
  expect(opened()).toBe(`${PLAYER}/pk_prepare?pk_id=7`);
  goSubscribedResourcePage('7', 'e_book', {});
  expect(toast).toHaveBeenCalledTimes(1);
});

test('a tap is reported by its origin, and never with a key', () => {
  goResourcePage('', 'pk', {}, 'secret', 'c', 'from_gallery');
  goResourcePage('7', 'pk', {}, '', '', 'from_banner');
  goSubscribedResourcePage('', 'community', { extra: { secret_key: 'secret' } });
  expect(trigger.mock.calls.map(([event]) => event)).toEqual([
    'CHANNEL_VIEWRECOMMENDRESOURCE_CLICKANDLOAD',
    'CHANNEL_RESOURCELIST_VIEWRESOURCE_CLICKANDLOAD',
  ]);
  expect(trigger.mock.calls[0]?.[1]).toMatchObject({ resourceId: `${PLAYER}/pk_prepare?pk_id=` });
  expect(JSON.stringify(trigger.mock.calls)).not.toContain('secret');
});

test('a prepared address goes through the busy gate as it stands', () => {
  const gate = jest.fn();
  goResourcePageNewCard('', 'from_card');
  goResourcePageNewCard('cmp://com.nosuppot', 'from_card', '7');
  expect(toast).toHaveBeenCalledWith({ message: '暂不支持播放该类型资源' });
  expect(trigger).not.toHaveBeenCalled();

  goResourcePageNewCard('cmp://a?b=%25', 'from_card', '', '课', gate, '', '频道');
  expect(gate).toHaveBeenCalledWith('cmp://a?b=%25');
  expect(goPage).not.toHaveBeenCalled();
  expect(trigger).toHaveBeenCalledWith('CHANNEL_RESOURCELIST_VIEWRESOURCE_CLICKANDLOAD', {
    op_time: expect.any(Number),
    resourceId: 'cmp://a?b=%25',
    name: '课',
    fromchannelName: '频道',
  });

  goResourcePageNewCard('cmp://a', 'from_banner', '7');
  expect(opened()).toBe('cmp://a');
  expect(trigger).toHaveBeenCalledTimes(1);
});
