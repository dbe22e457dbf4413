import { useImperativeHandle, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useKeyboard } from '../useKeyboard';
import { CommentField } from './CommentField';
import { useCommentText, type CommentInputHandle } from './useCommentText';

export interface CommentInputProps {
  ref?: Ref<CommentInputHandle>;
  /** Without the right to comment there is no input, but none goes that holds a text. */
  isAllowed: boolean;
  /** Gets the text as it was written. */
  onSend: (text: string) => Promise<void>;
}

/** Writes a comment, along the lower edge of the page. */
export function CommentInput({ ref, isAllowed, onSend }: CommentInputProps) {
  const { text, hanleChangeText, press } = useCommentText({ onSend });
  const { room } = useKeyboard();
  const isShown = isAllowed || text !== '';
  useImperativeHandle(ref, () => ({ hanleChangeText: (...change) => isShown && hanleChangeText(...change) }));
  if (!isShown) return null;
  return (
    <View style={styles.input}>
      <View style={styles.band}>
        <CommentField text={text} onChangeText={hanleChangeText} onPress={press} />
      </View>
      <View style={{ height: room }} />
    </View>
  );
}

const styles = StyleSheet.create({
  input: { backgroundColor: '#f2f2f2' },
  band: { flexDirection: 'row', backgroundColor: '#f4f4f4' },
});
