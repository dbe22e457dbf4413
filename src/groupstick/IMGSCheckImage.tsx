import { createContext, useContext } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useUser } from '#/common/utils/useUser';
import { Image } from '#/common/views/widget/image/Image';
import checkedIcon from '#/common/views/widget/res/ic_checkbox_pressed.png';
import uncheckedIcon from '#/common/views/widget/res/ic_checkbox_normal.png';
import { texts } from './texts';

/** The ids of the chosen messages. The check marks alone look at them, so no row is drawn anew for a choice. */
export const Selection = createContext<readonly string[]>([]);

interface IMGSCheckImageProps {
  id: string;
  /** Who wrote the message, where that was a person. */
  senderId?: string;
  onPress: () => void;
}

export function IMGSCheckImage({ id, senderId, onPress }: IMGSCheckImageProps) {
  const isChecked = useContext(Selection).includes(id);
  const { name } = useUser(senderId);
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={[texts.message.delete, name].filter(Boolean).join(' ')}
      accessibilityState={{ checked: isChecked }}
      style={styles.area}
      onPress={onPress}
    >
      <Image source={isChecked ? checkedIcon : uncheckedIcon} style={styles.mark} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: { width: 32, alignItems: 'center', justifyContent: 'center' },
  mark: { width: 22, height: 22 },
});
