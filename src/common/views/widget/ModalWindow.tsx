import { createContext, useContext, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { Modal, StyleSheet, View, type ModalProps } from 'react-native';
import { useArrival, useSurprise } from '#/common/utils/secondTap';
import { TELLS_DISMISSAL } from '#/host/platform';

/** The app may allow less. */
const ORIENTATIONS: ModalProps['supportedOrientations'] = ['portrait', 'portrait-upside-down', 'landscape'];
/** iOS tells when a window has left, but not if it closed while still opening. After so long (ms) it has left, too. */
const LEAVING = TELLS_DISMISSAL ? 600 : 0;

/** Where one window at a time can stand: over the page, or over another window. */
interface Place {
  /** The window there, by the place that it offers itself. */
  window?: Place;
  /** It is on its way out, until this ends. */
  leaving?: ReturnType<typeof setTimeout>;
  /** Lets the next one come. */
  next?: () => void;
}

const PlaceContext = createContext<Place>({});

function free(place: Place, window: Place) {
  if (place.window !== window || !place.leaving) return;
  const { leaving, next } = place;
  clearTimeout(leaving);
  place.window = place.leaving = place.next = undefined;
  next?.();
}

export interface ModalWindowProps {
  visible: boolean;
  /** The back key was pressed, or the window cannot open: another one stands there. */
  onRequestClose: () => void;
  /** iOS: the window has left, and something else can come. */
  onDismiss?: () => void;
  /** Comes and goes gently. */
  fades?: boolean;
  /** Tells what it shows, where an answer may change that. */
  content?: unknown;
  children: ReactNode;
}

/**
 * A window over the whole page, for all that drops down, asks or slides in. Of two beside each other iOS never shows
 * the second: here that one is closed at once, or waits where the first is leaving. One over another belongs into its
 * children.
 */
export function ModalWindow(props: ModalWindowProps) {
  const { visible, onRequestClose, onDismiss, fades, content = true, children } = props;
  const place = useContext(PlaceContext);
  const [inner] = useState<Place>({});
  /** Undefined until it opens for the first time. */
  const [isOpen, setOpen] = useState<boolean>();
  const refuse = useEffectEvent(onRequestClose);

  useLayoutEffect(() => {
    if (!visible) return undefined;
    const come = () => {
      place.window = inner;
      setOpen(true);
    };
    if (!place.window) come();
    else if (place.leaving && !place.next) place.next = come;
    else return refuse();
    return () => {
      setOpen(false);
      if (place.next === come) place.next = undefined;
      else place.leaving = setTimeout(free, LEAVING, place, inner);
    };
  }, [place, inner, visible]);
  // iOS does not tell that a window has left which is unmounted with its owner, so its place is freed here.
  useEffect(() => () => free(place, inner), [place, inner]);
  const shown = visible && isOpen && content;
  useArrival(shown);
  const isSurprise = useSurprise(shown);
  if (isOpen === undefined) return null;

  return (
    <Modal
      transparent
      animationType={fades ? 'fade' : 'none'}
      supportedOrientations={ORIENTATIONS}
      visible={visible && isOpen}
      onRequestClose={onRequestClose}
      onDismiss={() => {
        free(place, inner);
        onDismiss?.();
      }}
    >
      <PlaceContext value={inner}>
        <View
          // While the window leaves, no further press may change what was chosen in it.
          pointerEvents={!visible ? 'none' : isSurprise ? 'box-only' : 'auto'}
          // An iPhone has no back key, and what closes the window may be out of a screen reader's sight.
          onAccessibilityEscape={onRequestClose}
          style={styles.window}
        >
          {children}
        </View>
      </PlaceContext>
    </Modal>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
