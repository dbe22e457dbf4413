import { countLogIns } from '#/host/user';
import { getUcHeader } from '#/host/userCentre';
import { requestJson, RequestError, type JsonRequest } from './requestJson';

/**
 * Sends a request in the name of the signed-in user. Where the host signs for nobody it rejects, unless `isForGuests`.
 *
 * A question that is refused because the session had run out is asked once more where that was renewed meanwhile.
 */
export async function requestSigned(request: JsonRequest, isForGuests = false): Promise<unknown> {
  const { address, method } = request;
  const send = async () => {
    const signature = await getUcHeader(address, method).catch((error: unknown) => {
      if (isForGuests) return {};
      throw error;
    });
    return requestJson({ ...request, headers: { ...signature, ...request.headers } });
  };
  const logIns = countLogIns();
  try {
    return await send();
  } catch (error) {
    const isRefused = error instanceof RequestError && error.code === 401;
    if (!isRefused || method !== 'GET' || countLogIns() === logIns) throw error;
    return send();
  }
}
