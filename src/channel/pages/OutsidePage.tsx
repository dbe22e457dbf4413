import { StyleSheet, View } from 'react-native';
import { PerUser } from '#/common/utils/PerUser';
import { CmpView } from '#/common/views/widget/CmpView';
import { KSTWebView } from '#/common/views/widget/webview/KSTWebView';
import { Lang } from '#/learningcard/texts';
import { REDIRECT_MODE_INNER, SOURCE_TYPE_THIRD_PARTY } from '../constants/Constants';
import type { ChannelPageProps } from './ChannelPageProps';
import { usePageReport } from './usePageReport';

/** The tab of a channel from outside: its own page. One that opens by itself has nothing to show here. */
export function OutsidePage(page: ChannelPageProps) {
  usePageReport(page, true);
  const { source_type, url_redirect_mode, mobile_url } = page.channelItem;
  const isInner = source_type === SOURCE_TYPE_THIRD_PARTY && url_redirect_mode === REDIRECT_MODE_INNER;
  if (!isInner || !mobile_url) return <View style={styles.page} />;
  if (mobile_url.startsWith('cmp://')) {
    return <CmpView cmp={mobile_url} buttonText={Lang.open} style={styles.page} />;
  }
  return (
    <PerUser>
      <KSTWebView
        source={{ uri: mobile_url }}
        style={styles.page}
        javaScriptEnabled
        domStorageEnabled
        startInLoadingState
        decelerationRate="normal"
        automaticallyAdjustContentInsets={false}
        scalesPageToFit={false}
      />
    </PerUser>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
