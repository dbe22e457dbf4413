import { useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialog, type DialogHandle } from '#/common/views/widget/dialog/Dialog';
import { DialogButtons } from '#/common/views/widget/dialog/DialogButtons';
import { Picker } from '../Picker';

interface Choices {
  /** The lists side by side; a list may depend on what is chosen in those before it. */
  columns: (chosen: readonly number[]) => readonly (readonly string[])[];
  /** What is chosen at first, a place for each list. */
  start?: readonly number[];
  onConfirm: (chosen: readonly number[]) => void;
}

export interface PickerDialogProps extends Choices {
  ref?: Ref<DialogHandle>;
  title?: string;
}

/** One or more lists to choose from, with a confirmation. */
export function PickerDialog({ ref, title, ...choices }: PickerDialogProps) {
  return (
    <Dialog ref={ref} atBottom title={title}>
      {(dismiss) => <Pickers {...choices} dismiss={dismiss} />}
    </Dialog>
  );
}

function Pickers({
  columns,
  start = [],
  onConfirm,
  dismiss,
}: Choices & { dismiss: (then?: () => void) => void }) {
  const [wanted, setWanted] = useState(start);
  const lists = columns(wanted);
  // A list may have become shorter than the place chosen in it: February has no 31st.
  const chosen = lists.map((list, column) => Math.min(wanted[column] ?? 0, list.length - 1));
  return (
    <>
      <View style={styles.columns}>
        {lists.map((list, column) => (
          <View key={column} style={styles.column}>
            <Picker
              options={list}
              selected={chosen[column] ?? 0}
              onSelect={(index) => setWanted(chosen.map((place, at) => (at === column ? index : place)))}
            />
          </View>
        ))}
      </View>
      <DialogButtons onNegative={() => dismiss()} onPositive={() => dismiss(() => onConfirm(chosen))} />
    </>
  );
}

const styles = StyleSheet.create({ columns: { flexDirection: 'row' }, column: { flex: 1 } });
