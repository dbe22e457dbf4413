import { useEffect, useState } from 'react';
import { checkInstalled } from '#/common/utils/appInstall';
import { isIOS } from '#/host/platform';

/** What the phone said last, by package: a row that is drawn anew begins with it. */
const answers = new Map<string | undefined, boolean>();

/** Tells whether an app is on the phone, asked once its package is known. An iPhone does not tell: it counts as there. */
export function useInstalled(packageName: string | undefined): boolean {
  const [isInstalled, setInstalled] = useState(() => isIOS() || answers.get(packageName) === true);
  useEffect(() => {
    if (isIOS() || !packageName) return undefined;
    let isWanted = true;
    void checkInstalled({ packageName }).then((answer) => {
      answers.set(packageName, answer);
      if (isWanted) setInstalled(answer);
    });
    return () => {
      isWanted = false;
    };
  }, [packageName]);
  return isInstalled;
}
