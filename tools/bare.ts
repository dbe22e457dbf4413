import { createElement } from 'react';
import { AppRegistry, Image, Text, View, type ImageStyle, type TextStyle } from 'react-native';

/** What stands somewhere on a page: a text, a picture or a box. */
export interface Part {
  text?: string;
  picture?: string;
  style?: TextStyle & ImageStyle;
}

/* The smallest bundle that shows something: what the toolkit itself weighs and takes. It can draw any page's parts. */
AppRegistry.registerComponent(
  'QzReactProject',
  () =>
    ({ parts = [{ text: '你好' }] }: { parts?: Part[] }) => {
      return parts.map(({ text, picture, style }, key) => {
        if (text) return createElement(Text, { key, style }, text);
        return picture
          ? createElement(Image, { key, style, source: { uri: picture } })
          : createElement(View, { key, style });
      });
    },
);
