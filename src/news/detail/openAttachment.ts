import { plainFileName } from '#/common/utils/plainFileName';
import { RouteName } from '../constants/RouteName';
import type { NewsNavigator } from '../navigator';
import { texts } from '../texts';
import type { Attachment } from './newsDetailData';

/** Shows the page that loads a file of a news. */
export function openAttachment(
  navigator: NewsNavigator,
  { dentry_id: dentryId, name = '' }: Attachment,
  bizContextId?: string,
): void {
  navigator.push({
    routeName: RouteName.NewsDetailFile,
    text: texts.navBarTitleList.newsDetail,
    // Links in an article bring names of their own.
    passProps: { dentryId, name: plainFileName(name), bizContextId },
  });
}
