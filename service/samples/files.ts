/* Stored files by their content ids. They lie on the server that also has the simulator's page. */

const PICTURES = ['safety', 'leader', 'numbers', 'talk', 'code', 'lab', 'world', 'write'];

const idAt = (index: number) => `5a3e9c00-0000-4000-8000-${String(index).padStart(12, '0')}`;

/** The id of a picture; there are only so many, which take turns. */
export const pictureId = (index: number) => idAt(index % PICTURES.length);

export function placeOf(dentryId: string | null): string | undefined {
  const name = PICTURES.find((_name, index) => idAt(index) === dentryId);
  return name && `/simulator/samples/${name}@2x.png`;
}
