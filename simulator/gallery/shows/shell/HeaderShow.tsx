import { StyleSheet, Text, View } from 'react-native';
import { QZNavigatorScreen } from '#/navigator/QZNavigatorScreen';
import type { Navigation, NavigationOptions } from '#/navigator/types';

/** A header with buttons and an overflow list; the screen tells what was pressed. */
export class HeaderShow extends QZNavigatorScreen {
  static override screenName = '页头';
  static override qzNavigationOptions = ({ navigation }: { navigation: Navigation }): NavigationOptions => {
    const press = (title: string) => ({ title, callback: () => navigation.setParams({ pressed: title }) });
    return {
      title: '页头与菜单',
      menus: [
        { ...press('完成'), showAsAction: 'always' },
        { ...press('分享'), showAsAction: 'ifRoom' },
        { ...press('举报'), showAsAction: 'never' },
        press('设置'),
      ],
    };
  };

  override render() {
    const pressed = this.props.navigation.state.params?.pressed;
    return (
      <View style={styles.screen}>
        <Text>{typeof pressed === 'string' ? `按了“${pressed}”` : '请按页头上的按钮'}</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
