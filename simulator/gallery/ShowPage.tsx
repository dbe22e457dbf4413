import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';

/** Makes a callback that reports its name and what it received. */
export type Tell = (callback: string) => (...values: unknown[]) => void;

/** Widgets in their kinds under a line that says what the last callback received. */
export function ShowPage({ children }: { children: (tell: Tell) => ReactNode }) {
  const [received, setReceived] = useState('请点按控件');
  const tell: Tell =
    (callback) =>
    (...values) =>
      setReceived([callback, ...values.map(textOf)].join(' '));
  return (
    <View style={styles.page}>
      <Text numberOfLines={2} style={styles.received}>
        {received}
      </Text>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.kinds}>
        {children(tell)}
      </ScrollView>
    </View>
  );
}

export function Kind({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View testID={name}>
      <Text style={styles.name}>{name}</Text>
      {children}
    </View>
  );
}

/** A press event is full of the toolkit's inner parts. */
function textOf(value: unknown): string | undefined {
  const isEvent = typeof value === 'object' && value !== null && 'nativeEvent' in value;
  return isEvent ? '(event)' : JSON.stringify(value);
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: StaticColor.COLOR23 },
  received: { minHeight: 44, paddingHorizontal: 10, paddingTop: 8, color: StaticColor.COLOR2, fontSize: 12 },
  kinds: { paddingBottom: 30 },
  name: { paddingHorizontal: 10, paddingTop: 16, paddingBottom: 6, color: StaticColor.COLOR4, fontSize: 12 },
});
