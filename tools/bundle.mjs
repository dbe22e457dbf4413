/*
 * The release bundles of all components for Android and iOS with their pictures, in build/bundles, each also
 * compiled for the phone's script engine, which refuses what it cannot run. Says what each weighs beside the bare
 * toolkit.
 */
import { execFile } from 'node:child_process';
import { cpSync, mkdirSync, readdirSync, statSync } from 'node:fs';
import path from 'node:path';
import { promisify } from 'node:util';
import { installMissing } from './install.mjs';

const PLATFORMS = ['android', 'ios'];
const OUT = 'build/bundles';
const COMPILERS = { linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' };

installMissing();
const { default: Metro } = await import('metro');
const { default: names } = await import('@react-native/assets-registry/path-support.js');
const config = { ...(await Metro.loadConfig({ cwd: process.cwd() })), reporter: { update() {} } };

async function build(platform, name, entry) {
  const out = path.join(OUT, platform, `${name}.js`);
  mkdirSync(path.dirname(out), { recursive: true });
  const request = { entry, out, platform, dev: false, minify: true, assets: true };
  const { assets } = await Metro.runBuild(config, request);
  for (const picture of assets) {
    picture.scales.forEach((scale, index) =>
      cpSync(picture.files[index], path.join(OUT, platform, placeOf(platform, picture, scale))),
    );
  }
  return { out, size: statSync(out).size };
}

/** Where a bundle on the phone looks for a picture, from the folder that it was loaded from. */
function placeOf(platform, picture, scale) {
  if (platform === 'android') {
    const folder = names.getAndroidResourceFolderName(picture, scale);
    return path.join(folder, `${names.getAndroidResourceIdentifier(picture)}.${picture.type}`);
  }
  const density = scale === 1 ? '' : `@${scale}x`;
  return path.join(names.getBasePath(picture), `${picture.name}${density}.${picture.type}`);
}

async function compile(file) {
  const compiler = path.join('node_modules/hermes-compiler/hermesc', COMPILERS[process.platform]);
  await promisify(execFile)(compiler, [
    '-O0',
    '-w',
    '-emit-binary',
    '-out',
    file.replace(/js$/, 'hbc'),
    file,
  ]);
}

const kilobytes = (size) => `${String(Math.round(size / 1024)).padStart(5)} KB`;

try {
  const compiling = [];
  for (const platform of PLATFORMS) {
    const bare = await build(platform, 'bare', 'tools/bare.ts');
    console.log(`${platform}: the bare toolkit weighs ${kilobytes(bare.size).trim()}`);
    // For the pictures of all shared widgets that phone/draw.ts makes.
    await build(platform, 'gallery', 'simulator/gallery/index.ts');
    for (const id of readdirSync('src/components')) {
      const { out, size } = await build(platform, id, `src/components/${id}/index.ts`);
      const times = (size / bare.size).toFixed(2);
      console.log(`  ${id.padEnd(40)} ${kilobytes(size)}, ${times} × the toolkit`);
      compiling.push(compile(out));
    }
  }
  await Promise.all(compiling);
  console.log('The script engine takes them all.');
} catch (error) {
  console.error(error);
  process.exit(1);
}
// The bundler would keep the process alive.
process.exit(0);
