import { StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import { Color } from './Color';
import { QZNavigatorScreen } from './QZNavigatorScreen';
import type { NavigationOptionsFunction, ScreenProps } from './types';

type InnerScreen = typeof QZNavigatorScreen<ScreenProps>;

/** One route for any screen: it shows the class that stands in the navigation parameter `tov_screen`. */
export class ScreenWrapper extends QZNavigatorScreen<ScreenProps, { innerView: InnerScreen }> {
  static override screenName = 'tov_wrapper';

  static override qzNavigationOptions: NavigationOptionsFunction = ({ navigation }) => {
    const screen = navigation.state.params?.tov_screen;
    const options = isScreenClass(screen) ? screen.qzNavigationOptions : undefined;
    return (typeof options === 'function' ? options({ navigation }) : options) ?? {};
  };

  view: QZNavigatorScreen | null = null;

  constructor(props: ScreenProps) {
    super(props);
    const screen = this.navigation.state.params?.tov_screen;
    if (!screen) this.state = { innerView: ErrorScreen };
    else this.state = { innerView: isScreenClass(screen) ? screen : NULLScreen };
  }

  override render() {
    const InnerView = this.state.innerView;
    return (
      <InnerView
        {...this.props}
        ref={(view) => {
          this.view = view;
        }}
      />
    );
  }
}

function isScreenClass(value: unknown): value is InnerScreen {
  return typeof value === 'function' && value.prototype instanceof QZNavigatorScreen;
}

/** Tells whoever opened the route what is wrong with it. */
function noticeScreen(name: string, title: string, notice: string): InnerScreen {
  return class extends QZNavigatorScreen {
    static override screenName = name;
    static override qzNavigationOptions = { title };

    override screenDidAppear() {
      console.log(`${name} Appear`);
    }

    override screenDidDisappear() {
      console.log(`${name} DisAppear`);
    }

    override render() {
      return (
        <View style={styles.screen}>
          <QZText style={styles.notice}>{notice}</QZText>
        </View>
      );
    }
  };
}

const NULLScreen = noticeScreen(
  'NULLScreen',
  'NULL',
  '请检查一下，传入的tov_screen参数是不是继承了QZNavigatorScreen',
);
const ErrorScreen = noticeScreen('ErrorScreen', 'Error', '代码错误，请联系相关开发人员定位!');

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  notice: { color: Color.color1, textAlign: 'center' },
});
