import { getUcHeader } from '#/host/userCentre';
import { requestJson, type JsonRequest } from './requestJson';

/** Sends a request in the name of the signed-in user; rejects where the host signs for nobody. */
export async function requestSigned(request: JsonRequest): Promise<unknown> {
  const signature = await getUcHeader(request.address, request.method);
  return requestJson({ ...request, headers: { ...signature, ...request.headers } });
}
