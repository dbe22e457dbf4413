import type { Picture } from '../image/Image';
import type { CategoryPicture } from './types';

export const pictureOf = (picture?: CategoryPicture): Picture =>
  typeof picture === 'number' ? picture : { uri: picture };
