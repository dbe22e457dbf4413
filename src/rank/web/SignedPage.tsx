import { useCallback, type ReactElement } from 'react';
import { Base64 } from '#/common/utils/Base64';
import { encodeText } from '#/common/utils/encode';
import { format } from '#/common/utils/textTable';
import { useAnswer } from '#/common/utils/useAnswer';
import { PageState } from '#/common/views/widget/state/PageState';
import { hostAppId } from '#/host/configManager';
import { getUcHeader } from '#/host/userCentre';
import type { RankAccess } from '../api';
import { CommonStateComponent } from '../views/CommonStateComponent';

export interface WebRankProps {
  /** The page is signed anew whenever this is another one. */
  access: RankAccess;
  /** Of the ranked thing. */
  id: string;
  /** Asks for another access. */
  onRetry: () => void;
}

interface SignedPageProps extends WebRankProps {
  /** The page's address, with places for the service, the app, the type of business and the ranked thing. */
  template: string;
  /** Draws the page. The signed address has the user's authorization in it, and belongs into no log. */
  children: (signed: string, address: string) => ReactElement;
}

/** A page of the rank service, once the host has signed it for the user; or why it does not. */
export function SignedPage({ template, access, id, onRetry, children }: SignedPageProps) {
  const sign = useCallback(async () => {
    const places = [hostAppId() ?? '', access.bizType, id].map(encodeText);
    const address = format(template, access.host, ...places);
    try {
      const { Authorization } = await getUcHeader(address);
      return { address, mac: Authorization && Base64.encode(Authorization) };
    } catch (error) {
      return { address, error };
    }
  }, [template, access, id]);
  const page = useAnswer(sign);
  if (!page) return null;
  const { address, mac, error } = page;
  return (
    <CommonStateComponent
      state={mac ? PageState.CONTENT : PageState.FAIL}
      error={error}
      renderContent={() => children(`${address}&__mac=${mac}`, address)}
      retryRequest={onRetry}
    />
  );
}
