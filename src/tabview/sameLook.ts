import isEqualWith from 'lodash/isEqualWith';

/**
 * Whether two sets of properties draw the same. New handlers alone draw nothing new, so a widget that skips
 * redraws by this keeps its first ones: give it handlers that look up what they act on when they run.
 */
export function sameLook(one?: object, other?: object): boolean {
  return isEqualWith(one, other, (value: unknown) => (typeof value === 'function' ? true : undefined));
}
