import type { ComponentType } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { dismissKeyboard } from '#/common/utils/dismissKeyboard';

/** A page on which a press beside its fields puts the keyboard away. */
export function dismissKeyboardHOC<Props extends object>(Page: ComponentType<Props>) {
  return function KeyboardDismisser(props: Props) {
    return (
      <Pressable accessible={false} style={styles.page} onPress={dismissKeyboard}>
        <Page {...props} />
      </Pressable>
    );
  };
}

const styles = StyleSheet.create({ page: { flex: 1 } });
