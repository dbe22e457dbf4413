import type { IMGSMessage } from '../records';

export interface BodyProps {
  message: IMGSMessage;
  /** Covers the page until the work has ended. */
  whileBusy: <Result>(work: Promise<Result>) => Promise<Result>;
}
