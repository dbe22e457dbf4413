import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { encodeAddress } from '#/common/utils/encode';
import { format } from '#/common/utils/textTable';
import { Toast } from '#/common/views/widget/Toast';
import { KSTWebView } from '#/common/views/widget/webview/KSTWebView';
import { goPage } from '#/host/kitestack';
import { isOnline } from '#/host/network';
import { isIOS } from '#/host/platform';
import { LangComponent } from '../texts';
import { SignedPage, type WebRankProps } from './SignedPage';

const URL_WEB_PK_RANK = '{0}/rank/h5/pkscore/display?tov-app-id={1}&tov-biz-type={2}&pk_exam_id={3}';
const CMP_ELE_EXAM_PK = 'cmp://com.qz.tov.component.elearning-exam-player/pk_match?rival_id={0}&pk_id={1}';
/** A message with it is for another component. */
const LIBRARY_CLICK = 'eduLibClick';
/** What else a message can hold would add to the address. */
const RIVAL = /^[\w-]+$/;

interface WebPkRankProps extends WebRankProps {
  /** Tells the page's title, once there is a page. */
  onTitle: (title: string) => void;
}

/** The ranking of an exam between two, a page of the rank service. */
export function WebPkRank({ onTitle, ...props }: WebPkRankProps) {
  return (
    <SignedPage {...props} template={URL_WEB_PK_RANK}>
      {(signed, address) => <PkPage signed={signed} address={address} id={props.id} onTitle={onTitle} />}
    </SignedPage>
  );
}

interface PkPageProps extends Pick<WebPkRankProps, 'id' | 'onTitle'> {
  signed: string;
  address: string;
}

/**
 * Its messages, but for those to another component, each name a rival to play. Links in it may lead to pages of other
 * servers, which have no say here.
 */
function PkPage({ signed, address, id, onTitle }: PkPageProps) {
  const [hasLeft, setHasLeft] = useState(false);
  useEffect(() => onTitle(LangComponent.pkRank), [onTitle]);

  const hearPage = async (message: string, speaker: string) => {
    if (serverOf(speaker) !== serverOf(address)) return;
    if (message.includes(LIBRARY_CLICK) || !RIVAL.test(message)) return;
    if (!(await isOnline())) return Toast.show(LangComponent.networkError, Toast.SHORT);
    goPage(encodeAddress(format(CMP_ELE_EXAM_PK, message, id)));
    // There the page loads anew, and its authorization has served once.
    if (isIOS()) setHasLeft(true);
  };

  return (
    <KSTWebView
      source={{ uri: hasLeft ? address : signed }}
      style={styles.page}
      renderError={() => <View style={styles.page} />}
      onMessage={({ nativeEvent }) => void hearPage(nativeEvent.data, nativeEvent.url)}
    />
  );
}

const serverOf = (address: string) => /^https?:\/\/([^/?#]+)/i.exec(address)?.[1]?.toLowerCase();

const styles = StyleSheet.create({ page: { flex: 1 } });
