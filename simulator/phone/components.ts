import { appmarket } from './components/appmarket';
import { channel } from './components/channel';
import { gallery } from './components/gallery';
import { groupstick } from './components/groupstick';
import { news } from './components/news';
import { rank } from './components/rank';
import { socialshop } from './components/socialshop';
import { subscription } from './components/subscription';
import type { SampleComponent } from './SampleComponent';

/** The components that the phone's home screen offers, in its order. */
export const COMPONENTS: readonly SampleComponent[] = [
  channel,
  subscription,
  rank,
  news,
  appmarket,
  groupstick,
  socialshop,
  gallery,
];

export function componentById(id: string): SampleComponent | undefined {
  return COMPONENTS.find((component) => component.id === id);
}

/** The folder of a component's sources, where its bundle begins. */
export function sourcesOf(id: string): string {
  return id === gallery.id ? 'simulator/gallery' : `src/components/${id}`;
}
