import { ServiceError, type Handler, type ServiceRequest } from '../router';

/** The app that asks, as the header names it. */
export function appOf({ headers }: Pick<ServiceRequest, 'headers'>): string {
  const [, app] = /^ORUNA id="(.+)"$/.exec(String(headers['x-oruna-authorization'])) ?? [];
  if (!app) throw new ServiceError(403, 'UNKNOWN_APP', '未知的应用');
  return app;
}

/** For those who name the app that asks. */
export const forApps =
  (handler: Handler): Handler =>
  (request) => {
    appOf(request);
    return handler(request);
  };
