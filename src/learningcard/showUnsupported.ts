import { hostToast } from '#/host/toast';
import { Lang } from './texts';

/** Tells the user that the tapped resource has no page. */
export const showUnsupported = () => hostToast(Lang.unSupportResource);
