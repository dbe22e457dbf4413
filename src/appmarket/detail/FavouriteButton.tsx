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
  /** `null` for an app that is none; nothing while nobody has told. */
  const [favourite, setFavourite] = useState<Favourite | null>();
  const [begin] = useState(createLatest);
  const change = (next: Favourite | null) => {
    noteChange();
    // An answer that is still on its way knows nothing of this change.
    begin();
    setFavourite(next);
  };

  const askStatus = useCallback(() => {
    const isNewest = begin();
    getCollectionStatus(appId).then(
      ({ items: [status] = [] }) => {
        if (!isNewest()) return;
        // The service may not know yet of a favourite that is new.
        setFavourite((before) => (status?.is_fav ? { favId: status.fav_id } : (before ?? null)));
      },
      (error) => DebugLog.log('The favourites do not tell about the app', error),
    );
  }, [begin, appId]);
  useEffect(askStatus, [askStatus]);
  useRetry(favourite === undefined ? askStatus : undefined);

  const press = () => {
    if (!favourite) {
      collect(appId, app);
      change({});
    } else if (favourite.favId === undefined) {
      askStatus();
    } else {
      deleteCollect(favourite.favId);
      change(null);
    }
  };
  return (
    <PictureButton
      picture={favourite ? collected : notCollected}
      label={LangComponent.collect}
      selected={Boolean(favourite)}
      onPress={press}
    />
  );
}
