export const BIZ_NAME = 'com.qz.tov.component.app-market-biz';
