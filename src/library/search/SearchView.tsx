import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import { texts } from '#/common/texts';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Image } from '#/common/views/widget/image/Image';
import searchIcon from '../res/search.png';

export interface SearchViewProps {
  /** Of the band; the box in it keeps its look. */
  style?: StyleProp<ViewStyle>;
  icon?: number;
  title?: string;
  onPress?: (event: GestureResponderEvent) => void;
}

/** Looks like a search field, and leads to the page that has one. */
export function SearchView({ style, icon = searchIcon, title = texts.search, onPress }: SearchViewProps) {
  return (
    <TouchableOpacity accessibilityRole="search" style={[styles.band, style]} onPress={onPress}>
      <View style={styles.box}>
        <Image source={icon} style={styles.icon} />
        <QZText style={styles.title}>{title}</QZText>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  band: {
    paddingHorizontal: 10,
    paddingVertical: 7,
    backgroundColor: StaticColor.COLOR11,
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: StaticColor.COLOR9,
  },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 30,
    backgroundColor: StaticColor.COLOR7,
    borderWidth: 0.5,
    borderColor: StaticColor.COLOR5,
    borderRadius: 4,
  },
  icon: { width: 14, height: 14, marginEnd: 3 },
  title: { color: StaticColor.COLOR5, fontSize: FontSize.CHARACTER6 },
});
