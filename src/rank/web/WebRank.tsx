import { KSTWebView } from '#/common/views/widget/webview/KSTWebView';
import { useSignedAddress, webAddress, type WebRankProps } from './webPage';

const URL_WEB_RANK = '{0}/rank/h5/gamelevel/display?tov-app-id={1}&tov-biz-type={2}&gamelevel_id={3}';

/** The ranking of a game's level, a page of the rank service. */
export function WebRank(props: WebRankProps) {
  const address = useSignedAddress(webAddress(URL_WEB_RANK, props));
  return address ? <KSTWebView source={{ uri: address }} /> : null;
}
