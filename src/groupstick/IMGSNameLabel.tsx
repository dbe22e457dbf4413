import type { TextProps } from 'react-native';
import { useUserInfo } from '#/common/utils/useUserInfo';
import { QZText } from '#/common/views/QZText';

/** The name of a member, as soon as it is known. */
export function IMGSNameLabel({ uid, ...props }: Omit<TextProps, 'children'> & { uid?: string }) {
  return (
    <QZText numberOfLines={1} {...props}>
      {useUserInfo(uid).display_name}
    </QZText>
  );
}
