import memoize from 'lodash/memoize';

/** Works something out once for each message or picture, however often it is drawn. It lasts as long as they do. */
export const oncePer = <Source extends object, Found>(find: (source: Source) => Found) =>
  Object.assign(memoize(find), { cache: new WeakMap<Source, Found>() });
