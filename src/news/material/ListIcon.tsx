import { StyleSheet, View } from 'react-native';
import { Icon } from './Icon';

export interface ListIconProps {
  icon: string;
  color?: string;
}

/** The icon cell of a list row, for other packages. */
export function ListIcon({ icon, color = 'black' }: ListIconProps) {
  return (
    <View style={styles.cell}>
      <Icon source={icon} color={color} size={24} />
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40, margin: 8 },
});
