import pickBy from 'lodash/pickBy';
import { DebugLog } from '#/common/utils/DebugLog';
import { format } from '#/common/utils/textTable';
import { asText } from '#/host/json';
import { getComponentConfig } from '#/host/kitestack';
import { getCurrentUser } from '#/host/user';
import { CmpConfigKey } from '../constants/CmpConfigKey';
import { COMPONENT_ID } from '../constants/COMPONENT_ID';
import { PageName } from '../constants/PageName';
import { pageAddressOf } from '../pageAddress';

const BIZ_TYPE = 'tov-biz-type';

/** The address by which the app opens a news. */
export function getNewsDetailComURL(newsId: string, bizType?: string): string {
  return pageAddressOf(PageName.NEWS_DETAIL, { newsid: newsId, ...(bizType && { [BIZ_TYPE]: bizType }) });
}

/** The address by which a browser opens a news; empty where there is none. */
export async function getNewsDetailWebURL(newsId: string, bizType?: string): Promise<string> {
  try {
    const { org_name: orgname } = await getCurrentUser();
    const template = asText((await getComponentConfig(COMPONENT_ID))?.[CmpConfigKey.NEWS_DETAIL]);
    if (!template) return '';
    // The place of what is not known stays.
    const address = format(template, pickBy({ orgname, id: newsId }));
    return bizType ? `${address}${address.includes('?') ? '&' : '?'}${BIZ_TYPE}=${bizType}` : address;
  } catch (error) {
    DebugLog.log('getNewsDetailWebURL error %o', error);
    return '';
  }
}
