import { AppRegistry, View } from 'react-native';

/* The smallest bundle there can be: what the toolkit itself weighs. */
AppRegistry.registerComponent('QzReactProject', () => View);
