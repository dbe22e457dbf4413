import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { texts } from '#/common/texts';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Image } from '#/common/views/widget/image/Image';
import { TextInput, type TextInputProps } from '#/common/views/widget/input/TextInput';
import { LabelIcon, type LabelIconSource } from '../item/LabelIcon';
import deleteIcon from '../res/delete.png';

const DELETE_WIDTH = 36;

export interface ItemInputProps {
  /** For the field. It keeps its own text: a later `defaultValue` changes nothing. */
  inputProps?: Omit<TextInputProps, 'onFocus' | 'onBlur'> & { onFocus?: () => void; onBlur?: () => void };
  label?: string;
  /** Shown before a label only. */
  labelIcon?: LabelIconSource;
  /**
   * "clear": the field empties itself when editing begins. "delete": the field is read-only and has a button.
   */
  rightType?: 'none' | 'clear' | 'delete';
  onRightPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** One line of a form: a label and its text field. */
export function ItemInput({
  inputProps = {},
  label,
  labelIcon,
  rightType = 'clear',
  onRightPress,
  style,
}: ItemInputProps) {
  const deletes = rightType === 'delete';
  return (
    <View style={[styles.row, style]}>
      {label ? (
        <View style={styles.left}>
          {labelIcon ? <LabelIcon icon={labelIcon} /> : null}
          <QZText numberOfLines={1} style={styles.label}>
            {label}
          </QZText>
        </View>
      ) : null}
      <View style={styles.input}>
        <TextInput
          accessibilityLabel={label}
          {...inputProps}
          style={[styles.field, inputProps.style, deletes ? styles.besideDelete : null]}
          clearTextOnFocus={rightType === 'clear'}
          editable={deletes ? false : inputProps.editable}
          numberOfLines={1}
          onFocus={() => inputProps.onFocus?.()}
          onBlur={() => inputProps.onBlur?.()}
        />
        {deletes ? (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={texts.delete}
            style={styles.delete}
            onPress={() => onRightPress?.()}
          >
            <Image source={deleteIcon} style={styles.deleteIcon} />
          </TouchableOpacity>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingStart: 10,
    backgroundColor: StaticColor.COLOR7,
  },
  left: { flexDirection: 'row', alignItems: 'center', width: 122, paddingEnd: 10 },
  label: { flexShrink: 1, color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER13 },
  input: { flex: 1, flexDirection: 'row', alignSelf: 'stretch' },
  field: { flex: 1, color: StaticColor.COLOR1, fontSize: FontSize.CHARACTER13 },
  besideDelete: { paddingEnd: DELETE_WIDTH },
  delete: {
    position: 'absolute',
    end: 0,
    width: DELETE_WIDTH,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  deleteIcon: { width: 16, height: 16 },
});
