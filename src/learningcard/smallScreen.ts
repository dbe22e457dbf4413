import { Dimensions } from 'react-native';
import { isIOS } from '#/host/platform';

/** The smallest iPhones, where the small texts of some cards shrink. A turned phone keeps its sizes. */
export const SMALL_SCREEN = isIOS() && Dimensions.get('window').width <= 330;
