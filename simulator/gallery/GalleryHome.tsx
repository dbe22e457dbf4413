import { ScrollView, StyleSheet, Text, TouchableOpacity } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { asText } from '#/host/json';
import { hostTexts } from '#/host/lang';
import { QZNavigatorScreen } from '#/navigator/QZNavigatorScreen';
import { SHOWS } from './shows';

/** The host's names for the gallery and its screens. */
const nameOf = (name: string) => asText(hostTexts('gallery')[name]) ?? name;

/** Shared widgets that can be seen and tapped here, whether a component places them or not. */
export class GalleryHome extends QZNavigatorScreen {
  static override screenName = 'gallery';
  static override qzNavigationOptions = () => ({ title: nameOf('控件库') });

  override render() {
    return (
      <ScrollView>
        {SHOWS.map(({ screenName }) => (
          <TouchableOpacity
            key={screenName}
            accessibilityRole="button"
            style={styles.row}
            onPress={() => this.navigation.push(screenName)}
          >
            <Text style={styles.name}>{nameOf(screenName)}</Text>
          </TouchableOpacity>
        ))}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  row: { padding: 14, borderBottomWidth: 1, borderBottomColor: StaticColor.COLOR9 },
  name: { color: StaticColor.COLOR1, fontSize: 16 },
});
