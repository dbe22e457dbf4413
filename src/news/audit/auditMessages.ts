import { keep } from '#/common/utils/storage';
import { answerOf, asNumber, asText, listOf, recordOf } from '#/host/json';
import { getCurrentUser, isGuestMode } from '#/host/user';
import { ask } from '../api';
import type { Scope } from '../records';

/* What the news service tells users of the news that they have sent in. */

export const PAGE_SIZE = 3;

const APPROVED = 2;

const readMessage = recordOf({
  message: asText,
  /** A number that is written as text does not count. */
  audit_status: (value: unknown) => (typeof value === 'number' ? value : undefined),
  /** The id of the news. */
  audit_content: asText,
  /** Where an outside system has the message. */
  url: asText,
});

export type AuditMessage = NonNullable<ReturnType<typeof readMessage>>;

export const isApproved = ({ audit_status }: AuditMessage) => audit_status === APPROVED;

const readPage = answerOf(recordOf({ items: listOf(readMessage), count: asNumber }), undefined);

/** Messages go to a user of an organisation, or to everybody. */
export async function scopeOfAudits(): Promise<Scope> {
  return { scopeId: (await isGuestMode()) ? '0' : `${(await getCurrentUser()).org_id},0` };
}

const wholeSecond = () => Math.floor(Date.now() / 1000) * 1000;

/** The first page is 1. */
export async function fetchAuditPage(page: number, bizContextId?: string) {
  const query = { $count: true, size: PAGE_SIZE, page };
  const question = { path: 'audits', query, scope: await scopeOfAudits(), bizContextId };
  const answer = readPage(await ask('news_url', question));
  if (answer) void keep(`AUDIT_CHECK_TIME${(await getCurrentUser()).user_id}`, wholeSecond());
  return pageOf(answer?.items, answer?.count);
}

/** Messages have no ids: two that say the same are one. */
export const pageOf = (items: readonly AuditMessage[] = [], total = 0) => ({
  items,
  total,
  keyOf: JSON.stringify,
});

/** Deletes all messages that there are by now. */
export async function deleteAudits(bizContextId?: string): Promise<void> {
  const query = { time: wholeSecond() };
  const scope = await scopeOfAudits();
  await ask('news_url', { method: 'DELETE', path: 'audits', query, scope, bizContextId });
}
