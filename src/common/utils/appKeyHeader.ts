/** The header by which the learning services know the app. It belongs into no log. */
export function appKeyHeader(appKey: string) {
  return { 'X-Oruna-Authorization': `ORUNA id="${appKey}"` };
}
