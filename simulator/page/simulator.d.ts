import type { Host } from '../../src/host/contract';
import type { Phone } from '../phone/Phone';

declare global {
  var simulator: { phone: Phone; hostOf(pageId: string, inside: string): Host | undefined };
}
