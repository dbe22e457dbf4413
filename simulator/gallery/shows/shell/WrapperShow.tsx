import { StyleSheet, View } from 'react-native';
import { Button } from '#/common/views/widget/button/Button';
import { QZNavigatorScreen } from '#/navigator/QZNavigatorScreen';
import { ScreenWrapper } from '#/navigator/ScreenWrapper';
import { HeaderShow } from './HeaderShow';

const WRAPPED: readonly [string, unknown][] = [
  ['打开一个页面', HeaderShow],
  ['传入的不是页面', '页头'],
  ['什么也不传', undefined],
];

/** Opens screens through the one route that takes any of them. */
export class WrapperShow extends QZNavigatorScreen {
  static override screenName = '通用路由';
  static override qzNavigationOptions = { title: '通用路由' };

  override render() {
    return (
      <View style={styles.page}>
        {WRAPPED.map(([text, tov_screen]) => (
          <Button
            key={text}
            text={text}
            onPress={() => this.navigation.push(ScreenWrapper.screenName, { tov_screen })}
          />
        ))}
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { padding: 20, gap: 12 } });
