import { encodeAddress } from '#/common/utils/encode';
import type { Id } from '#/common/utils/isSameId';
import { Toast } from '#/common/views/widget/Toast';
import { sendAnalytics } from '#/host/analytics';
import { goResourcePage } from '#/learningcard/goResourcePage';
import { goResourcePageNewCard } from '#/learningcard/goResourcePageNewCard';
import * as Constants from '../constants/Constants';
import { COMPONENT_ID } from '../constants/COMPONENT_ID';
import { fastCick } from '../fastCick';
import { openPage } from '../openPage';
import type { SectionDataItem } from '../records';
import { LangComponent } from '../texts';
import { goLibraryPage, onlySwitchChannel, switchChannel, type JumpingPage } from './pageJumps';
import { openSignedLink } from './signedLink';

export interface TappedPage extends JumpingPage {
  /** Opens an address through the page's busy gate. */
  doElLimitFun: (address: string) => void;
}

const EVENTS: Readonly<Record<number, string>> = {
  [Constants.SECTION_TYPE_BANNER]: 'CHANNEL_APP001002001',
  [Constants.SECTION_TYPE_BANNER_NEW]: 'CHANNEL_APP001002001_NEW',
  [Constants.SECTION_TYPE_NAVI_ICON]: 'CHANNEL_APP001004001',
  [Constants.SECTION_TYPE_NAVI_ICON_NEW]: 'CHANNEL_APP001004001_NEW',
};

const BANNERS: readonly unknown[] = [Constants.SECTION_TYPE_BANNER, Constants.SECTION_TYPE_BANNER_NEW];

/** Opens what a banner or an icon points to. The plate name is the title above the icons. */
export function onSectionDataClick(
  page: TappedPage,
  item: SectionDataItem,
  sectionType?: number,
  plateName?: string,
): void {
  if (fastCick()) return;
  const resourcesId = open(page, item, sectionType, plateName);
  const event = EVENTS[sectionType ?? 0];
  if (resourcesId === undefined || !event) return;
  const { title: channelTitle } = page.channelItem;
  sendAnalytics(event, {
    op_time: Date.now(),
    resourcesId,
    type: sectionType,
    ...(item.title && { name: item.title }),
    ...(plateName && { fromPlateName: plateName }),
    ...(channelTitle && { fromchannelName: channelTitle }),
  });
}

/** Gives what the tap counts for; undefined where it does not count. */
function open(
  page: TappedPage,
  item: SectionDataItem,
  sectionType?: number,
  plateName?: string,
): Id | undefined {
  const { channel_id, library_id = '', catalog_id, resource_id = '', catMobileUrl } = item;
  switch (item.data_type) {
    case Constants.DATA_TYPE_TAG: {
      if (channel_id) {
        switchChannel(page, item);
        return channel_id;
      }
      const isWhole = !catalog_id && BANNERS.includes(sectionType);
      goLibraryPage(page, isWhole ? { ...item, title: LangComponent.all } : item);
      return library_id;
    }
    case Constants.DATA_TYPE_RES: {
      const { secretKey, communityId, doElLimitFun, channelItem } = page;
      const id = String(resource_id);
      if (catMobileUrl) {
        goResourcePageNewCard(
          catMobileUrl,
          Constants.FROM_BANNER,
          id,
          item.title,
          doElLimitFun,
          plateName,
          channelItem.title,
        );
      } else {
        goResourcePage(id, item.resource_type, item, secretKey, communityId, Constants.FROM_BANNER);
      }
      return resource_id;
    }
    case Constants.DATA_TYPE_RULE:
      return openLink(page, item.mobile_url);
    default:
      return '';
  }
}

function openLink(page: TappedPage, link: string | undefined): string | undefined {
  if (!link || switchTab(page, link)) return undefined;
  if (link === 'cmp://null') {
    Toast.show(LangComponent.developing, Toast.SHORT);
    return '';
  }
  if (!openSignedLink(link)) openPage(link.includes('encode=yes') ? link : encodeAddress(link));
  return link;
}

/** A link to a channel may ask for its tab, where it has one. */
function switchTab(page: TappedPage, link: string): boolean {
  const isToChannel = ['resources', 'channel'].some((name) =>
    link.includes(`react://${COMPONENT_ID}/${name}`),
  );
  if (!isToChannel || !link.includes('isSwitchTab=true')) return false;
  const { channel_id, tag_id } = parseQueryString(link);
  return onlySwitchChannel(page, { channel_id, tag_id });
}

/** The values stay as they stand. */
function parseQueryString(url: string): Readonly<Record<string, string | undefined>> {
  const [, query = ''] = url.split('?');
  const pairs = query.split('&').map((pair) => pair.split('='));
  return Object.fromEntries(pairs.map(([name = '', value]) => [name, value]));
}
