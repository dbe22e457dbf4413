import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { IMGSMessage } from '../records';
import { oncePer } from '../oncePer';
import { readBody } from '../readBody';
import type { BodyProps } from './BodyProps';
import { displaySize } from './displaySize';
import { MessagePicture } from './MessagePicture';

const readPicture = oncePer(({ content }: IMGSMessage) => readBody(content, 'img')?.attributes);

export function IMGSPictureMessageCell({ message, whileBusy }: BodyProps) {
  const window = useWindowDimensions();
  const picture = readPicture(message);
  return (
    <View style={styles.picture}>
      {picture ? (
        <MessagePicture picture={picture} size={displaySize(picture, window.width)} whileBusy={whileBusy} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ picture: { alignSelf: 'flex-start', margin: 10 } });
