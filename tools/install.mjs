import { spawnSync } from 'node:child_process';
import { statSync } from 'node:fs';

const NODE = 20;

const changed = (file) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;

/** Installs the packages where they are missing or older than the lock file says. */
export function installMissing() {
  if (Number(process.versions.node.split('.')[0]) < NODE) {
    console.error(`This needs Node ${NODE} or newer; here is ${process.versions.node}.`);
    process.exit(1);
  }
  if (changed('node_modules/.package-lock.json') >= changed('package-lock.json')) return;
  console.log('Installing packages, which takes a minute the first time …');
  run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
}

/** Runs a command to its end; a failure ends this process too. */
export function run(command, args, env = {}) {
  const { status, error } = spawnSync(command, args, {
    stdio: 'inherit',
    shell: process.platform === 'win32',
    env: { ...process.env, ...env },
  });
  if (status === 0) return;
  console.error(`\n✗ ${command} ${args.join(' ')} failed${error ? `: ${error.message}` : ''}`);
  process.exit(status ?? 1);
}
