import createDOMProps from 'react-native-web/dist/cjs/modules/createDOMProps';

/** What is hidden from screen readers lies under something else, or out of sight: keys do not reach it either. */
export default function propsOf(...given: Parameters<typeof createDOMProps>) {
  const props = createDOMProps(...given);
  return props['aria-hidden'] ? { ...props, inert: true } : props;
}
