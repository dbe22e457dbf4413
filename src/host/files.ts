import { hostAnswer } from './hostAnswer';
import { claim } from './claim';
import { asText, readRecord } from './json';

/**
 * The address of a stored file, empty where there is none. Pictures come in the size (in pixels) that is asked for.
 * It already holds a query: more goes on with "&".
 */
export function getUrlForDentryId(dentryId: string, size?: number): Promise<string> {
  return hostAnswer('tov_cs', 'getDownLoadUrlByDentryId', (service, ok) =>
    service.getDownLoadUrlByDentryId({ dentryId, size }, ok),
  ).catch(() => '');
}

/** A report of an upload that waits for a token. */
const TOKEN_WANTED = 1;

interface Upload {
  serviceName: string;
  /** The file, as the host knows it. */
  uuid: string;
  remoteDstPath: string;
}

/**
 * Sends a file of the phone to the content service, and gives the id under which that stores it. `tokenFor` gets what
 * the host tells of the upload and gives the token that it needs.
 */
export function uploadFile(
  upload: Upload,
  tokenFor: (upload: Record<string, unknown>) => Promise<unknown>,
): Promise<string> {
  return new Promise((resolve, reject) => {
    const transfer = globalThis.qzHost.QzInstances.tov_cs_transition;
    if (!transfer) throw new Error('The host sends no files');
    const sending = transfer
      .upload({ ...upload, tag: '', scope: 1 })
      .progress(({ type, key = '', returnMessage }) => {
        if (type !== TOKEN_WANTED) return;
        tokenFor(readRecord(returnMessage) ?? {})
          .then((detailParam) => transfer.transmitTokenInfo({ key, result: 'true', detailParam }))
          // Without its token the upload would never end.
          .catch(reject);
      });
    sending.then(({ returnMessage }) => {
      const dentryId = asText(readRecord(returnMessage)?.dentry_id);
      if (dentryId) resolve(dentryId);
      else reject(new Error('The file was not stored'));
    }, reject);
  });
}

/**
 * Has the user choose photos of the phone, up to a number, and gives them as the host knows them. Nothing where the
 * host has none to show; it rejects when the user turns back, or has tapped twice.
 */
export async function choosePhotos(most: number): Promise<readonly string[] | undefined> {
  if (!claim('photos', most)) throw new Error('The photos are on their way');
  const photos = globalThis.qzHost.QzInstances.tov_photoselector;
  return (await photos?.select({ previewZoom: {}, multi: most }))?.file;
}

/** Makes a folder where there is none, and tells whether it is there now. */
export function createDirectory(path: string): Promise<boolean> {
  return hostAnswer('tov_filemanager', 'create', (service, ok, fail) =>
    service.create({ path }, ok, fail),
  ).then(yes, no);
}

export function isFileExist(path: string): Promise<boolean> {
  return hostAnswer('tov_filemanager', 'getFileInfo', (service, ok, fail) =>
    service.getFileInfo({ path, showChildFile: false }, ok, fail),
  ).then(yes, no);
}

const yes = () => true;
const no = () => false;
