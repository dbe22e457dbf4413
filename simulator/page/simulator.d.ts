import type { Host } from '../../src/host/contract';
import type { Phone } from '../phone/Phone';

declare global {
  var simulator: {
    phone: Phone;
    /** What a frame shows until its page does. */
    notice: string;
    hostOf(pageId: string, inside: string): Host | undefined;
  };
}
