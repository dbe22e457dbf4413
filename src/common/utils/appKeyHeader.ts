/** The headers by which the learning services know the app, and the type of business. They belong into no log. */
export function appKeyHeader(appKey: string, bizType?: string | null) {
  return { ...(bizType && { 'tov-biz-type': bizType }), 'X-Oruna-Authorization': `ORUNA id="${appKey}"` };
}
