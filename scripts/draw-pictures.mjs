/**
 * Draws the pictures that ship with the app from pictures/manifest.mjs into src/assets/images.
 *
 *   node scripts/draw-pictures.mjs           draws what is missing or has changed
 *   node scripts/draw-pictures.mjs --all     draws everything anew
 *   node scripts/draw-pictures.mjs --check   draws nothing; fails when the source code asks for a picture
 *                                            that the manifest lacks
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join, relative, sep } from 'node:path';
import { fileURLToPath } from 'node:url';
import { LINE_WIDTH, palette, pictures } from '../pictures/manifest.mjs';

const require = createRequire(import.meta.url);
const root = join(dirname(fileURLToPath(import.meta.url)), '..');
const drawings = join(root, 'pictures');
const target = join(root, 'src', 'assets', 'images');
/** Which source each file was last drawn from, so that an unchanged picture is not drawn again. */
const record = join(target, '.drawn.json');

const folderOf = (name) => {
  try {
    return dirname(require.resolve(`${name}/package.json`));
  } catch {
    console.error(`The pictures need the package ${name}; npm install --include=dev installs it`);
    process.exit(1);
  }
};
const renderer = folderOf('@resvg/resvg-js');
const iconSet = join(folderOf('@tabler/icons'), 'icons');
const fontFolder = folderOf('@expo-google-fonts/sarabun');
const fontFiles = ['400Regular', '600SemiBold', '700Bold'].map((face) => join(fontFolder, face, `Sarabun_${face}.ttf`));

const sources = new Map();
const read = (path, what) => {
  if (!sources.has(path)) {
    if (!existsSync(path)) throw new Error(`there is no ${what}`);
    sources.set(path, readFileSync(path, 'utf8'));
  }
  return sources.get(path);
};

/** Colours stay names, "@blue", until a whole picture is put together, so that a drawing can be drawn in others. */
const colour = (name) => (name.startsWith('#') ? name : `@${name}`);

/** Puts in the colours and the words: "@blue" and "{greeting}" of a drawing. */
const dress = (svg, { colors = {}, words = {} }) =>
  svg
    .replace(/@([a-zA-Z]+)/g, (_, name) => {
      const value = palette[colors[name] ?? name];
      if (!value) throw new Error(`the palette has no colour "${name}"`);
      return value;
    })
    .replace(/\{(\w+)\}/g, (_, key) => {
      if (words[key] === undefined) throw new Error(`there are no words for {${key}}`);
      return words[key];
    })
    // The renderer sets the letter after a Thai "am" too far left, unless the vowel comes as its two signs.
    .replace(/([\u0e48-\u0e4b]?)\u0e33/g, '\u0e4d$1\u0e32');

/** The strokes of an icon, on a 24 by 24 grid. `tint` fills the shapes named in `filled` (all of them by default). */
const iconShapes = ({ icon, color, solid, tint, filled, line = LINE_WIDTH }) => {
  const file = `${solid ? 'filled' : 'outline'}/${icon}.svg`;
  const shapes = [...read(join(iconSet, file), `icon ${file}`).matchAll(/<(?:path|circle|rect|line|ellipse)\b[^>]*>/g)]
    .map(([shape]) => shape)
    .filter((shape) => !shape.includes('M0 0h24v24H0z'));
  if (solid) return `<g fill="${colour(color)}">${shapes.join('')}</g>`;
  const under = tint ? shapes.filter((_, i) => !filled || filled.includes(i)).join('') : '';
  return (
    (under && `<g fill="${colour(tint)}" stroke="none">${under}</g>`) +
    `<g fill="none" stroke="${colour(color)}" stroke-width="${line}" stroke-linecap="round" stroke-linejoin="round">` +
    `${shapes.join('')}</g>`
  );
};

const attributes = (text) => Object.fromEntries([...text.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, k, v]) => [k, v]));

/**
 * A drawing may hold icons of the set, <use href="icon:heart" x="" y="" width="" color="" tint=""/>,
 * and other drawings, <use href="drawing:logo" x="" y="" width="" height=""/>.
 * The line of an icon keeps its weight whatever size it is drawn at when `line` gives that weight.
 */
const drawing = (name, inside = []) => {
  if (inside.includes(name)) throw new Error(`the drawing ${name} holds itself`);
  const svg = read(join(drawings, `${name}.svg`), `drawing pictures/${name}.svg`).replace(/<!--[\s\S]*?-->/g, '');
  return svg.replace(/<use\s+href="(icon|drawing):([\w-]+)"([^>]*)\/>/g, (_, kind, key, rest) => {
    const { x = 0, y = 0, width, height = width, color = 'blue', solid, tint, filled, line } = attributes(rest);
    const place = `x="${x}" y="${y}" width="${width}" height="${height}"`;
    if (kind === 'drawing') return drawing(key, [...inside, name]).replace('<svg ', `<svg ${place} `);
    const shapes = iconShapes({
      icon: key,
      color,
      solid: solid !== undefined,
      tint,
      filled: filled?.split(',').map(Number),
      line: line && (Number(line) * 24) / Number(width),
    });
    return `<svg ${place} viewBox="0 0 24 24">${shapes}</svg>`;
  });
};

/** An icon set into another picture at x, y, as wide as `width`; its lines are as heavy as those around it. */
const inset = ({ x, y, width, line = LINE_WIDTH, ...icon }) =>
  `<svg x="${x}" y="${y}" width="${width}" height="${width}" viewBox="0 0 24 24">` +
  `${iconShapes({ ...icon, line: (line * 24) / width })}</svg>`;

const svgOf = (picture) => {
  if (picture.drawing) return dress(drawing(picture.drawing), picture);
  // `box` is the side of the square that shows: below 24 the icon fills the picture, above it stands free.
  const { box = 24, disc, inside } = picture;
  const line = (LINE_WIDTH * Math.min(box, 24)) / 24;
  const start = 12 - box / 2;
  const ground = disc ? `<circle cx="12" cy="12" r="${box / 2}" fill="${colour(disc)}"/>` : '';
  const shapes = disc
    ? inset({ x: 5, y: 5, width: 14, line, ...picture })
    : iconShapes({ line, ...picture }) + (inside ? inset({ line, color: picture.color, ...inside }) : '');
  const frame = `xmlns="http://www.w3.org/2000/svg" viewBox="${start} ${start} ${box} ${box}"`;
  return dress(`<svg ${frame}>${ground}${shapes}</svg>`, picture);
};

const filesBelow = (folder) =>
  readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return path === target ? [] : filesBelow(path);
    return /\.[jt]sx?$/.test(entry.name) ? [path] : [];
  });

/** Every picture that the source code names, with the file that names it. */
const wanted = () =>
  filesBelow(join(root, 'src')).flatMap((path) =>
    [...readFileSync(path, 'utf8').matchAll(/assets\/images\/([\w./-]+\.(?:png|jpe?g|gif|webp))/g)].map(([, name]) => ({
      name,
      by: relative(root, path).split(sep).join('/'),
    })),
  );

const check = () => {
  const missing = wanted().filter(({ name }) => !Object.hasOwn(pictures, name));
  for (const { name, by } of missing) console.error(`${by} asks for ${name}, which pictures/manifest.mjs lacks`);
  for (const [name, picture] of Object.entries(pictures)) {
    try {
      svgOf(picture);
    } catch (error) {
      console.error(`${name}: ${error.message}`);
      missing.push(name);
    }
  }
  if (missing.length) process.exit(1);
  console.log(`Pictures: all ${Object.keys(pictures).length} have a source, and the source code asks for no other.`);
};

/** A half-written file must never pass for a whole one. */
const write = (file, content) => {
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(`${file}.part`, content);
  renameSync(`${file}.part`, file);
};

const draw = async (everything) => {
  const before = !everything && existsSync(record) ? JSON.parse(readFileSync(record, 'utf8')) : {};
  const after = {};
  const engine = JSON.parse(readFileSync(join(renderer, 'package.json'), 'utf8')).version;
  const failures = [];
  let Resvg;
  let drawn = 0;
  for (const [name, picture] of Object.entries(pictures)) {
    const file = join(target, name);
    try {
      const svg = svgOf(picture);
      const mark = createHash('sha256').update(`${engine} ${picture.size} ${svg}`).digest('hex').slice(0, 16);
      if (before[name] !== mark || !existsSync(file)) {
        Resvg ??= (await import('@resvg/resvg-js')).Resvg;
        // Reading the font files takes longer than drawing an icon.
        const fonts = svg.includes('<text') ? fontFiles : [];
        const font = { loadSystemFonts: false, defaultFontFamily: 'Sarabun', fontFiles: fonts };
        const png = new Resvg(svg, { fitTo: { mode: 'width', value: picture.size }, font }).render().asPng();
        write(file, png);
        drawn += 1;
      }
      after[name] = mark;
    } catch (error) {
      failures.push(`${name}: ${error.message}`);
    }
  }
  const dropped = Object.keys(before).filter((name) => !Object.hasOwn(pictures, name));
  for (const name of dropped) rmSync(join(target, name), { force: true });
  write(record, JSON.stringify(after, null, 1));
  if (failures.length) {
    console.error(`Pictures that could not be drawn:\n  ${failures.join('\n  ')}`);
    process.exit(1);
  }
  console.log(`Pictures: ${drawn} drawn, ${Object.keys(pictures).length - drawn} unchanged.`);
};

if (process.argv.includes('--check')) check();
else await draw(process.argv.includes('--all'));
