import { StatusBar as ToolkitStatusBar } from 'react-native';
import { isIOS } from '#/host/platform';
import { UIConfig } from '#/skin/UIConfig';

/** The toolkit knows the height of the status bar on Android only. */
export const StatusBar = {
  currentHeight: isIOS() ? UIConfig.STATUSBAR_HEIGHT : (ToolkitStatusBar.currentHeight ?? 0),
};
