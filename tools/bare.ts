import { createElement } from 'react';
import { AppRegistry, Text } from 'react-native';

/* The smallest bundle that shows something: what the toolkit itself weighs and takes. */
AppRegistry.registerComponent('QzReactProject', () => () => createElement(Text, null, '你好'));
