import { useEffect, useRef, useState } from 'react';
import { AppState, type View } from 'react-native';
import { isIOS } from '#/host/platform';
import type { Id } from '#/common/utils/isSameId';

export interface DropDownOptions {
  defaultVisible?: boolean;
  /** The whole number that the text begins with moves the panel down by as many points. */
  topDistance?: string;
  /** Asked before the panel opens or closes: exactly false keeps it as it is. */
  onModalWillShow?: () => unknown;
  onModalWillHide?: () => unknown;
}

/** A view of the page that a panel opens below. */
export type Anchor = Pick<View, 'measureInWindow'>;

/** Hears of the next pick only. */
export type PickListener = (id: Id, extra: null) => void;

export interface PanelHandle {
  /** Opens the panel below the anchor, at least `offset` points below its top. */
  _showAndSetDistance: (anchor: Anchor | null, offset: number, callback?: PickListener) => void;
  /** Opens the panel where it was last. */
  show: (callback?: PickListener) => void;
  _hideMode: () => void;
}

interface Frame {
  top: number;
  width: number;
  height: number;
}

/** The points by which a `topDistance` moves things down. */
export const shiftOf = (topDistance = '') => parseInt(topDistance, 10) || 0;

/** What all panels that drop down from the filters do alike: where they stand, and how they open and close. */
export function useDropDown({
  defaultVisible = false,
  topDistance,
  onModalWillShow,
  onModalWillHide,
}: DropDownOptions) {
  const [visible, setVisible] = useState(defaultVisible);
  const [top, setTop] = useState(0);
  const [listeners] = useState(() => new Set<PickListener>());
  const isGone = useRef(false);
  useEffect(
    () => () => {
      isGone.current = true;
    },
    [],
  );

  const mayShow = () => onModalWillShow?.() !== false;
  const hide = () => {
    if (onModalWillHide?.() !== false) setVisible(false);
  };
  // On Android a panel does not outlast the user's way out of the app.
  useEffect(() => {
    if (!visible || isIOS()) return;
    const leaving = AppState.addEventListener('change', (state) => state === 'background' && hide());
    return () => leaving.remove();
  });

  /** Tells where the anchor stands; never once the panel may not open any more. */
  const measure = (anchor: Anchor | null, then: (frame: Frame) => void) =>
    anchor?.measureInWindow((_x, y, width, height) => {
      if (isGone.current || (!isIOS() && AppState.currentState === 'background')) return;
      then({ top: y + shiftOf(topDistance), width, height });
    });
  const showAt = (newTop: number, callback?: PickListener) => {
    if (mayShow()) {
      setTop(newTop);
      setVisible(true);
    }
    if (callback) listeners.add(callback);
  };
  const show = (callback?: PickListener) => {
    if (!mayShow()) return;
    setVisible(true);
    if (callback) listeners.add(callback);
  };
  const tellPick = (id: Id) => {
    const waiting = [...listeners];
    listeners.clear();
    for (const listener of waiting) listener(id, null);
  };
  /** `place` is for the `DropDown` that shows the panel. */
  return { place: { visible, top, onClose: hide }, measure, showAt, show, hide, tellPick };
}
