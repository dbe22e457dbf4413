/* Finds what a screen reader can press on a page without knowing what it does. */
import type { Box } from './layOut';
import { textOf, type NativeView, type NativeViews } from './NativeViews';

export function findMute({ boxes, screen }: NativeViews): string[] {
  const look = ({ view, width, height, children }: Box): string[] => {
    const { props } = view;
    if (isHidden(view)) return [];
    const inside = children.flatMap(look);
    if (!props.onClick || !props.focusable) return inside;
    const name = nameOf(view);
    // A row that is read as a whole, with buttons of its own, is none itself.
    const isButton = props.accessible !== false && !view.name.includes('TextInput');
    const lacks = [
      ...(name ? [] : ['a name']),
      ...(!isButton || props.accessibilityRole || props.role ? [] : ['a role']),
      ...(width >= screen.width && height >= screen.height ? ['an end: it fills the window'] : []),
    ];
    const place = `${Math.round(width)} x ${Math.round(height)}`;
    return [...lacks.map((what) => `What can be pressed, “${name}”, ${place}, has not ${what}`), ...inside];
  };
  return [...new Set(boxes.flatMap(look))];
}

const isHidden = ({ props }: NativeView) =>
  props.importantForAccessibility === 'no-hide-descendants' || props.accessibilityElementsHidden === true;

/** What is read out: its own label, or else what stands in it. */
function nameOf(view: NativeView): string {
  if (isHidden(view)) return '';
  const { accessibilityLabel } = view.props;
  if (typeof accessibilityLabel === 'string' && accessibilityLabel.trim()) return accessibilityLabel;
  return view.name === 'RCTText' ? textOf(view).trim() : view.children.map(nameOf).filter(Boolean).join(' ');
}
