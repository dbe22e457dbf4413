import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { waitFor } from '@testing-library/react-native';
import Watcher from 'metro-file-map/private/watchers/FallbackWatcher';
import { allowGoneFolders } from './allowGoneFolders';

const OPTIONS = { globs: ['**/*.ts'], dot: true, ignored: null, watchmanDeferStates: [] };

const root = fs.mkdtempSync(path.join(os.tmpdir(), 'folders-'));
const watcher = new Watcher(root, OPTIONS);

afterAll(async () => {
  jest.restoreAllMocks();
  await watcher.stopWatching();
  fs.rmSync(root, { recursive: true });
});

test('the bundler bears a folder that goes before it is watched, and watches it when it comes again', async () => {
  const folder = path.join(root, 'scratch');
  const seen: string[] = [];
  watcher.onFileEvent(({ relativePath }) => void seen.push(relativePath));
  await watcher.startWatching();

  allowGoneFolders();
  const { watch } = fs;
  const givenUp = jest.fn();
  const late = jest.spyOn(fs, 'watch').mockImplementationOnce((...request) => {
    fs.rmdirSync(folder);
    return watch(...request).on('close', givenUp);
  });
  fs.mkdirSync(folder);
  await waitFor(() => expect(givenUp).toHaveBeenCalled());

  fs.mkdirSync(folder);
  await waitFor(() => expect(late).toHaveBeenCalledTimes(2));
  fs.writeFileSync(path.join(folder, 'new.ts'), '');
  await waitFor(() => expect(seen).toContain('scratch/new.ts'));
});
