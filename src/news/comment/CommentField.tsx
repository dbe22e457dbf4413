import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { TextInput } from '#/common/views/widget/input/TextInput';
import * as FontSize from '#/skin/FontSize';
import { texts } from '../texts';
import { MAX_LENGTH } from './useCommentText';

/** From so many signs on the field tells how many there are. */
const MANY = 70;

export interface CommentFieldProps {
  text: string;
  onChangeText: (text: string) => void;
  onPress: () => void;
  /** Without it there is room for the field alone. */
  canSend?: boolean;
}

/** A field that grows with its lines, and what sends them. */
export function CommentField({ text, onChangeText, onPress, canSend = true }: CommentFieldProps) {
  return (
    <View style={styles.row}>
      <TextInput
        multiline
        maxLength={MAX_LENGTH}
        accessibilityLabel={texts.comment.write}
        placeholder={texts.comment.write}
        value={text}
        style={styles.field}
        onChangeText={onChangeText}
      />
      {canSend ? (
        <View style={styles.right}>
          {text.length >= MANY ? (
            <QZText numberOfLines={1} style={styles.count}>
              <QZText style={styles.many}>{text.length}</QZText>
              {`/${MAX_LENGTH}`}
            </QZText>
          ) : null}
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={texts.accessible.commentSend}
            hitSlop={10}
            style={styles.button}
            onPress={onPress}
          >
            <QZText numberOfLines={1} style={styles.send}>
              {texts.comment.send}
            </QZText>
          </TouchableOpacity>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  field: {
    flex: 1,
    minHeight: 34,
    maxHeight: 120,
    marginVertical: 7,
    marginStart: 10,
    paddingHorizontal: 6,
    paddingVertical: 6,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#e4e2e2',
    backgroundColor: StaticColor.COLOR7,
    fontSize: 13,
  },
  right: { alignItems: 'center', marginHorizontal: 10 },
  count: { marginBottom: 5, color: '#000000', fontSize: FontSize.CHARACTER6 },
  many: { color: '#fc6708' },
  button: { padding: 4, borderRadius: 5, backgroundColor: '#4a4a4a' },
  send: { color: StaticColor.COLOR7, fontSize: FontSize.CHARACTER13 },
});
