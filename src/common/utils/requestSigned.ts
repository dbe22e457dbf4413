import { getUcHeader } from '#/host/userCentre';
import { inSession } from './inSession';
import { requestJson, type JsonRequest } from './requestJson';

/** Sends a request in the name of the signed-in user. Where the host signs for nobody it rejects, unless `isForGuests`. */
export async function requestSigned(request: JsonRequest, isForGuests = false): Promise<unknown> {
  const { address, method } = request;
  const send = async () => {
    const signature = await getUcHeader(address, method).catch((error: unknown) => {
      if (isForGuests) return {};
      throw error;
    });
    return requestJson({ ...request, headers: { ...signature, ...request.headers } });
  };
  // What changes something is not sent again: the next user may have logged in.
  return method === 'GET' ? inSession(send) : send();
}
