import { StyleSheet } from 'react-native';
import { SimpleButton } from '#/common/views/widget/button/SimpleButton';
import { LangComponent } from '../texts';

export interface InstallButtonProps {
  isInstalled: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** Opens the app of a page, or has it installed. */
export function InstallButton({ isInstalled, ...props }: InstallButtonProps) {
  return (
    <SimpleButton
      {...props}
      styleType={SimpleButton.STYLE_BLUE_WHITE}
      style={styles.button}
      textStyle={styles.text}
      text={isInstalled ? LangComponent.button_open : LangComponent.button_download}
    />
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, minHeight: 42, borderRadius: 3 },
  text: { fontSize: 16 },
});
