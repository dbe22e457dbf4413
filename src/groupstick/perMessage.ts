import memoize from 'lodash/memoize';
import type { IMGSMessage } from './messages';

/** Works something out once for each message, however often its row is drawn. It lasts as long as the message. */
export const perMessage = <Found>(find: (message: IMGSMessage) => Found) =>
  Object.assign(memoize(find), { cache: new WeakMap<IMGSMessage, Found>() });
