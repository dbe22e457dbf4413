import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { encodeAddress } from '#/common/utils/encode';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Toast } from '#/common/views/widget/Toast';
import { goPage } from '#/host/kitestack';
import * as FontSize from '#/skin/FontSize';
import { PageName } from '../constants/PageName';
import { pageAddressOf } from '../pageAddress';
import { texts } from '../texts';
import { isApproved, type AuditMessage } from './auditMessages';

export interface AuditListCellProps {
  rowData: AuditMessage;
  bizContextId?: string;
}

/** What became of a news that the user has sent in. */
export function AuditListCell({ rowData, bizContextId }: AuditListCellProps) {
  const { message, audit_content: newsid } = rowData;
  const button = (title: string, onPress: () => void) => (
    <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={onPress}>
      <QZText style={styles.action}>{title}</QZText>
    </TouchableOpacity>
  );
  const { checkNews, checkDetail } = texts.auditList;
  return (
    <View style={styles.card}>
      <QZText style={styles.message}>{message}</QZText>
      <View style={styles.buttons}>
        {isApproved(rowData) ? (
          <>
            {button(checkNews, () => goPage(pageAddressOf(PageName.NEWS_DETAIL, { newsid, bizContextId })))}
            <View style={styles.line} />
          </>
        ) : null}
        {button(checkDetail, () => openDetail(rowData, bizContextId))}
      </View>
    </View>
  );
}

/** The scheme and host of a web address, and its query. */
const PARTS = /^(https?:\/\/[^/?#]+)[^?#]*(\?[^#]*)?/i;

/** The message is a record of another component. */
function openDetail({ url = '' }: AuditMessage, bizContextId?: string) {
  const [, origin, query = ''] = PARTS.exec(url) ?? [];
  if (!origin) return Toast.show(texts.common.requestFail);
  const place = `weburl=${origin}/Default.aspx&bizContextId=${bizContextId}`;
  goPage(`cmp://com.qz.erp.vask/erpOtherMsgJump/${encodeAddress(query)}&${place}`);
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 10, borderRadius: 6, backgroundColor: StaticColor.COLOR7 },
  message: { padding: 15, fontSize: FontSize.CHARACTER14, lineHeight: 22 },
  buttons: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: StaticColor.COLOR9 },
  button: { flex: 1, alignItems: 'center', padding: 12 },
  action: { color: StaticColor.COLOR14, fontSize: FontSize.CHARACTER5, textAlign: 'center' },
  line: { width: 1, marginVertical: 8, backgroundColor: StaticColor.COLOR9 },
});
