import { getServiceConfig } from '#/host/kitestack';
import { COMPONENT_ID } from '../constants/COMPONENT_ID';

/* The addresses of the services that only some pages need. The host is asked for them each time. */

const serviceAddress = (key: string) => async () => (await getServiceConfig(COMPONENT_ID, key))[key];

export const getRecommendServiceConfig = serviceAddress('erecommend_host');
export const getPreviewServiceConfig = serviceAddress('preview_host');
export const getResmallServiceConfig = serviceAddress('resmall_host');

/** For other packages. */
export const getContentServiceConfig = serviceAddress('content_host');
