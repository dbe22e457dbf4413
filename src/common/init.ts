import type { ComponentType } from 'react';
import {
  Animated,
  AppRegistry,
  Dimensions,
  FlatList,
  findNodeHandle,
  Image,
  Keyboard,
  Modal,
  Pressable,
  RefreshControl,
  ScrollView,
  Text,
  TouchableOpacity,
} from 'react-native';

/** Registers a bundle's root under the name by which the host starts it. */
export function init(appComponentGenerator: () => ComponentType): void {
  AppRegistry.registerComponent('QzReactProject', () => {
    if (!globalThis.qzHost) throw new Error('The host puts its object on the global scope first, as qzHost');
    return appComponentGenerator();
  });
  // The host has loaded the bundle ahead of any page: what they need gets ready meanwhile.
  if (!globalThis.qzHost) runToolkit();
}

/** The toolkit runs the modules of each part when that is first named. These are on nearly every page. */
const runToolkit = () => [
  Animated.View,
  Dimensions,
  FlatList,
  Image,
  Keyboard,
  Modal,
  Pressable,
  RefreshControl,
  ScrollView,
  Text,
  TouchableOpacity,
  // Has the renderer run, too.
  findNodeHandle(null),
];
