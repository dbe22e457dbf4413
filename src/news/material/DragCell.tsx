import { memo, useLayoutEffect, useMemo, useState, type ReactNode, type RefObject } from 'react';
import { Animated, Pressable, StyleSheet, type GestureResponderEvent } from 'react-native';
import { isRTL, NATIVE_DRIVER } from '#/host/platform';
import { texts } from '../texts';
import { placeOf, type GridShape, type Place } from './gridPlaces';

const DRIVER = { useNativeDriver: NATIVE_DRIVER };
const MOTION = { ...DRIVER, duration: 200 };
const MOVES = [
  { name: 'earlier', label: texts.accessible.moveEarlier, by: -1 },
  { name: 'later', label: texts.accessible.moveLater, by: 1 },
];

/** What the grid does for its cells. */
export interface CellOwner {
  press: (id: string) => void;
  lift: (id: string, moveTo: (place: Place) => void, event: GestureResponderEvent) => void;
  letGo: () => void;
  step: (id: string, by: number) => void;
  forget: (id: string) => void;
}

export interface DragCellProps<Item> extends GridShape {
  item: Item;
  /** Below zero when the item has left the list. */
  position: number;
  isFixed: boolean;
  isLifted: boolean;
  renderCell: (item: Item, isLifted: boolean) => ReactNode;
  renderBadge?: (item: Item) => ReactNode;
  /** Empty while the grid is drawn for the first time. */
  owner: RefObject<CellOwner | null>;
}

function DragCellView<Item extends { id: string }>(props: DragCellProps<Item>) {
  const { item, position, columns, cellWidth, cellHeight, isFixed, isLifted } = props;
  const { renderCell, renderBadge, owner } = props;
  const { id } = item;
  const isLeaving = position < 0;
  // Laid out where it came and shifted from there: Android's screen reader goes by layout, which knows no shifts.
  const [home] = useState(() => placeOf(position, props));
  const [shift] = useState(() => new Animated.ValueXY({ x: 0, y: 0 }, DRIVER));
  const [presence] = useState(() => new Animated.Value(owner.current ? 0 : 1));

  useLayoutEffect(() => {
    if (!owner.current || isLifted || position < 0) return;
    const toValue = shiftBetween(home, placeOf(position, { columns, cellWidth, cellHeight }));
    Animated.timing(shift, { ...MOTION, toValue }).start();
  }, [owner, home, shift, position, columns, cellWidth, cellHeight, isLifted]);

  useLayoutEffect(() => {
    if (!owner.current) return;
    Animated.timing(presence, { ...MOTION, toValue: isLeaving ? 0 : 1 }).start(({ finished }) => {
      if (finished && isLeaving) owner.current?.forget(id);
    });
  }, [presence, isLeaving, owner, id]);

  // A cell that makes room moves, and is not drawn anew.
  const face = useMemo(() => renderCell(item, isLifted), [renderCell, item, isLifted]);
  const badge = useMemo(() => renderBadge?.(item), [renderBadge, item]);

  return (
    <Animated.View
      aria-hidden={isLeaving}
      style={[
        styles.cell,
        isLifted && styles.lifted,
        isLeaving && styles.leaving,
        { start: home.x, top: home.y, width: cellWidth, height: cellHeight },
        { opacity: presence, transform: [...shift.getTranslateTransform(), { scale: presence }] },
      ]}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityActions={isFixed ? undefined : MOVES}
        onAccessibilityAction={({ nativeEvent }) => {
          const move = MOVES.find(({ name }) => name === nativeEvent.actionName);
          if (move) owner.current?.step(id, move.by);
        }}
        style={styles.face}
        onPress={() => owner.current?.press(id)}
        // Without one, a long press on a fixed cell would end as a tap.
        onLongPress={(event) => {
          if (!isFixed) owner.current?.lift(id, (place) => shift.setValue(shiftBetween(home, place)), event);
        }}
        onPressOut={() => owner.current?.letGo()}
      >
        {face}
      </Pressable>
      {badge}
    </Animated.View>
  );
}

export const DragCell = memo(DragCellView) as typeof DragCellView;

/** A shift counts to the right, wherever the grid begins. */
function shiftBetween(from: Place, to: Place): Place {
  const x = to.x - from.x;
  return { x: isRTL() ? -x : x, y: to.y - from.y };
}

const styles = StyleSheet.create({
  cell: { position: 'absolute' },
  lifted: { zIndex: 1 },
  leaving: { pointerEvents: 'none' },
  face: { flex: 1 },
});
