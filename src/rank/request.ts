import { RequestError, type JsonRequest } from '#/common/utils/requestJson';
import { requestSigned } from '#/common/utils/requestSigned';
import { asText, readRecord } from '#/host/json';
import { goPage } from '#/host/kitestack';
import { nativeModule } from '#/host/nativeModules';

const LOG_OUT = 'cmp://com.qz.tov.uc_component/logout';

/**
 * Sends a request in the name of the signed-in user. Where the user centre refuses it for a reason that can be mended,
 * it is signed and sent once more.
 */
export async function request(wanted: JsonRequest): Promise<unknown> {
  try {
    return await requestSigned(wanted);
  } catch (error) {
    await mend(error);
    return requestSigned(wanted);
  }
}

/** Throws what it cannot mend. */
async function mend(error: unknown): Promise<void> {
  const userCentre = nativeModule('UcModule');
  switch (refusalIn(error)) {
    case 'UC/NONCE_INVALID':
      return;
    case 'UC/AUTH_TOKEN_EXPIRED':
      if (userCentre && (await userCentre.refreshToken(await userCentre.getRefreshToken()))) return;
      throw new Error('refresh token fail');
    case 'UC/AUTH_INVALID_TIMESTAMP':
      if (await userCentre?.updateServerTime()) return;
      throw new Error('update server time fail');
    case 'UC/AUTH_INVALID_TOKEN':
      goPage(LOG_OUT);
      throw error;
    default:
      throw error;
  }
}

function refusalIn(error: unknown): string | undefined {
  if (!(error instanceof RequestError) || (error.code !== 401 && error.code !== 500)) return undefined;
  return asText(readRecord(error.data)?.code);
}
