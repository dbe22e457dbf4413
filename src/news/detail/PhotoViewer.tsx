import { useState } from 'react';
import { useEvent } from '../events';
import type { ScreenProps } from '../navigator';
import { PhotosNewsDetail } from './PhotosNewsDetail';

/** Shows the pictures of an article alone, beginning with the one that was tapped. A tap leads back. */
export function PhotoViewer({ urls, index, navigator, bizContextId }: ScreenProps<'PhotoViewer'>) {
  const [photoInfos] = useState(() =>
    urls.map((url, position) => ({ url, index: position + 1, totalCount: urls.length })),
  );
  useEvent('LOGIN_STATE_CHANGE', (_, isOther) => {
    if (isOther) navigator.pop();
  });
  return <PhotosNewsDetail {...{ photoInfos, index, navigator, bizContextId }} onTap={navigator.pop} />;
}

PhotoViewer.headerVisible = () => false;
