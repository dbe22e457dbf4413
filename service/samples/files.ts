/* Stored files by their content ids. They lie on the server that also has the simulator's page. */

const PICTURES = ['safety', 'leader', 'numbers', 'talk', 'code', 'lab', 'world', 'write'];

const idAt = (index: number) => `5a3e9c00-0000-4000-8000-${String(index).padStart(12, '0')}`;

/** The id of a picture; there are only so many, which take turns. */
export const pictureId = (index: number) => idAt(index % PICTURES.length);

/** Files of other kinds. */
export const FILES = { video: idAt(100), recording: idAt(101), document: idAt(102) };

const PLACES = new Map([
  ...PICTURES.map((name, index) => [idAt(index), `/simulator/samples/${name}@2x.png`] as const),
  [FILES.video, '/simulator/samples/wave.webm'],
  [FILES.recording, '/simulator/samples/chime.wav'],
  [FILES.document, '/simulator/samples/notice.html'],
]);

export function placeOf(dentryId: string | null): string | undefined {
  const id = dentryId ?? '';
  // The shop's pictures have their names for ids.
  return /^shop_\w+$/.test(id) ? `/simulator/samples/${id}@2x.png` : PLACES.get(id);
}

/** A file whose download breaks off half way. */
export const BROKEN_FILE = idAt(404);
