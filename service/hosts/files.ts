import { Redirect, ServiceError, type Routes } from '../router';
import { placeOf } from '../samples/files';

/** The content service. It leads to where a file lies, whatever size is wanted. */
export const contentService: Routes = {
  'GET /download': ({ query }) => {
    const place = placeOf(query.get('dentryId'));
    if (!place) throw new ServiceError(404, 'NO_FILE', '没有这个文件');
    return new Redirect(place);
  },
};

/** Where the videos of an outside site play. */
export const videoPlayer: Routes = {
  'GET /': ({ query }) => new Redirect(`/simulator/samples/player.html?vid=${query.get('vid') ?? ''}`),
};
