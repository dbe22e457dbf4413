import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { StarRow } from '#/common/views/widget/StarRow';
import halfLarge from '../res/score_half_b.png';
import halfMiddle from '../res/score_half_m.png';
import hollowLarge from '../res/score_hollow_b.png';
import hollowMiddle from '../res/score_hollow_m.png';
import solidLarge from '../res/score_solid_b.png';
import solidMiddle from '../res/score_solid_m.png';

const STARS = {
  small: {},
  middle: { size: 15, gap: 4, hollow: hollowMiddle, half: halfMiddle, solid: solidMiddle },
  large: { size: 25, gap: 20, hollow: hollowLarge, half: halfLarge, solid: solidLarge },
};

export interface StarScoreProps {
  /** From 0 to 5. A number is written with one decimal, a text as it stands. */
  value?: number | string;
  /** Small stars stand behind their number, larger ones below it, and the largest have none. */
  size?: keyof typeof STARS;
  showValue?: boolean;
  /** Lets the user choose a score; what is given as `value` is only the first one. */
  changable?: boolean;
  onValueChanged?: (score: number) => void;
  style?: StyleProp<ViewStyle>;
}

export function StarScore({
  value,
  size = 'small',
  showValue = true,
  changable = false,
  onValueChanged,
  style,
}: StarScoreProps) {
  const [chosen, setChosen] = useState(value);
  const choose = (score: number) => {
    setChosen(score);
    onValueChanged?.(score);
  };
  const stars = (
    <StarRow
      {...STARS[size]}
      value={changable ? chosen : value}
      style={style}
      onPress={changable ? choose : undefined}
    />
  );
  if (size === 'large' || !showValue) return stars;
  return (
    <View style={styles[size]}>
      <QZText style={styles[`${size}Number`]}>{typeof value === 'number' ? value.toFixed(1) : value}</QZText>
      {stars}
    </View>
  );
}

const styles = StyleSheet.create({
  small: { flexDirection: 'row', alignItems: 'center', columnGap: 2 },
  smallNumber: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER8 },
  middle: { alignItems: 'center', rowGap: 10 },
  middleNumber: { fontSize: 40 },
});
