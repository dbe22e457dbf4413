import { useEffect, useState } from 'react';
import { checkInstalled } from '#/common/utils/appInstall';
import { isIOS } from '#/host/platform';

/** Tells whether an app is on the phone, asked once its package is known. An iPhone does not tell: it counts as there. */
export function useInstalled(packageName: string | undefined): boolean {
  const [isInstalled, setInstalled] = useState(isIOS);
  useEffect(() => {
    if (isIOS() || !packageName) return undefined;
    let isWanted = true;
    void checkInstalled({ packageName }).then((answer) => {
      if (isWanted) setInstalled(answer);
    });
    return () => {
      isWanted = false;
    };
  }, [packageName]);
  return isInstalled;
}
