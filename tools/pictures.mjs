/*
 * Draws the packaged pictures. Each folder `res` has a list, pictures.json, that says what each of its PNGs
 * shows; running this again changes nothing. Usage: npm run pictures [folder ...]
 *
 * An entry, by file name: `size` (a number, or width and height), then what is drawn, from back to front:
 *   background  colour of the whole picture      radius  its rounded corners (half the size: a disc)
 *   icon        a name from lucide-static        svg     own markup in a box of 24 x 24, instead of an icon
 *   color       of the strokes                   fill    of the shapes      stroke  width of the lines
 *   inset       room around the icon             turn    degrees
 * A GIF turns once around itself, over and over.
 */
import { mkdir, readFile, readdir, writeFile } from 'node:fs/promises';
import path from 'node:path';
import sharp from 'sharp';

const DENSITIES = [1, 2, 3];
const ICON_BOX = 24;
const GIF_FRAMES = 12;
const GIF_DELAY = 80;

async function markupOf({ icon, svg }) {
  if (svg || !icon) return svg ?? '';
  const file = await readFile(new URL(import.meta.resolve(`lucide-static/icons/${icon}.svg`)), 'utf8');
  return file.slice(file.indexOf('>', file.indexOf('<svg')) + 1, file.lastIndexOf('</svg>'));
}

async function draw(entry, density) {
  const [width, height] = [entry.size].flat().length === 2 ? entry.size : [entry.size, entry.size].flat();
  const { background, radius = 0, color = '#333333', fill = 'none', stroke = 2, inset = 0, turn = 0 } = entry;
  const side = Math.min(width, height) - 2 * inset;
  const scale = side / ICON_BOX;
  const place = `translate(${(width - side) / 2} ${(height - side) / 2}) scale(${scale})`;
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"
    width="${width * density}" height="${height * density}" viewBox="0 0 ${width} ${height}">
    ${background ? `<rect width="${width}" height="${height}" rx="${radius}" fill="${background}"/>` : ''}
    <g transform="${place} rotate(${turn} 12 12)" color="${color}" fill="${fill}" stroke="${color}"
      stroke-width="${stroke}" stroke-linecap="round" stroke-linejoin="round">${await markupOf(entry)}</g></svg>`;
  return sharp(Buffer.from(picture)).png({ compressionLevel: 9, palette: true }).toBuffer();
}

async function drawGif(entry, density) {
  const frames = Array.from({ length: GIF_FRAMES }, (_, frame) =>
    draw({ ...entry, turn: (frame * 360) / GIF_FRAMES }, density),
  );
  return sharp(await Promise.all(frames), { join: { animated: true } })
    .gif({ delay: GIF_DELAY })
    .toBuffer();
}

async function drawFolder(folder) {
  const list = JSON.parse(await readFile(path.join(folder, 'pictures.json'), 'utf8'));
  for (const [file, entry] of Object.entries(list)) {
    const { name, ext } = path.parse(file);
    for (const density of DENSITIES) {
      const suffix = density === 1 ? '' : `@${density}x`;
      const picture = await (ext === '.gif' ? drawGif : draw)(entry, density);
      await writeFile(path.join(folder, `${name}${suffix}${ext}`), picture);
    }
  }
  console.log(`${folder}: ${Object.keys(list).length} pictures`);
}

async function foldersWithLists() {
  const found = [];
  for (const root of ['src', 'simulator']) {
    const files = await readdir(root, { recursive: true });
    found.push(
      ...files
        .filter((file) => path.basename(file) === 'pictures.json')
        .map((file) => path.join(root, path.dirname(file))),
    );
  }
  return found.sort();
}

const wanted = process.argv.slice(2);
for (const folder of wanted.length ? wanted : await foldersWithLists()) {
  await mkdir(folder, { recursive: true });
  await drawFolder(folder);
}
