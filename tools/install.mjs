import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

const NODE = '20.19';
/** Holds the id of the process that installs. */
const TURN = 'build/installing';

/** Installs the packages where some are missing or have another version than the lock file says. */
export async function installMissing() {
  if (process.versions.node.localeCompare(NODE, 'en', { numeric: true }) < 0) {
    console.error(`This needs Node ${NODE} or newer; here is ${process.versions.node}.`);
    process.exit(1);
  }
  if (isInstalled()) return;
  console.log('Installing packages, which takes a minute the first time …');
  await takeTurn();
  if (!isInstalled()) run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  rmSync(TURN);
}

function isInstalled() {
  const installed = packagesIn('node_modules/.package-lock.json');
  // Optional ones may be for other systems.
  const needed = Object.entries(packagesIn('package-lock.json')).filter(
    ([place, { optional }]) => place && !optional,
  );
  return needed.every(([place, { version }]) => installed[place]?.version === version && existsSync(place));
}

const packagesIn = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {});

/** Waits while another process installs: each begins by removing what is there. */
async function takeTurn() {
  mkdirSync(path.dirname(TURN), { recursive: true });
  for (;;) {
    try {
      return writeFileSync(TURN, String(process.pid), { flag: 'wx' });
    } catch (error) {
      if (error.code !== 'EEXIST') throw error;
    }
    if (isOthersTurn()) await wait(500);
    else rmSync(TURN, { force: true });
  }
}

/** A process that was ended in its turn has left its id behind. */
function isOthersTurn() {
  try {
    return process.kill(Number(readFileSync(TURN, 'utf8')), 0);
  } catch (error) {
    return error.code !== 'ESRCH';
  }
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
