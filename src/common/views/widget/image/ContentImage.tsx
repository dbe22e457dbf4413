import { useEffect, useState } from 'react';
import { getUrlForDentryId } from '#/host/files';
import { Image, type ImageProps } from './Image';

export interface ContentImageProps extends Omit<ImageProps, 'source'> {
  /** The id of the stored picture. */
  dentryId?: string;
  /** In pixels. */
  size?: number;
}

/** A stored picture by its id. The default picture shows until its address is known, and where there is none. */
export function ContentImage({ dentryId = '', size = 160, ...props }: ContentImageProps) {
  const [found, setFound] = useState({ dentryId: '', uri: '' });
  useEffect(() => {
    let isWanted = Boolean(dentryId);
    if (isWanted) {
      getUrlForDentryId(dentryId, size).then(
        (uri) => isWanted && setFound({ dentryId, uri }),
        (error) => console.warn(`No address for the picture ${dentryId}`, error),
      );
    }
    return () => {
      isWanted = false;
    };
  }, [dentryId, size]);
  return <Image {...props} source={found.dentryId === dentryId ? { uri: found.uri } : null} />;
}
