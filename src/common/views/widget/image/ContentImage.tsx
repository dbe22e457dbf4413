import { useCallback } from 'react';
import { useAnswer } from '#/common/utils/useAnswer';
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
  const ask = useCallback(() => getUrlForDentryId(dentryId, size), [dentryId, size]);
  const uri = useAnswer(dentryId ? ask : undefined);
  return <Image {...props} source={uri === undefined ? null : { uri }} />;
}
