import { isRecord } from '../../src/host/json';
import { ServiceError, type Routes, type ServiceRequest } from '../router';
import { CLASSES, honorAt, type SampleClass } from '../samples/honors';
import { userOf } from './userOf';

/* The honours of classes: news in a category of each class. */

const SCOPE_TYPE = '11';

export const isOfClass = ({ query }: ServiceRequest) => query.get('scope_type') === SCOPE_TYPE;

const classWith = (id: unknown): SampleClass => CLASSES.get(String(id)) ?? { honors: [] };
const classOf = ({ query }: ServiceRequest) => classWith(query.get('scope_id'));

export function honorCategories(request: ServiceRequest) {
  const { categoryId } = classOf(request);
  return { items: categoryId ? [{ id: categoryId }] : [] };
}

export function honorPage(request: ServiceRequest) {
  const before = Number(request.query.get('mints') ?? Infinity);
  const older = classOf(request).honors.filter(({ publish_time }) => publish_time < before);
  return { items: older.slice(0, Number(request.query.get('size'))) };
}

const readText = (value: unknown) => (typeof value === 'string' ? value : '');

export const honors: Routes = {
  'POST /categories': (request) => {
    userOf(request);
    const { scope_id } = isRecord(request.body) ? request.body : {};
    const categoryId = `h${String(scope_id)}`;
    CLASSES.set(String(scope_id), { ...classWith(scope_id), categoryId });
    return { id: categoryId };
  },
  'POST /news': (request) => {
    userOf(request);
    const { title, content, thumbnail, scope_id } = isRecord(request.body) ? request.body : {};
    if (!title || !content) throw new ServiceError(400, 'NO_CONTENT', '缺少内容');
    const scope = classWith(scope_id);
    const honor = honorAt(String(scope_id), scope.honors.length, {
      // Nobody has said anything of it yet.
      id: `${String(scope_id)}-new${Date.now()}`,
      title: readText(title),
      content: readText(content),
      thumbnail: readText(thumbnail),
      publish_time: Date.now(),
    });
    CLASSES.set(String(scope_id), { ...scope, honors: [honor, ...scope.honors] });
    return honor;
  },
  'DELETE /news/:id': (request) => {
    userOf(request);
    for (const [id, scope] of CLASSES)
      CLASSES.set(id, { ...scope, honors: scope.honors.filter((honor) => honor.id !== request.params.id) });
    return {};
  },
  'POST /cs/tokens': (request) => {
    userOf(request);
    return { token: 'sample', policy: '', date_time: '', expire_at: Date.now() + 60_000 };
  },
};
