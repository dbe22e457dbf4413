import { useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type NativeTouchEvent, type ScrollViewProps } from 'react-native';
import clamp from 'lodash/clamp';
import { isRTL } from '#/host/platform';
import { DragCell, type CellOwner } from './DragCell';
import { makeRoom, placeOf, positionAt, type GridShape, type Place } from './gridPlaces';
import { useEdgeScroll } from './useEdgeScroll';

/** What the owner hears of the page's scrolling. */
type PageEvents = Pick<ScrollViewProps, 'onScroll' | 'onLayout' | 'onContentSizeChange'>;

export interface DragGridProps<Item> extends GridShape, PageEvents {
  items: readonly Item[];
  /** So many cells at the start keep their places. */
  fixedCells?: number;
  /** Cells are drawn anew when this is another function. */
  renderCell: (item: Item, isLifted: boolean) => ReactNode;
  /** What lies over a cell and takes taps of its own. */
  renderBadge?: (item: Item) => ReactNode;
  onPress?: (item: Item, position: number) => void;
  onLift?: (item: Item) => void;
  /** Once for each cell that was put elsewhere; the owner answers with the items in their new order. */
  onMove: (from: number, to: number) => void;
  header?: ReactNode;
  /** What follows the grid on the page. */
  children?: ReactNode;
}

interface Drag {
  id: string;
  to: number;
  moveCell: (place: Place) => void;
  /** Where cell and finger were at first, and how far the page has scrolled since. */
  start: Place;
  grip: NativeTouchEvent;
  scrolled: number;
  finger: NativeTouchEvent;
  /** The cell has left the finger to the grid. */
  isTaken: boolean;
}

/** A page that scrolls, with a grid of cells that a long press lifts, to be put elsewhere. */
export function DragGrid<Item extends { id: string }>(props: DragGridProps<Item>) {
  const { items, fixedCells = 0, columns, cellWidth, cellHeight, renderCell, renderBadge } = props;
  const [lifted, setLifted] = useState<{ id: string; to: number }>();
  const drag = useRef<Drag>(undefined);
  const owner = useRef<CellOwner>(null);
  const { arrivals, forget } = useArrivals(items);
  const positionOf = (id: string) => items.findIndex((item) => item.id === id);

  const follow = (change: Partial<Drag>) => {
    if (!drag.current) return;
    const { id, to, moveCell, start, grip, finger, scrolled } = Object.assign(drag.current, change);
    const right = finger.pageX - grip.pageX;
    const down = finger.pageY - grip.pageY + scrolled;
    const place = { x: start.x + (isRTL() ? -right : right), y: start.y + down };
    moveCell(place);
    edge.finger.current = finger.pageY;
    const nearest = clamp(positionAt(place, props), fixedCells, items.length - 1);
    if (nearest === to) return;
    drag.current.to = nearest;
    setLifted({ id, to: nearest });
  };
  const edge = useEdgeScroll((by) => follow({ scrolled: (drag.current?.scrolled ?? 0) + by }));

  const put = (id: string, to: number) => {
    const from = positionOf(id);
    if (from >= 0 && from !== to) props.onMove(from, to);
  };
  const end = () => {
    drag.current = undefined;
    edge.stop();
    setLifted(undefined);
  };

  useLayoutEffect(() => {
    owner.current = {
      press: (id) => {
        const position = positionOf(id);
        const item = items[position];
        if (item) props.onPress?.(item, position);
      },
      lift: (id, moveCell, event) => {
        const position = positionOf(id);
        const item = items[position];
        if (!item) return;
        drag.current = {
          id,
          to: position,
          moveCell,
          start: placeOf(position, props),
          grip: event.nativeEvent,
          scrolled: 0,
          finger: event.nativeEvent,
          isTaken: false,
        };
        setLifted({ id, to: position });
        props.onLift?.(item);
      },
      letGo: () => {
        if (drag.current?.isTaken === false) end();
      },
      step: (id, by) => put(id, clamp(positionOf(id) + by, fixedCells, items.length - 1)),
      forget,
    };
  });

  const from = lifted ? positionOf(lifted.id) : -1;
  const cells = arrivals.map((arrival) => {
    const index = positionOf(arrival.id);
    const position = lifted && from >= 0 && index >= 0 ? makeRoom(index, from, lifted.to) : index;
    return { item: items[index] ?? arrival, position };
  });
  return (
    <ScrollView
      ref={edge.page}
      scrollEnabled={!lifted}
      scrollEventThrottle={16}
      onLayout={props.onLayout}
      onContentSizeChange={props.onContentSizeChange}
      onScroll={(event) => {
        edge.onScroll(event.nativeEvent.contentOffset.y);
        props.onScroll?.(event);
      }}
    >
      {props.header}
      <View
        style={[
          { height: Math.ceil(items.length / columns) * cellHeight },
          // The cell in hand floats above what follows.
          lifted && styles.above,
        ]}
        onLayout={({ nativeEvent }) => {
          edge.part.current = nativeEvent.layout;
        }}
        onMoveShouldSetResponderCapture={() => {
          if (drag.current) drag.current.isTaken = true;
          return drag.current !== undefined;
        }}
        onResponderGrant={() => {
          follow({});
          edge.start();
          // Keeps Android's own scroll views from taking the finger.
          return true;
        }}
        onResponderTerminationRequest={() => false}
        onResponderMove={({ nativeEvent }) => {
          // Others may rest on the page.
          const isHolding = ({ identifier }: NativeTouchEvent) =>
            identifier === drag.current?.grip.identifier;
          const finger = nativeEvent.touches.find(isHolding);
          if (finger) follow({ finger });
        }}
        onResponderRelease={() => {
          const { id, to } = drag.current ?? {};
          end();
          if (id !== undefined && to !== undefined) put(id, to);
        }}
        onResponderTerminate={end}
      >
        {cells.map(({ item, position }) => (
          <DragCell
            key={item.id}
            item={item}
            position={position}
            columns={columns}
            cellWidth={cellWidth}
            cellHeight={cellHeight}
            isFixed={position < fixedCells}
            isLifted={item.id === lifted?.id}
            renderCell={renderCell}
            renderBadge={renderBadge}
            owner={owner}
          />
        ))}
      </View>
      {props.children}
    </ScrollView>
  );
}

/**
 * The items in the order in which they came, and those that have left the list until they have faded. Cells keep
 * this order in the tree: a view that is put elsewhere there loses the screen reader.
 */
function useArrivals<Item extends { id: string }>(items: readonly Item[]) {
  const [arrivals, setArrivals] = useState(items);
  const known = new Set(arrivals.map(({ id }) => id));
  const fresh = items.filter(({ id }) => !known.has(id));
  if (fresh.length > 0) setArrivals([...arrivals, ...fresh]);
  return {
    arrivals,
    forget: (id: string) => setArrivals((now) => now.filter((arrival) => arrival.id !== id)),
  };
}

const styles = StyleSheet.create({ above: { zIndex: 1 } });
