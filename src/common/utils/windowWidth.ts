import { Dimensions } from 'react-native';

/** How wide the window is, as precisely as layouts tell it: for another width, all in it would be drawn again. */
export const windowWidth = () => Math.fround(Dimensions.get('window').width);
