import { installMissing, run } from './install.mjs';

const STEPS = [
  ['Types', 'tsc', '--noEmit'],
  ['Lint', 'eslint', '--max-warnings=0', '--cache', '--cache-location', 'build/eslint', '.'],
  ['Format', 'prettier', '--check', '--log-level=warn', '.'],
  ['Unit tests', 'jest'],
  ['Release bundles', 'node', 'tools/bundle.mjs'],
  ['The bundles on a made-up phone', 'playwright', 'test', '-c', 'phone'],
  ['Browser tests', 'playwright', 'test'],
];

installMissing();
for (const [title, command, ...args] of STEPS) {
  console.log(`\n— ${title}`);
  if (command === 'node') run(command, args);
  else run('npx', ['--no-install', command, ...args]);
}
console.log('\n✓ All checks passed');
