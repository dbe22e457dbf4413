import type { GalleryPicture, HostServices } from './contract';
import { hostAnswer, tellMissing, tryTo } from './hostAnswer';
import { claim } from './claim';

/* What the host shows over the page. Each rejects when the host says that it cannot. */

/** The picture viewer of iOS, which says nothing. */
export function previewPictures(image_list: readonly string[], index: number): void {
  if (!claim('preview', image_list, index)) return;
  const viewer = globalThis.qzHost.QzInstances.tov_photos;
  if (!viewer) return tellMissing('tov_photos');
  tryTo('show a picture', () => viewer.preview({ image_list: [...image_list], index }));
}

/** The picture viewer of Android. */
export async function startGallery(data: readonly GalleryPicture[]) {
  if (!claim('gallery', data)) return;
  await hostAnswer('tov_gallery', 'start', (service, ok, fail) =>
    service.start({ immersive: true, tapExit: true, position: 0, data: [...data] }, ok, fail),
  );
}

export async function playVideo(video: Parameters<HostServices['tov_vokvideojsbridge']['playVideo']>[0]) {
  const player = globalThis.qzHost.QzInstances.tov_vokvideojsbridge;
  if (!player) throw new Error('The host plays no videos');
  if (claim('play', video)) await player.playVideo(video);
}

export async function openFile(filePath: string, ext: string) {
  if (!claim('file', filePath)) return;
  await hostAnswer('tov_vokfilejsbridge', 'openFile', (service, ok, fail) =>
    service.openFile({ filePath, ext }, ok, fail),
  );
}
