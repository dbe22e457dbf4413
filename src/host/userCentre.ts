import { hostAnswer, reasonOf } from './hostAnswer';
import { asText, readRecord } from './json';

/** The headers with which a request counts as one of the signed-in user. They must not reach a log. */
export interface UcHeader {
  Authorization?: string;
}

/** Signs a request to exactly that address. For guests the host may refuse, so the log notes it as no fault. */
export async function getUcHeader(url: string, method = 'GET'): Promise<UcHeader> {
  const answer = await hostAnswer('tov_uc', 'getMACContent', (service, ok, fail) =>
    service.getMACContent({ url, method }, ok, fail),
  ).catch((error: unknown) => {
    console.info(`The host does not sign ${method} ${url.split('?')[0]}:`, reasonOf(error));
    throw error;
  });
  // Hosts may escape the quotes in it once too often, or break its lines. A header has one line.
  const Authorization = asText(readRecord(answer)?.returnMessage)?.replace(/[\\\0\r\n]/g, '');
  return Authorization ? { Authorization } : {};
}
