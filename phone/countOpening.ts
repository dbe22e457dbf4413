import { readFileSync } from 'node:fs';
import { Session, type Profiler } from 'node:inspector';
import { pathToFileURL } from 'node:url';
import type { Part } from '../tools/bare';
import { textOf } from './NativeViews';
import { partsOf } from './partsOf';
import { BUNDLES, loadPage, type PageOptions } from './startPage';

/** What a page asks for until it shows its first content. */
interface Opening {
  /** Of functions in the bundle. */
  calls: number;
  /** That ran. */
  modules: number;
  /** That the native side created. */
  views: number;
  commits: number;
  /** What then stood in the window. */
  parts: readonly Part[];
}

// How the bundler begins a module. The function that runs it follows.
const MODULE = '__d(';

const session = new Session();
session.connect();
session.post('Profiler.enable');
session.post('Profiler.startPreciseCoverage', { callCount: true, detailed: false });

/** Opens a page until it shows a text, and closes it. The counts are the same in each run and on any machine. */
export async function countOpening(options: PageOptions, content: string): Promise<Opening> {
  let asked = { views: 0, commits: 0 };
  const begin = () => {
    asked = { views: 0, commits: 0 };
    takeCalls();
  };

  let tell: (opening: Opening) => void;
  const opening = new Promise<Opening>((resolve) => (tell = resolve));
  begin();
  const page = loadPage({
    ...options,
    prepare(native) {
      options.prepare?.(native);
      const { views } = native;
      const { createNode, completeRoot } = views.manager;
      views.manager.createNode = (...given) => {
        asked.views++;
        return createNode(...given);
      };
      views.manager.completeRoot = (root, drawn) => {
        asked.commits++;
        completeRoot(root, drawn);
        if (drawn.some((view) => textOf(view).includes(content))) {
          tell({ ...takeCalls(), ...asked, parts: partsOf(views) });
        }
      };
    },
  });
  if (options.ahead) {
    await page.settled();
    begin();
  }
  page.start();
  await opening;
  // It stores what the next visit begins with. What it still does would count for the next page.
  await page.settled();
  page.stop();
  await page.settled();
  return opening;
}

/** What has been called since the last time. */
function takeCalls() {
  let scripts: readonly Profiler.ScriptCoverage[] = [];
  session.post('Profiler.takePreciseCoverage', (_error, { result }) => (scripts = result));
  const counts = { calls: 0, modules: 0 };
  for (const { url, functions } of scripts) {
    if (!url.startsWith(pathToFileURL(BUNDLES).href)) continue;
    const code = readFileSync(new URL(url), 'utf8');
    for (const { ranges } of functions) {
      const [whole] = ranges;
      if (!whole) continue;
      counts.calls += whole.count;
      if (code.endsWith(MODULE, whole.startOffset)) counts.modules += whole.count;
    }
  }
  return counts;
}
