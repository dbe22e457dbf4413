import { addPathParams, addQuery } from '#/common/utils/requestPath';
import { requestSigned } from '#/common/utils/requestSigned';
import { asNumber, listOf, recordOf } from '#/host/json';
import { getServiceAddress } from '#/host/kitestack';
import { COMPONENT_ID } from './COMPONENT_ID';
import { messageWithData } from './records';
import { PAGE_SIZE, type Page } from './pins';

/* What the pinned messages ask their service. A request that fails gives nothing: whoever asks says so. */

const serviceAddress = () => getServiceAddress(COMPONENT_ID, 'groupstick_host');

async function ask(method: 'GET' | 'POST', path: string, body?: unknown): Promise<unknown> {
  return requestSigned({ method, address: (await serviceAddress()) + path, body });
}

const nothing = () => undefined;

const readPage = recordOf({ items: listOf((record) => ({ message: messageWithData(record) })) }, 'items');

async function fetchPage(convid: string, offset: number): Promise<Page | undefined> {
  const path = addPathParams('v1/conversations/{convid}/sticks', '{convid}', convid);
  const page = readPage(await ask('GET', addQuery(path, { offset, limit: PAGE_SIZE })));
  if (!page) return undefined;
  return { messages: page.items.flatMap(({ message }) => message ?? []), records: page.items.length };
}

export const fetchGroupStickMessages = (convid: string, offset: number) =>
  fetchPage(convid, offset).catch(nothing);

const readReply = recordOf({ code: asNumber });

async function cancelStick(convid: string, conv_msg_ids: readonly string[]): Promise<boolean> {
  const path = addPathParams('v1/conversations/{convid}/sticks/cancel', '{convid}', convid);
  return readReply(await ask('POST', path, { conv_msg_ids }))?.code === 200;
}

/** Tells whether all of them are un-pinned. */
export const cancelStickMessages = (convid: string, ids: readonly string[]) =>
  cancelStick(convid, ids).catch(nothing);

/** Where the picture of a smiley is. */
export async function smileyAddress(id: string): Promise<string> {
  return (await serviceAddress()) + addPathParams('v1/smileys/{id}', '{id}', id);
}
