import { noteChange } from '#/common/utils/secondTap';
import { Toast } from '#/common/views/widget/Toast';
import { handleGuestMode } from '#/host/user';
import { useEvent } from '../events';
import { cancelCollect, doCollect, getCollectionInfo } from '../store/collectActions';
import { useNewsDispatch, useNewsSelector } from '../store/configureStore';
import { texts } from '../texts';
import { HeaderButton } from '../views/HeaderButton';

/** Makes a news a favourite of the user, or no longer one. */
export function CollectItem({ newsId }: { newsId: string }) {
  const dispatch = useNewsDispatch();
  const collectEnable = useNewsSelector(({ config }) => config.collectEnable);
  const { collectionState: state = 'UNKNOWN', isHandling } =
    useNewsSelector(({ collect }) => collect[newsId]) ?? {};
  // A guest has no favourites, and each user others.
  useEvent('LOGIN_STATE_CHANGE', (_, isOther) => {
    if (isOther || state === 'UNKNOWN') void dispatch(getCollectionInfo(newsId));
  });
  if (!collectEnable || state === 'UNKNOWN') return null;

  const { favoriateGeting, collectFail, cancelCollectSucceed, cancelCollectFail } = texts.collect;
  const TAPS = {
    FETCHING: () => Toast.show(favoriateGeting),
    NO_COLLECT: () => dispatch(doCollect(newsId)).then(noteChange, () => Toast.show(collectFail)),
    COLLECTED: () =>
      dispatch(cancelCollect(newsId)).then(
        () => {
          noteChange();
          Toast.show(cancelCollectSucceed);
        },
        () => Toast.show(cancelCollectFail),
      ),
    GUEST_COLLECT: () => handleGuestMode().catch(() => undefined),
  };
  const isCollected = state === 'COLLECTED';
  return (
    <HeaderButton
      picture={`general_top_icon_collection_${isCollected ? 'pressed' : 'normal'}.png`}
      accessibilityLabel={isCollected ? texts.accessible.collectItemEd : texts.accessible.collectItem}
      onPress={TAPS[isHandling ? 'FETCHING' : state]}
    />
  );
}
