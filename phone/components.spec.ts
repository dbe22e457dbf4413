import { expect, test } from '@playwright/test';
import { COMPONENTS } from '../simulator/phone/components';
import { findMute } from './findMute';
import { inspect, WINDOWS } from './inspect';
import { openPage } from './startPage';

const PRESSABLE = 'who listens hears what can be pressed, and what it is';
async function muteOn(address: string, ...presses: string[]) {
  const pages = await Promise.all(['android-393', 'ios-390'].map((on) => openPage({ on, address }, presses)));
  return pages.flatMap(({ views }) => findMute(views));
}

for (const { name, pages } of COMPONENTS) {
  for (const { label, address } of pages) {
    test(`${name}, ${label}: opens without a complaint, and all texts can be read`, async () => {
      // English words are longer.
      const windows = [...WINDOWS, 'ios-320+en'];
      const found = await Promise.all(windows.map((on) => inspect({ on, address })));
      expect(found.flat()).toEqual([]);
    });

    test(`${name}, ${label}: ${PRESSABLE}`, async () => {
      expect(await muteOn(address)).toEqual([]);
    });
  }
}

// Menus, filters, drawers, sheets and further screens, one of each kind.
for (const [page, ...presses] of [
  ['tov.component.ele-channel/channel?channel_id=course', '综合排序'],
  ['tov.component.ele-channel/channel?channel_id=course', '标签筛选'],
  ['tov.component.ele-channel/channel?channel_id=course&uiType=vodUi', '标签筛选', '管理'],
  ['tov.component.ele-channel/channel?channel_id=columns&isXUi=true', '领域', '领域'],
  ['tov.component.ele-channel/channelIndex?title=学习&menu=帮助|help', '更多'],
  ['tov.component.ele-subscription/index', '取消订阅'],
  ['tov.component.ele-rank/index', '积分周榜筛选'],
  ['tov.component.rnnews/newsHomePage', '集团', '分类'],
  ['tov.component.rnnews/newsHomePage', '集团', '订阅', '栏目管理', '编辑'],
  ['tov.component.rnnews/newsDetail?newsid=7001-36', '查看评论', '举报这条评论'],
  ['tov.component.rnnews/honor', '删除荣誉'],
  ['tov.component.app-market-biz/rank', '通讯录'],
  ['social.socialshop/index', '菜单'],
] as const) {
  test(`${page}, ${presses.join(', ')}: ${PRESSABLE}`, async () => {
    expect(await muteOn(`cmp://com.qz.${page}`, ...presses)).toEqual([]);
  });
}
