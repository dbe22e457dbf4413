import { StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import { Color } from './Color';
import { QZNavigatorScreen } from './QZNavigatorScreen';

/** Stands in for a route that the bundle cannot serve. */
export class NotFound extends QZNavigatorScreen {
  static override screenName = 'NotFoundPage';
  static override qzNavigationOptions = { title: 'Error' };

  override render() {
    return (
      <View style={styles.screen}>
        <QZText style={styles.text}>404 NOT FOUND</QZText>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#F5FCFF' },
  text: { margin: 10, color: Color.color1, fontSize: 40, textAlign: 'center' },
});
