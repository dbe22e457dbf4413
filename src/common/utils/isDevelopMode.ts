export function isDevelopMode(): boolean {
  return __DEV__;
}
