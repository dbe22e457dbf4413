/** Where the channel's services are, and who asks them. */
export interface ServiceAccess {
  /** The channel service. */
  host?: string | null;
  /** The service of the content libraries. */
  chost?: string | null;
  appKey: string;
  bizType?: string;
}
