import { StyleSheet, View } from 'react-native';

interface DashSecondLineProps {
  /** How many dashes. */
  len: number;
  /** How long the line is, from top to bottom. */
  width: number;
  backgroundColor: string;
}

/** A dashed line downwards. */
export function DashSecondLine({ len, width, backgroundColor }: DashSecondLineProps) {
  return (
    <View style={{ height: width }}>
      {Array.from({ length: len }, (_, dash) => (
        <View key={dash} style={[styles.dash, { backgroundColor }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ dash: { flex: 1, width: 1, marginTop: 2 } });
