import { Pressable, StyleSheet, View } from 'react-native';
import { texts } from '#/common/texts';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Image } from '#/common/views/widget/image/Image';
import chatIcon from './res/ic_chat_list.png';
import { Entry, Line, Title, type RowProps } from './rowParts';

export interface ItemOnlyTextProps extends RowProps<ItemOnlyTextProps> {
  title?: string;
  showIcon?: boolean;
  /** Gets the row's whole properties, as `onItemClick` does. */
  onIconPress?: (row: ItemOnlyTextProps) => void;
}

/** One line of text and, when asked for, an icon that answers to its own presses. */
export function ItemOnlyText(props: ItemOnlyTextProps) {
  const { title, showIcon } = props;
  return (
    <Entry row={props}>
      <View style={styles.body}>
        <View style={styles.titleLine}>
          <Title>{title}</Title>
          {showIcon ? (
            // Takes its presses even when nobody listens: they are none of the row's.
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={texts.chat}
              style={styles.icon}
              onPress={() => props.onIconPress?.(props)}
            >
              <Image source={chatIcon} style={styles.picture} />
            </Pressable>
          ) : null}
        </View>
        <Line />
      </View>
    </Entry>
  );
}

const styles = StyleSheet.create({
  body: { height: 44, marginStart: 10, backgroundColor: StaticColor.COLOR7 },
  titleLine: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginEnd: 10,
  },
  icon: { marginStart: 10 },
  picture: { width: 30, height: 30 },
});
