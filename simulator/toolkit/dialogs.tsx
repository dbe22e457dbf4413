import { Modal, StyleSheet, Text, TouchableOpacity, View, render, type AlertButton } from 'react-native-web';

/* The toolkit's dialogs, which the browser has no form of. */

interface Question {
  title?: string;
  message?: string;
  buttons: readonly AlertButton[];
  /** Given where the back key may close the dialog. */
  onDismiss?: () => void;
}

function ask({ title, message, buttons, onDismiss }: Question) {
  const host = document.body.appendChild(document.createElement('div'));
  const close = (then?: () => void) => {
    root.unmount();
    host.remove();
    then?.();
  };
  const root = render(
    <Modal transparent animationType="none" onRequestClose={() => onDismiss && close(onDismiss)}>
      <View style={styles.veil}>
        <View role="alertdialog" style={styles.box}>
          {title ? <Text style={styles.title}>{title}</Text> : null}
          {message ? <Text style={styles.message}>{message}</Text> : null}
          {buttons.map((button, index) => (
            <TouchableOpacity
              key={index}
              accessibilityRole="button"
              style={styles.button}
              onPress={() => close(button.onPress)}
            >
              <Text style={styles.label}>{button.text}</Text>
            </TouchableOpacity>
          ))}
        </View>
      </View>
    </Modal>,
    host,
  );
}

export const Alert = {
  alert(
    title?: string,
    message?: string,
    buttons: readonly AlertButton[] = [{ text: 'OK' }],
    options: { cancelable?: boolean; onDismiss?: () => void } = {},
  ) {
    const { cancelable, onDismiss = () => {} } = options;
    ask({ title, message, buttons, onDismiss: cancelable ? onDismiss : undefined });
  },
};

interface SheetOptions {
  options: string[];
  title?: string;
  message?: string;
  cancelButtonIndex?: number;
}

export const ActionSheetIOS = {
  showActionSheetWithOptions(sheet: SheetOptions, onChoice: (index: number) => void) {
    ask({
      title: sheet.title,
      message: sheet.message,
      buttons: sheet.options.map((text, index) => ({ text, onPress: () => onChoice(index) })),
      onDismiss: () => onChoice(sheet.cancelButtonIndex ?? -1),
    });
  },
};

const styles = StyleSheet.create({
  veil: { flex: 1, justifyContent: 'center', padding: 40, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  box: { padding: 16, backgroundColor: '#ffffff', borderRadius: 12 },
  title: { fontSize: 17, fontWeight: 'bold', textAlign: 'center' },
  message: { marginTop: 8, fontSize: 14, textAlign: 'center' },
  button: { paddingVertical: 12, alignItems: 'center' },
  label: { color: '#0a7aff', fontSize: 16 },
});
