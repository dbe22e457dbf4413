/*
 * The release bundles of all components for Android and iOS with their pictures, in build/bundles, each also
 * compiled for the phone's script engine, which refuses what it cannot run. Says what each weighs beside the bare
 * toolkit. With --quick the compiler leaves the code as it is: for tests, not for phones.
 */
import { execFile } from 'node:child_process';
import { cpSync, mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { promisify } from 'node:util';
import { installMissing } from './install.mjs';

const PLATFORMS = ['android', 'ios'];
const OUT = 'build/bundles';
const GALLERY = 'simulator/gallery/index.ts';
const OPTIMISED = process.argv.includes('--quick') ? '-O0' : '-O';
const COMPILERS = { linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' };

await installMissing();
const { default: Metro } = await import('metro');
const { build: bundle } = await import('metro/private/shared/output/bundle');
const { default: names } = await import('@react-native/assets-registry/path-support.js');
const config = { ...(await Metro.loadConfig({ cwd: process.cwd() })), reporter: { update() {} } };
// One for all bundles, because it reads what they share only once.
const server = await Metro.runMetro(config, { watch: false });

async function build(platform, name, entryFile, dev = false) {
  const request = { entryFile, platform, dev, minify: !dev };
  const { code, assets } = await bundle(server, request, { withAssets: true });
  const out = path.join(OUT, platform, `${name}.js`);
  mkdirSync(path.dirname(out), { recursive: true });
  writeFileSync(out, code);
  for (const picture of assets) {
    picture.scales.forEach((scale, index) =>
      cpSync(picture.files[index], path.join(OUT, platform, placeOf(platform, picture, scale))),
    );
  }
  return { out, size: Buffer.byteLength(code) };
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
    OPTIMISED,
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
    for (const id of readdirSync('src/components')) {
      const { out, size } = await build(platform, id, `src/components/${id}/index.ts`);
      const times = (size / bare.size).toFixed(2);
      console.log(`  ${id.padEnd(40)} ${kilobytes(size)}, ${times} × the toolkit`);
      compiling.push(compile(out));
    }
    // No component, but a page that shows all shared widgets as phones do.
    await build(platform, 'gallery', GALLERY);
  }
  // With the toolkit's own warnings. One system has to do: it takes long to translate.
  await build('android', 'gallery-dev', GALLERY, true);
  await Promise.all(compiling);
  console.log('The script engine takes them all.');
} catch (error) {
  console.error(error);
  process.exit(1);
}
// The bundler would keep the process alive.
process.exit(0);
