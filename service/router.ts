/* The sample services: one table of routes a service host key, kept in memory. */

export interface ServiceRequest {
  method: string;
  path: string;
  query: URLSearchParams;
  /** What stands in the place of `:name` in the route. */
  params: Readonly<Record<string, string>>;
  headers: Readonly<Record<string, string | string[] | undefined>>;
  /** The JSON body; nothing where there is none. */
  body: unknown;
}

export type Handler = (request: ServiceRequest) => unknown;

/** "GET /v1/things/:id" → what answers it. A request goes to the first route that fits. */
export type Routes = Readonly<Record<string, Handler>>;

/** The same routes for a service whose address goes on with a path of its own. */
export function under(path: string, routes: Routes): Routes {
  return Object.fromEntries(
    Object.entries(routes).map(([route, handler]) => [route.replace(' ', ` ${path}`), handler]),
  );
}

export interface Reply {
  status: number;
  body: unknown;
}

/** What a handler gives when something else than JSON answers: it lies at another place on the server. */
export class Redirect {
  constructor(readonly place: string) {}
}

/** What a handler throws to answer an error. */
export class ServiceError extends Error {
  constructor(
    readonly status: number,
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}

export async function answer(
  routes: Routes | undefined,
  request: Omit<ServiceRequest, 'params'>,
): Promise<Reply> {
  for (const [route, handler] of Object.entries(routes ?? {})) {
    const params = match(route, request);
    if (!params) continue;
    try {
      return { status: 200, body: await handler({ ...request, params }) };
    } catch (error) {
      if (error instanceof ServiceError) {
        return { status: error.status, body: { code: error.code, message: error.message } };
      }
      throw error;
    }
  }
  return { status: 404, body: { code: 'NOT_FOUND', message: `没有 ${request.method} ${request.path}` } };
}

function match(route: string, { method, path }: Pick<ServiceRequest, 'method' | 'path'>) {
  const [routeMethod, pattern = ''] = route.split(' ');
  if (routeMethod !== method) return undefined;
  const wanted = pattern.split('/');
  const given = path.split('/');
  if (wanted.length !== given.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, part] of wanted.entries()) {
    const value = given[index] ?? '';
    if (part.startsWith(':')) params[part.slice(1)] = decodeURIComponent(value);
    else if (part !== value) return undefined;
  }
  return params;
}
