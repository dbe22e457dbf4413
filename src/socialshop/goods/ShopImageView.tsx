import { StyleSheet } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ContentImage, type ContentImageProps } from '#/common/views/widget/image/ContentImage';

/** Sharp across most phones. */
const SIZE = 720;

export function ShopImageView({ dentryId, style }: Pick<ContentImageProps, 'dentryId' | 'style'>) {
  return <ContentImage dentryId={dentryId} size={SIZE} style={[styles.picture, style]} />;
}

const styles = StyleSheet.create({ picture: { backgroundColor: StaticColor.COLOR9 } });
