import { fakeHost } from '#/host/testing/fakeHost';
import { DebugLog } from '../utils/DebugLog';

// Modules may read the page request while they load, so a host is there before any of them.
fakeHost();

// Many tests have services fail and hosts lack things, and each time the log says so. What else it says needs a look.
jest.spyOn(DebugLog, 'log').mockImplementation();
jest.spyOn(console, 'info').mockImplementation();
const { warn } = console;
jest.spyOn(console, 'warn').mockImplementation((...words: unknown[]) => {
  if (!/^The host /.test(String(words[0]))) warn(...words);
});
