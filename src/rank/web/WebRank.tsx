import { KSTWebView } from '#/common/views/widget/webview/KSTWebView';
import { SignedPage, type WebRankProps } from './SignedPage';

const URL_WEB_RANK = '{0}/rank/h5/gamelevel/display?tov-app-id={1}&tov-biz-type={2}&gamelevel_id={3}';

/** The ranking of a game's level, a page of the rank service. */
export function WebRank(props: WebRankProps) {
  return (
    <SignedPage {...props} template={URL_WEB_RANK}>
      {(uri) => <KSTWebView source={{ uri }} />}
    </SignedPage>
  );
}
