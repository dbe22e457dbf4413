import { execFile } from 'node:child_process';
import { promisify } from 'node:util';
import { installMissing, run } from './install.mjs';

/** Each keeps a core or two busy, so they run side by side. */
const CHECKS = {
  Types: 'tsc --noEmit',
  Lint: 'eslint --max-warnings=0 --cache --cache-location build/eslint .',
  Format: 'prettier --check --log-level=warn .',
  'Release bundles': 'node tools/bundle.mjs --quick',
};
/** Each of these keeps them all busy. */
const TESTS = {
  'Unit tests': 'jest',
  'The bundles on a made-up phone': 'playwright test -c phone',
  'Browser tests': 'playwright test',
};

function programOf(command) {
  const [program, ...args] = command.split(' ');
  return program === 'node' ? [program, args] : ['npx', ['--no-install', program, ...args]];
}

/** Says what a check has found, and gives its title if it failed. */
async function check([title, command]) {
  const options = { maxBuffer: Infinity, shell: process.platform === 'win32' };
  // A failure is an error that holds the same output.
  const result = await promisify(execFile)(...programOf(command), options).catch((error) => error);
  const hasFailed = result instanceof Error;
  console.log(`\n${hasFailed ? '✗' : '—'} ${title}\n${result.stdout}${result.stderr}`.trimEnd());
  return hasFailed ? [title] : [];
}

await installMissing();
console.log(`${Object.keys(CHECKS).join(', ')} …`);
const failed = (await Promise.all(Object.entries(CHECKS).map(check))).flat();
if (failed.length > 0) {
  console.error(`\n✗ ${failed.join(', ')} failed`);
  process.exit(1);
}
for (const [title, command] of Object.entries(TESTS)) {
  console.log(`\n— ${title}`);
  run(...programOf(command));
}
console.log('\n✓ All checks passed');
