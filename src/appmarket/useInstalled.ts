import { useCallback } from 'react';
import { checkInstalled } from '#/common/utils/appInstall';
import { useAnswer } from '#/common/utils/useAnswer';
import { isIOS } from '#/host/platform';

/** What the phone said last, by package: a row that is drawn anew begins with it. */
const answers = new Map<string, boolean>();

/** Tells whether an app is on the phone, asked once its package is known. An iPhone does not tell: it counts as there. */
export function useInstalled(packageName = ''): boolean {
  const ask = useCallback(async () => {
    const answer = await checkInstalled({ packageName });
    answers.set(packageName, answer);
    return answer;
  }, [packageName]);
  const answer = useAnswer(packageName && !isIOS() ? ask : undefined);
  return isIOS() || (answer ?? answers.get(packageName) ?? false);
}
