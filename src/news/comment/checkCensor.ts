import uniq from 'lodash/uniq';
import { Alert } from 'react-native';
import { Toast } from '#/common/views/widget/Toast';
import { asFlag, asText, listOf, readRecord, recordOf } from '#/host/json';
import { nativeModule } from '#/host/nativeModules';
import { texts } from '../texts';

const MOST_WORDS = 5;

const readVerdict = recordOf({
  censorWordAndIndexList: listOf(recordOf({ censorWord: asText }, 'censorWord')),
  needTipWhenCheckSensitive: asFlag,
});

/**
 * Tells whether a text is free of words that the host does not let through, and else tells the user. Where the host
 * cannot say, the service that takes the text decides.
 */
export async function checkCensor(text: string): Promise<boolean> {
  const { censorWordAndIndexList: found = [], needTipWhenCheckSensitive } = await verdictOn(text);
  if (found.length === 0) return true;
  const { censorToast, alertTitle, alertToast, confirm } = texts.censor;
  if (needTipWhenCheckSensitive === false) {
    Toast.show(censorToast);
    return false;
  }
  const words = uniq(found.map(({ censorWord }) => censorWord));
  const named = words.slice(0, MOST_WORDS).join() + (words.length > MOST_WORDS ? '...' : '');
  Alert.alert(alertTitle, `${alertToast}${named})`, [{ text: confirm, style: 'cancel' }]);
  return false;
}

async function verdictOn(text: string) {
  try {
    const filter = nativeModule('SensitiveWordFilterModule');
    const answer = await filter?.checkSensitiveWord({ text, cmpId: 'RN新闻', level: 'ugc' });
    return readVerdict(readRecord(answer)) ?? {};
  } catch {
    return {};
  }
}
