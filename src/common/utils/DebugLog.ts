import { isDevelopMode } from './isDevelopMode';

/** Lines for the developer, written in development builds only. Never hand it a key or an authorization. */
export const DebugLog = {
  log(...args: unknown[]): void {
    if (isDevelopMode()) console.log(...args);
  },
  error(...args: unknown[]): void {
    if (isDevelopMode()) console.error(...args);
  },
};
