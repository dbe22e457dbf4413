import isEqual from 'lodash/isEqual';

/**
 * For widgets that redraw only when certain properties change: tells whether two sets of properties are alike
 * in these, by deep comparison. `memo` takes it as it is, `shouldComponentUpdate` negated.
 */
export function sameIn<Props>(...names: readonly (keyof Props)[]) {
  return (before: Readonly<Props>, after: Readonly<Props>): boolean =>
    names.every((name) => isEqual(before[name], after[name]));
}
