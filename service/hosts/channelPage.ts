import { isRecord } from '../../src/host/json';
import type { Routes } from '../router';
import { CATALOGUE, search, TAGS } from '../samples/catalogue';
import { SECTIONS } from '../samples/sections';

/* What the channel service tells of one channel: its sections, its resources with their tags, and messages. */

const SMALL = CATALOGUE.slice(0, 36);
const USUAL = SECTIONS.course ?? [];

const MESSAGES = [
  { message_type: 1, message_count: 3, message_content: '<b>《公文写作》</b>有 3 份作业待交' },
  { message_type: 2, message_count: 0, message_content: '上周学习报告已生成' },
  { message_type: 3, message_count: 0, message_content: '继续学习：新任经理的第一百天' },
  { message_type: 4, message_count: 12, message_content: '周五停电，考试顺延' },
  { message_type: 5, message_count: 1, message_content: '本月还有 1 个任务' },
];

const query = (body: unknown) => (isRecord(body) ? body : {});

export const channelPage: Routes = {
  'GET /v1/app/channels/:channel/sections': ({ params }) => SECTIONS[params.channel ?? ''] ?? USUAL,
  'GET /v1/app/channels/:channel/tags/tree': () => TAGS,
  'POST /v1/app/channels/:channel/resources': ({ params, body }) =>
    search(params.channel === 'course' ? CATALOGUE : SMALL, query(body)),
  'GET /v1/app/resource_pool/tags/tree': () => TAGS,
  'POST /v1/app/resources': ({ body }) => search(CATALOGUE, query(body)),
  'POST /v1/channels/messages': ({ body }) =>
    MESSAGES.filter(({ message_type }) => Array.isArray(body) && body.includes(message_type)),
};
