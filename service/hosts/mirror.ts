import { createHash } from 'node:crypto';
import { answer, ServiceError, type Handler, type Routes } from '../router';
import { channelService } from './channel';
import { libraryService } from './library';

/*
 * The file server with copies of what the learning services answered. A copy is JSON text inside a JSON text, and
 * its name is the digest of the request, with the query in alphabetical order.
 */

const DIRECTORIES = 10;

const mirror = (gateway: string, routes: Routes, requests: readonly string[]): Routes => {
  const copy: Handler = async ({ params }) => {
    const request = requests.find((path) => placeOf(path) === `${params.directory}/${params.file}`);
    if (!request) throw new ServiceError(404, 'NO_COPY', '没有副本');
    const { pathname, searchParams } = new URL(`/${gateway}${request}`, 'http://localhost');
    const headers = { 'x-oruna-authorization': 'ORUNA id="mirror"' };
    const reply = await answer(routes, {
      method: 'GET',
      path: pathname,
      query: searchParams,
      headers,
      body: undefined,
    });
    return JSON.stringify(reply.body);
  };
  return { [`GET /api-static-${gateway.replaceAll('-', '_')}/:app/:language/:directory/:file`]: copy };
};

function placeOf(request: string): string {
  const name = createHash('md5').update(request).digest('hex');
  const hash = [...name].reduce((sum, sign) => (Math.imul(sum, 31) + sign.charCodeAt(0)) | 0, 0);
  return `${Math.abs(hash) % DIRECTORIES}/${name}.json`;
}

export const staticMirror: Routes = {
  ...mirror('elearning-channel-gateway', channelService, [
    '/v1/app/channels?language=zh-CN',
    '/v1/app/channels?language=en-US',
    '/v1/app/channels/recommend/sections?app_type=system_android&platform=Android',
  ]),
  ...mirror('elearning-library-gateway', libraryService, [
    '/v1/catalogs/libraries/tags/tree/children?tag_id=math',
  ]),
};
