import { pagesOf, type SampleComponent } from '../SampleComponent';

const ID = 'com.qz.tov.component.app-market-biz';

export const appmarket: SampleComponent = {
  id: ID,
  name: '应用市场',
  picture: 'appmarket',
  pages: pagesOf(ID, { 应用排行: 'rank' }),
  services: [
    'app_market_host',
    'host',
    'open_platform_host',
    'appraise_gateway_host',
    'collection',
    'recommend',
    'pic_ref_path',
  ],
};
