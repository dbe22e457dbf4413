import type { Analytics } from './contract';
import { reasonOf } from './hostAnswer';

/** Reports a usage event. What goes wrong with it never reaches the caller. */
export const sendAnalytics: Analytics['trigger'] = (event, params) => {
  try {
    globalThis.qzHost.Analytics?.trigger(event, params);
  } catch (error) {
    console.warn(`The usage event ${event} was not sent:`, reasonOf(error));
  }
};
