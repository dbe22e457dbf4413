import { ActivityIndicator, StyleSheet, View } from 'react-native';
import emptyPicture from '#/common/res/ele_empty_icon.png';
import failPicture from '#/common/res/icon_404.png';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { StatePanel } from '#/common/views/widget/state/StatePanel';
import { StaticContainer } from '#/common/views/widget/StaticContainer';
import { LangComponent } from '../texts';

/* What stands in the place of a page's content. Each is drawn once, when it first shows. */

export function LoadingComponent() {
  return (
    <StaticContainer>
      <View style={styles.loading}>
        <ActivityIndicator color={StaticColor.COLOR14} />
        <QZText style={styles.loadingText}>{LangComponent.loading}</QZText>
      </View>
    </StaticContainer>
  );
}

export function EmptyComponent() {
  return (
    <StaticContainer>
      <StatePanel
        look={EMPTY_LOOK}
        picture={emptyPicture}
        title={LangComponent.noData}
        message={LangComponent.noDataTip}
      />
    </StaticContainer>
  );
}

export function LoadFailComponent({ retryRequest }: { retryRequest?: () => void }) {
  return (
    <StaticContainer>
      <StatePanel
        look={FAIL_LOOK}
        picture={failPicture}
        title={LangComponent.networkError}
        message={LangComponent.uploadLog}
        buttonText={LangComponent.retry}
        onPress={() => retryRequest?.()}
      />
    </StaticContainer>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  loadingText: { marginTop: 10 },
  emptyPicture: { width: 128, height: 128 },
  failPicture: { width: 134, height: 130 },
  title: { marginTop: 10, fontSize: 14 },
  message: { marginTop: 10, color: '#838383', fontSize: 12 },
  button: {
    alignSelf: 'stretch',
    height: 42,
    marginTop: 40,
    marginHorizontal: 100,
    borderRadius: 4,
    backgroundColor: '#37aeff',
  },
  buttonText: { color: StaticColor.COLOR7, fontSize: 16 },
});

const EMPTY_LOOK = { picture: styles.emptyPicture, title: styles.title, message: styles.message };
const FAIL_LOOK = {
  ...EMPTY_LOOK,
  picture: styles.failPicture,
  button: styles.button,
  buttonText: styles.buttonText,
};
