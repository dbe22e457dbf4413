import pick from 'lodash/pick';
import { DebugLog } from '#/common/utils/DebugLog';
import { Toast } from '#/common/views/widget/Toast';
import { uploadFile } from '#/host/files';
import { readRecord } from '#/host/json';
import { getAppId, getServiceConfig } from '#/host/kitestack';
import { ask } from '../api';
import { ActionTypes } from '../constants/ActionTypes';
import { COMPONENT_ID } from '../constants/COMPONENT_ID';
import { createHonorCategory, findHonorCategory, SCOPE_TYPE } from '../honor/honorCategory';
import { texts } from '../texts';
import { sameSender, type NewsThunk } from './configureStore';
import { fetchHonorList } from './honorListActions';
import type { HonorPhoto, HonorPostAction } from './honorPost';

/** Adds photos to the honour and sends them to the content service, all at once. */
export function uploadImages(uuids: readonly string[]): NewsThunk<void> {
  return (dispatch) => {
    dispatch({ type: ActionTypes.HONOR_REQUEST_UPLOAD_IMAGE, uuids });
    for (const uuid of uuids) void dispatch(uploadHonorPhoto(uuid));
  };
}

function uploadHonorPhoto(uuid: string): NewsThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const type = ActionTypes.HONOR_FINISH_UPLOAD_IMAGE;
    const isWanted = () => getState().honorPost.photos.some((photo) => photo.uuid === uuid);
    const tokenFor = async (upload: Record<string, unknown>) => {
      if (!isWanted()) throw new Error('The photo was taken out');
      return requestUploadToken(upload);
    };
    try {
      const { new_cs_server_name: serviceName = '' } = await getServiceConfig(COMPONENT_ID);
      const remoteDstPath = `/${serviceName}/${(await getAppId()) ?? 'noappid'}/${uuid}`;
      const dentryId = await uploadFile({ serviceName, uuid, remoteDstPath }, tokenFor);
      dispatch({ type, photo: { uuid, dentryId } });
    } catch (error) {
      DebugLog.log('uploadHonorPhoto error %o', error);
      if (isWanted()) Toast.show(texts.honorPost.uploadFail);
      dispatch({ type, photo: { uuid } });
    }
  };
}

async function requestUploadToken(upload: Record<string, unknown>) {
  const { token_type, path, dentryId: dentry_id, params } = upload;
  const body = { token_type, path, dentry_id, scope: 1, params };
  const answer = readRecord(await ask('news_url', { method: 'POST', path: 'cs/tokens', body }));
  return pick(answer, ['token', 'policy', 'date_time', 'expire_at']);
}

export function removeImage({ uuid }: HonorPhoto): HonorPostAction {
  return { type: ActionTypes.HONOR_REMOVE_IMAGE, uuid };
}

/** Posts an honour, whose description is markup, and tells whether that went well. */
export function postHonor(
  honorScopeID: string,
  title: string,
  description: string,
  photos: readonly HonorPhoto[],
  bizContextId?: string,
): NewsThunk<Promise<boolean>> {
  return async (dispatch, getState) => {
    const isSameSender = sameSender({ getState });
    dispatch({ type: ActionTypes.HONOR_REQUEST_POST });
    try {
      let category = await findHonorCategory(honorScopeID, bizContextId);
      if (!category && (await isSameSender()))
        category = await createHonorCategory(honorScopeID, bizContextId);
      const pictures = photos.map(
        ({ dentryId }) => `<p><img data-src="${dentryId}" width="320" height="240"></p>`,
      );
      const body = {
        title,
        summary: title,
        content: `<p>${description}${pictures.join('')}</p>`,
        categories: [category],
        thumbnail: photos[0]?.dentryId ?? '',
        layout: 2,
        scope_id: honorScopeID,
        scope_type: SCOPE_TYPE,
      };
      // The next user would sign what this one has written.
      if (!(await isSameSender())) throw new Error('The user has changed');
      await ask('news_url', { method: 'POST', path: 'news', body, bizContextId });
    } catch (error) {
      DebugLog.log('postHonor error %o', error);
      dispatch({ type: ActionTypes.HONOR_FINISH_POST, posted: [] });
      return false;
    }
    dispatch({ type: ActionTypes.HONOR_FINISH_POST, posted: photos });
    void dispatch(fetchHonorList(honorScopeID, 'REFRESHING', bizContextId));
    return true;
  };
}
