import createDOMProps from 'react-native-web/dist/cjs/modules/createDOMProps';

/** What is hidden from screen readers lies under something else, or out of sight: keys do not reach it either. */
export default function propsOf(...given: Parameters<typeof createDOMProps>) {
  const props = createDOMProps(...given);
  // Where a window gives the focus back to a button without one, keys would never reach that again.
  if (given[0] === 'button') props.tabIndex ??= 0;
  // A window gives the focus to the first thing that takes it, a nameless veil included.
  else if (given[0] === 'div' && props.tabIndex === -1) delete props.tabIndex;
  return props['aria-hidden'] ? { ...props, inert: true } : props;
}
