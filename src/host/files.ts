import { hostAnswer } from './hostAnswer';

/**
 * The address of a stored file, empty where there is none. Pictures come in the size (in pixels) that is asked for.
 * It already holds a query: more goes on with "&".
 */
export function getUrlForDentryId(dentryId: string, size?: number): Promise<string> {
  return hostAnswer(globalThis.qzHost.QzInstances.tov_cs, (service, ok) =>
    service.getDownLoadUrlByDentryId({ dentryId, size }, ok),
  );
}
