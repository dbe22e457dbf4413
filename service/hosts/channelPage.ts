import { isRecord } from '../../src/host/json';
import type { Routes } from '../router';
import { CATALOGUE, search, TAGS } from '../samples/catalogue';
import { MESSAGES } from '../samples/messages';
import { SECTIONS } from '../samples/sections';

/* What the channel service tells of one channel: its sections, its resources with their tags, and messages. */

const SMALL = CATALOGUE.slice(0, 36);
const USUAL = SECTIONS.course ?? [];

const query = (body: unknown) => (isRecord(body) ? body : {});

export const channelPage: Routes = {
  'GET /v1/app/channels/:channel/sections': ({ params }) => SECTIONS[params.channel ?? ''] ?? USUAL,
  'GET /v1/app/channels/:channel/tags/tree': ({ params }) =>
    params.channel === 'untagged' ? { ...TAGS, children: [] } : TAGS,
  'POST /v1/app/channels/:channel/resources': ({ params, body }) =>
    search(params.channel === 'course' ? CATALOGUE : SMALL, query(body)),
  'GET /v1/app/resource_pool/tags/tree': () => TAGS,
  'POST /v1/app/resources': ({ body }) => search(CATALOGUE, query(body)),
  'POST /v1/channels/messages': ({ body }) =>
    MESSAGES.filter(({ message_type }) => Array.isArray(body) && body.includes(message_type)),
};
