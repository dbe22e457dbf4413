import { StyleSheet } from 'react-native';
import { DefaultTabBar } from '#/tabview/DefaultTabBar';
import { TabView, type TabViewProps } from '#/tabview/TabView';

/** The main parts of a screen, with the bar that leads to them below. */
export function TabNavigator(props: Pick<TabViewProps, 'children' | 'initialPage' | 'onChangeTab'>) {
  return (
    <TabView
      {...props}
      style={styles.barBelow}
      renderTabBar={() => <DefaultTabBar underlineStyle={styles.lineAbove} />}
    />
  );
}

const styles = StyleSheet.create({
  barBelow: { flexDirection: 'column-reverse' },
  lineAbove: { top: 0, bottom: 'auto' },
});
