import { useEffect, useState } from 'react';
import { Base64 } from '#/common/utils/Base64';
import { DebugLog } from '#/common/utils/DebugLog';
import { encodeText } from '#/common/utils/encode';
import { format } from '#/common/utils/textTable';
import { hostAppId } from '#/host/configManager';
import { getUcHeader } from '#/host/userCentre';
import type { RankAccess } from '../api';

/* What the rankings have in common that the rank service shows as web pages. */

export interface WebRankProps {
  access: RankAccess;
  /** Of the ranked thing. */
  id: string;
}

/** The address of a page, whose places are for the service, the app, the type of business and the ranked thing. */
export function webAddress(template: string, { access, id }: WebRankProps): string {
  return format(template, access.host, ...[hostAppId() ?? '', access.bizType, id].map(encodeText));
}

/** The address with the user's authorization for it, as soon as the host has given one. It belongs into no log. */
export function useSignedAddress(address: string): string | undefined {
  const [mac, setMac] = useState('');
  useEffect(() => {
    let isOpen = true;
    getUcHeader(address).then(
      ({ Authorization = '' }) => isOpen && setMac(Base64.encode(Authorization)),
      (error) => DebugLog.log('The host does not sign the ranking', String(error)),
    );
    return () => {
      isOpen = false;
    };
  }, [address]);
  return mac && `${address}&__mac=${mac}`;
}
