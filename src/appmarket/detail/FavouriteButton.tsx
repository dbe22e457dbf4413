import { useCallback, useEffect, useState } from 'react';
import { createLatest } from '#/common/utils/createLatest';
import { DebugLog } from '#/common/utils/DebugLog';
import { noteChange } from '#/common/utils/secondTap';
import { useRetry } from '#/common/utils/useRetry';
import { getCollectionStatus } from '../api';
import { collect, deleteCollect } from '../favourites';
import type { AppDescription } from '../records';
import collected from '../res/collection_selected.png';
import notCollected from '../res/collection.png';
import { LangComponent } from '../texts';
import { PictureButton } from './PictureButton';

interface Favourite {
  /** By this id it is deleted. The service tells that of a new favourite only when asked. */
  favId?: number;
}

/** Puts an app among the user's favourites, or takes it out. */
export function FavouriteButton({ appId, app }: { appId: string; app: AppDescription }) {
  const [favourite, setFavourite] = useState<Favourite>();
  const [begin] = useState(createLatest);
  const change = (next?: Favourite) => {
    noteChange();
    // An answer that is still on its way knows nothing of this change.
    begin();
    setFavourite(next);
  };

  const askStatus = useCallback(() => {
    const isNewest = begin();
    getCollectionStatus(appId).then(
      ({ items: [status] = [] }) => {
        // The service may not know yet of a favourite that is new.
        if (status?.is_fav && isNewest()) setFavourite({ favId: status.fav_id });
      },
      (error) => DebugLog.log('The favourites do not tell about the app', error),
    );
  }, [begin, appId]);
  useEffect(askStatus, [askStatus]);
  // An empty star may only mean that nobody has told.
  useRetry(favourite ? undefined : askStatus);

  const press = () => {
    if (!favourite) {
      collect(appId, app);
      change({});
    } else if (favourite.favId === undefined) {
      askStatus();
    } else {
      deleteCollect(favourite.favId);
      change();
    }
  };
  return (
    <PictureButton
      picture={favourite ? collected : notCollected}
      label={LangComponent.collect}
      selected={favourite !== undefined}
      onPress={press}
    />
  );
}
