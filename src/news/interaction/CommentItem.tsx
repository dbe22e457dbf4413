import { RouteName } from '../constants/RouteName';
import type { NewsNavigator, PassProps } from '../navigator';
import open from '../res/reply_32.png';
import closed from '../res/reply_32_forbit.png';
import { useNewsSelector } from '../store/configureStore';
import { texts } from '../texts';
import { InteractionItem } from './InteractionItem';
import { useRight } from './useRight';

export type CommentItemProps = PassProps['Comment'] & {
  navigator: NewsNavigator;
  shouldHideInteraction?: boolean;
};

/** Opens the comments of a news, also where nobody can write one any more. */
export function CommentItem({ navigator, shouldHideInteraction, ...passProps }: CommentItemProps) {
  const { newsId, commentSwitch } = passProps;
  const count = useNewsSelector((state) => state.count[newsId]?.data?.comment ?? 0);
  if (!useRight('comments')) return null;
  return (
    <InteractionItem
      imageSource={commentSwitch === false ? closed : open}
      text={count}
      aLabel={texts.accessible.commentItem}
      shouldHideInteraction={shouldHideInteraction}
      onTap={() =>
        navigator.push({ routeName: RouteName.Comment, text: texts.navBarTitleList.commentCenter, passProps })
      }
    />
  );
}
