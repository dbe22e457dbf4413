import { countLogIns } from '#/host/user';
import { RequestError } from './requestJson';

/** Asks once more what was refused because the session had run out, where that was renewed meanwhile. */
export async function inSession<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const logIns = countLogIns();
  try {
    return await ask();
  } catch (error) {
    const isRefused = error instanceof RequestError && error.code === 401;
    if (!isRefused || countLogIns() === logIns) throw error;
    return ask();
  }
}
