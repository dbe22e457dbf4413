import { isValidElement } from 'react';
import { PerUser } from '#/common/utils/PerUser';
import { closeHostPage } from '#/host/kitestack';
import { BackButton } from '#/navigator/BackButton';
import { QZNavigatorScreen } from '#/navigator/QZNavigatorScreen';
import type { NavigationOptionsFunction } from '#/navigator/types';
import { followDownloads } from './downloads';
import { PinnedMessages } from './PinnedMessages';
import { texts } from './texts';

const closeButton = <BackButton onPress={closeHostPage} />;

/** The screen with the pinned messages of a conversation, of which the next user may be no member. */
export class IMGSMessageList extends QZNavigatorScreen {
  static override screenName = 'IMGSMessageList';

  static override qzNavigationOptions: NavigationOptionsFunction = ({ navigation }) => {
    const { title, headerLeft } = navigation.state.params ?? { headerLeft: closeButton };
    return {
      title: typeof title === 'string' && title ? title : texts.messageList.title,
      headerLeft: isValidElement(headerLeft) ? headerLeft : undefined,
    };
  };

  private stopFollowing?: () => void;

  override componentDidMount() {
    this.stopFollowing = followDownloads();
  }

  override componentWillUnmount() {
    this.stopFollowing?.();
  }

  private readonly showInHeader = (headerLeft = closeButton) =>
    this.props.navigation.setParams({ headerLeft });

  override render() {
    return (
      <PerUser>
        <PinnedMessages showInHeader={this.showInHeader} />
      </PerUser>
    );
  }
}
