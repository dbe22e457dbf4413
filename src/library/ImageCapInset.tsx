import { useState, type ReactNode } from 'react';
import { Image, StyleSheet, View, type Insets, type StyleProp, type ViewStyle } from 'react-native';
import { isRTL } from '#/host/platform';
import { resolveAssetSource } from './utils/resolveAssetSource';

export interface ImageCapInsetProps {
  /** A packaged picture: its size must be known. */
  source: number;
  /** The picture's edges, which keep their size. */
  capInsets: Required<Insets>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A picture stretched behind its content between its edges, as a speech bubble is. */
export function ImageCapInset({ source, capInsets, style, children }: ImageCapInsetProps) {
  const [box, setBox] = useState({ width: 0, height: 0 });
  const picture = resolveAssetSource(source);
  const columns = slices(picture.width, box.width, capInsets.left, capInsets.right);
  const rows = slices(picture.height, box.height, capInsets.top, capInsets.bottom);
  // Toolkits may turn "left" round with the reading direction; a picture stays as it is.
  const left = isRTL() ? 'end' : 'start';
  return (
    <View style={style} onLayout={({ nativeEvent }) => setBox(nativeEvent.layout)}>
      {rows.flatMap((row, down) =>
        columns.map((column, across) => (
          <View
            key={`${down} ${across}`}
            style={[
              styles.piece,
              { [left]: column.place, top: row.place, width: column.length, height: row.length },
            ]}
          >
            <Image
              source={source}
              resizeMode="stretch"
              style={[
                styles.picture,
                {
                  [left]: -column.from * column.scale,
                  top: -row.from * row.scale,
                  width: picture.width * column.scale,
                  height: picture.height * row.scale,
                },
              ]}
            />
          </View>
        )),
      )}
      {children}
    </View>
  );
}

/** An edge, what stretches, the other edge: where each lies in the box, and what it shows of the picture. */
function slices(natural: number, wanted: number, start: number, end: number) {
  const middle = Math.max(0, wanted - start - end);
  return [
    { place: 0, length: start, from: 0, scale: 1 },
    { place: start, length: middle, from: start, scale: middle / (natural - start - end) },
    { place: wanted - end, length: end, from: natural - end, scale: 1 },
  ];
}

const styles = StyleSheet.create({
  piece: { position: 'absolute', overflow: 'hidden' },
  picture: { position: 'absolute' },
});
