import { Image } from 'react-native';
import folder from './res/folder.png';
import person from './res/person.png';
import settings from './res/settings.png';
import star from './res/star.png';

const PICTURES = new Map([
  ['folder', folder],
  ['person', person],
  ['settings', settings],
  ['star', star],
]);

export interface IconProps {
  /** The icon's name; an unknown one leaves its place empty. */
  source: string;
  color: string;
  size: number;
}

export function Icon({ source, color, size }: IconProps) {
  return <Image source={PICTURES.get(source)} tintColor={color} style={{ width: size, height: size }} />;
}
