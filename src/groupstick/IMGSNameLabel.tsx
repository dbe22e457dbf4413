import type { TextProps } from 'react-native';
import { useUser } from '#/common/utils/useUser';
import { QZText } from '#/common/views/QZText';

/** The name of a member, as soon as it is known. */
export function IMGSNameLabel({ uid, ...props }: Omit<TextProps, 'children'> & { uid?: string }) {
  return (
    <QZText numberOfLines={1} {...props}>
      {useUser(uid).name}
    </QZText>
  );
}
