import { useCallback, useEffect, useRef, useState } from 'react';
import { DebugLog } from '#/common/utils/DebugLog';
import { noteChange } from '#/common/utils/secondTap';
import { getCollectionStatus } from '../api';
import { collect, deleteCollect } from '../favourites';
import type { AppDescription } from '../records';
import collected from '../res/collection_selected.png';
import notCollected from '../res/collection.png';
import { LangComponent } from '../texts';
import { PictureButton } from './PictureButton';

interface Favourite {
  /** The favourite is deleted by it. Of a new one it is known only after asking. */
  favId?: number;
}

/** Puts an app among the user's favourites, or takes it out. */
export function FavouriteButton({ appId, app }: { appId: string; app: AppDescription }) {
  const [favourite, setFavourite] = useState<Favourite>();
  /** How often the user has put it in or out. What was asked before the last time is out of date. */
  const changes = useRef(0);
  const change = (next?: Favourite) => {
    noteChange();
    changes.current += 1;
    setFavourite(next);
  };

  const askStatus = useCallback(() => {
    const changesSoFar = changes.current;
    getCollectionStatus(appId).then(
      ({ items: [status] = [] }) => {
        // Of one that was just put in the service may not know yet.
        if (status?.is_fav && changes.current === changesSoFar) setFavourite({ favId: status.fav_id });
      },
      (error) => DebugLog.log('The favourites do not tell about the app', error),
    );
  }, [appId]);
  useEffect(askStatus, [askStatus]);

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
