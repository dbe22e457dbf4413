import type { ActionTypes } from '../constants/ActionTypes';

/** A photo for an honour. */
export interface HonorPhoto {
  /** As the host knows it. */
  readonly uuid: string;
  /** As the content service knows it; missing until that has it. */
  readonly dentryId?: string;
}

/** The honour that a user is about to post. It outlives its page, and so do uploads. */
export interface HonorPostState {
  /** Somebody is writing it now. */
  readonly isOpen: boolean;
  readonly isRequesting: boolean;
  readonly photos: readonly HonorPhoto[];
}

type Types = typeof ActionTypes;

export type HonorPostAction =
  /** The editor opens, and closes. */
  | { type: Types['HONOR_MOUNT_ACTION'] | Types['HONOR_UNMOUNT_ACTION'] }
  | { type: Types['HONOR_REQUEST_UPLOAD_IMAGE']; uuids: readonly string[] }
  /** A photo without an id could not be sent. */
  | { type: Types['HONOR_FINISH_UPLOAD_IMAGE']; photo: HonorPhoto }
  | { type: Types['HONOR_REMOVE_IMAGE']; uuid: string }
  | { type: Types['HONOR_REQUEST_POST'] }
  /** With the photos that are part of an honour now. */
  | { type: Types['HONOR_FINISH_POST']; posted: readonly HonorPhoto[] };

export function honorPost(
  state: HonorPostState = { isOpen: false, isRequesting: false, photos: [] },
  action: HonorPostAction,
): HonorPostState {
  const { photos } = state;
  const without = (uuid: string) => photos.filter((photo) => photo.uuid !== uuid);
  switch (action.type) {
    case 'HONOR_MOUNT_ACTION':
      return { ...state, isOpen: true };
    case 'HONOR_UNMOUNT_ACTION':
      return { ...state, isOpen: false };
    case 'HONOR_REQUEST_UPLOAD_IMAGE': {
      const added = action.uuids.filter((uuid) => !photos.some((photo) => photo.uuid === uuid));
      return { ...state, photos: [...photos, ...added.map((uuid) => ({ uuid }))] };
    }
    case 'HONOR_FINISH_UPLOAD_IMAGE': {
      const { photo } = action;
      // One that was taken out stays out.
      const done = photos.map((listed) => (listed.uuid === photo.uuid ? photo : listed));
      return { ...state, photos: photo.dentryId ? done : without(photo.uuid) };
    }
    case 'HONOR_REMOVE_IMAGE':
      return { ...state, photos: without(action.uuid) };
    case 'HONOR_REQUEST_POST':
      return { ...state, isRequesting: true };
    case 'HONOR_FINISH_POST':
      return {
        ...state,
        isRequesting: false,
        photos: photos.filter((photo) => !action.posted.includes(photo)),
      };
    default:
      return state;
  }
}
