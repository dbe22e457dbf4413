import { ActivityIndicator, StyleSheet, View } from 'react-native';
import emptyPicture from '#/common/res/ele_empty_icon.png';
import failPicture from '#/common/res/icon_404.png';
import { useRetry } from '#/common/utils/useRetry';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { StaticContainer } from '#/common/views/widget/StaticContainer';
import { StatePanel } from './StatePanel';

/*
 * What stands in the place of a page's content in the components that have texts of their own for it. Each is
 * drawn once, when it first shows.
 */

export function LoadingPanel({ text }: { text: string }) {
  return (
    <StaticContainer>
      <View style={styles.loading}>
        <ActivityIndicator color={StaticColor.COLOR14} />
        <QZText style={styles.loadingText}>{text}</QZText>
      </View>
    </StaticContainer>
  );
}

interface PanelTexts {
  title: string;
  message?: string;
}

export function EmptyPanel({ picture = emptyPicture, ...texts }: PanelTexts & { picture?: number }) {
  return (
    <StaticContainer>
      <StatePanel {...texts} look={EMPTY_LOOK} picture={picture} />
    </StaticContainer>
  );
}

interface FailPanelProps extends PanelTexts {
  buttonText: string;
  onRetry?: () => void;
  /** In its place when the session is renewed: nobody has pressed then, and another page may be on top. */
  onRenewal?: () => void;
}

export function FailPanel({ onRetry, onRenewal = onRetry, ...texts }: FailPanelProps) {
  useRetry(onRenewal);
  return (
    <StaticContainer>
      <StatePanel {...texts} look={FAIL_LOOK} picture={failPicture} onPress={() => onRetry?.()} />
    </StaticContainer>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  loadingText: { marginTop: 10 },
  emptyPicture: { width: 128, height: 128 },
  failPicture: { width: 134, height: 130 },
  title: { marginTop: 10, marginHorizontal: 20, fontSize: FontSize.CHARACTER5 },
  message: { marginTop: 10, marginHorizontal: 20, color: '#838383', fontSize: FontSize.CHARACTER6 },
  button: {
    alignSelf: 'stretch',
    height: 42,
    marginTop: 40,
    marginHorizontal: 100,
    borderRadius: 4,
    backgroundColor: '#37aeff',
  },
  buttonText: { color: StaticColor.COLOR7, fontSize: FontSize.CHARACTER13 },
});

const EMPTY_LOOK = { picture: styles.emptyPicture, title: styles.title, message: styles.message };
const FAIL_LOOK = {
  ...EMPTY_LOOK,
  picture: styles.failPicture,
  button: styles.button,
  buttonText: styles.buttonText,
};
