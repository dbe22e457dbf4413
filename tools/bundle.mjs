/*
 * The release bundles of all components for Android and iOS with their pictures, in build/bundles, each also
 * compiled for the phone's script engine, which refuses what it cannot run. Says what each weighs beside the bare
 * toolkit. With --quick it is compiled only to see that it can be.
 */
import { execFile } from 'node:child_process';
import { cpSync, mkdirSync, readdirSync, rmSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { promisify } from 'node:util';
import { installMissing } from './install.mjs';

const PLATFORMS = ['android', 'ios'];
const OUT = 'build/bundles';
/** What leads from the lines that errors name to those of the sources. It is not for phones. */
const MAPS = 'build/maps';
const GALLERY = 'simulator/gallery/index.ts';
const IS_QUICK = process.argv.includes('--quick');
const COMPILERS = { linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' };

await installMissing();
const { default: Metro } = await import('metro');
const { build: bundle } = await import('metro/private/shared/output/bundle');
const { default: names } = await import('@react-native/assets-registry/path-support.js');
const config = { ...(await Metro.loadConfig({ cwd: process.cwd() })), reporter: { update() {} } };
// One for all bundles, because it reads what they share only once.
const server = await Metro.runMetro(config, { watch: false });

/**
 * What the phone's script engine runs best: classes as they stand, and each import looked up once. Either setting may be
 * left out where a newer bundler no longer knows it.
 */
const RELEASE = {
  dev: false,
  unstable_transformProfile: 'hermes-stable',
  customTransformOptions: { unstable_memoizeInlineRequires: true },
};

// What is no longer packaged must not go along, and old maps would lead astray.
for (const made of [OUT, MAPS]) rmSync(made, { recursive: true, force: true });

async function build(platform, name, entryFile, options = RELEASE) {
  const request = { entryFile, platform, sourcePaths: 'url-server', ...options };
  const { code, map, assets } = await bundle(server, request, { withAssets: true });
  const out = write(path.join(OUT, platform, `${name}.js`), code);
  if (!IS_QUICK) write(path.join(MAPS, platform, `${name}.map`), map);
  for (const picture of assets) {
    picture.scales.forEach((scale, index) =>
      cpSync(picture.files[index], path.join(OUT, platform, placeOf(platform, picture, scale))),
    );
  }
  return out;
}

function write(file, text) {
  mkdirSync(path.dirname(file), { recursive: true });
  writeFileSync(file, text);
  return file;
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

/** Tells what the bundle weighs then. */
async function compile(file) {
  const compiled = file.replace(/js$/, 'hbc');
  const compiler = path.join('node_modules/hermes-compiler/hermesc', COMPILERS[process.platform]);
  await promisify(execFile)(compiler, [
    IS_QUICK ? '-O0' : '-O',
    '-w',
    '-emit-binary',
    '-out',
    compiled,
    file,
  ]);
  const { size } = statSync(compiled);
  // Nobody is to take it to a phone.
  if (IS_QUICK) rmSync(compiled);
  return size;
}

const kilobytes = (size) => `${Math.round(size / 1024)} KB`;

try {
  const compiling = [];
  for (const platform of PLATFORMS) {
    const bare = await compile(await build(platform, 'bare', 'tools/bare.ts'));
    console.log(`${platform.padEnd(7)} the bare toolkit: ${kilobytes(bare)}`);
    const weigh = async (id, file) => {
      const size = await compile(file);
      console.log(
        `${platform.padEnd(7)} ${id}: ${kilobytes(size)}, ${(size / bare).toFixed(2)} × the toolkit`,
      );
    };
    for (const id of readdirSync('src/components')) {
      compiling.push(weigh(id, await build(platform, id, `src/components/${id}/index.ts`)));
    }
    // No component, but a page that shows all shared widgets as phones do.
    await build(platform, 'gallery', GALLERY);
  }
  // With the toolkit's own warnings. One system has to do: it takes long to translate.
  await build('android', 'gallery-dev', GALLERY, { dev: true });
  await Promise.all(compiling);
  console.log('The script engine takes them all.');
} catch (error) {
  console.error(error);
  process.exit(1);
}
// The bundler would keep the process alive.
process.exit(0);
