import { readFileSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { dirname, join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { hospitals } from './data/hospitals';
import { document } from './documents';
import { xray } from './xrays';

/** Draws the pictures that the back ends would hold: logos, covers, banners and portraits. */

const folderOf = (name: string): string => dirname(require.resolve(`${name}/package.json`));

const faces = ['400Regular', '600SemiBold', '700Bold'].map((face) =>
  join(folderOf('@expo-google-fonts/sarabun'), face, `Sarabun_${face}.ttf`),
);

const BLUE = '#0265AA';
const GREEN = '#00A59B';
const GREY = '#8AA0AE';

const text = (x: number, y: number, size: number, weight: number, fill: string, content: string, anchor = 'start') =>
  `<text x="${x}" y="${y}" font-family="Sarabun" font-size="${size}" font-weight="${weight}" fill="${fill}" ` +
  `text-anchor="${anchor}">${content
    .replaceAll('&', '&amp;')
    // The renderer misplaces what follows a Thai "am" unless the vowel comes as its two signs.
    .replaceAll('ำ', 'ํา')}</text>`;

const lucide = (name: string): string => {
  const source = readFileSync(join(folderOf('lucide-static'), 'icons', `${name}.svg`), 'utf8');
  return source.slice(source.indexOf('>', source.indexOf('<svg')) + 1, source.lastIndexOf('</svg>'));
};

const icon = (name: string, x: number, y: number, size: number, stroke: string, width = 1.4) =>
  `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 24})" fill="none" stroke="${stroke}" ` +
  `stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round">${lucide(name)}</g>`;

interface Theme {
  icon: string;
  /** From the light ground to the strong colour. */
  colours: [ground: string, middle: string, strong: string];
  person: [number: number, isDoctor?: boolean];
  th?: [string, string];
  en?: [string, string];
}

const themes: Record<string, Theme> = {
  heart: {
    icon: 'heart-pulse',
    colours: ['#FFEDEA', '#FFC9C0', '#E4593F'],
    person: [3],
    th: ['หัวใจแข็งแรง เริ่มวันนี้', 'คัดกรองหัวใจ ลดสูงสุด 25%'],
    en: ['A strong heart starts today', 'Heart screening, up to 25% off'],
  },
  checkup: {
    icon: 'clipboard-check',
    colours: ['#E6F3FB', '#B5DCF3', BLUE],
    person: [2, true],
    th: ['ตรวจสุขภาพประจำปี', 'รู้ก่อน ดูแลได้ก่อน'],
    en: ['Your annual check-up', 'Know early, care early'],
  },
  vaccine: {
    icon: 'syringe',
    colours: ['#E2F6F4', '#A9E2DD', GREEN],
    person: [5, true],
    th: ['วัคซีนไข้หวัดใหญ่มาแล้ว', 'ฉีดได้ทุกสาขา ไม่ต้องนัดหมาย'],
    en: ['Flu vaccines are here', 'At every hospital, no booking'],
  },
  sleep: { icon: 'moon-star', colours: ['#ECEBFA', '#C6C2F0', '#544BB5'], person: [0] },
  food: { icon: 'leafy-green', colours: ['#EEF7E4', '#CBE6AC', '#4D8C2B'], person: [6] },
  child: { icon: 'baby', colours: ['#FFF3DF', '#FFDDA3', '#D98412'], person: [1] },
  bone: { icon: 'bone', colours: ['#F1F0EC', '#D8D3C4', '#7C6F4E'], person: [7] },
  lungs: { icon: 'wind', colours: ['#E8F1F5', '#BDD6E1', '#3F7C94'], person: [9] },
  eye: { icon: 'eye', colours: ['#E6F5F8', '#ACDDE6', '#1E8397'], person: [4] },
  dental: { icon: 'smile', colours: ['#E5F7FB', '#B0E3EF', '#1887A8'], person: [8] },
  ear: { icon: 'ear', colours: ['#FDF0EA', '#F6CDB8', '#B9623A'], person: [11] },
  skin: { icon: 'hand', colours: ['#FCEFF1', '#F5C9D1', '#B4536A'], person: [10] },
  women: { icon: 'flower-2', colours: ['#FBEDF6', '#F0C4E0', '#A9447F'], person: [12] },
  brain: { icon: 'brain', colours: ['#EFEDF8', '#CFC8EB', '#6A55A8'], person: [13, true] },
  exercise: { icon: 'dumbbell', colours: ['#FFF1E8', '#FFD0B1', '#DB6A22'], person: [15] },
};

interface Drawing {
  width: number;
  height: number;
  svg: string;
}

const ground = (width: number, height: number, [light, middle]: Theme['colours']): string => `
  <defs><linearGradient id="g" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${middle}"/></linearGradient></defs>
  <rect width="${width}" height="${height}" fill="url(#g)"/>
  <circle cx="${width * 0.95}" cy="${height * 0.05}" r="${height * 0.42}" fill="#fff" opacity=".35"/>
  <path d="M0 ${height * 0.8}C${width * 0.25} ${height * 0.62} ${width * 0.5} ${height} ${width} ${height * 0.72}V${height}H0Z" fill="#fff" opacity=".45"/>
  <path d="M0 ${height * 0.92}C${width * 0.3} ${height * 0.74} ${width * 0.6} ${height * 1.05} ${width} ${height * 0.86}V${height}H0Z" fill="${middle}" opacity=".7"/>`;

const medallion = (name: string, x: number, y: number, radius: number, strong: string): string => `
  <circle cx="${x}" cy="${y + radius * 0.06}" r="${radius * 1.02}" fill="${strong}" opacity=".14"/>
  <circle cx="${x}" cy="${y}" r="${radius}" fill="#fff"/>
  ${icon(name, x, y, radius * 1.15, strong)}`;

const HAIR = ['#2B2320', '#3E2A1F', '#1F1B1A', '#6B6762'];
const SKIN = ['#F1C9A5', '#E3B189', '#D39C73', '#F5D6B8'];

/** A person who is always the same for the same number; even numbers wear long hair, doctors a white coat. */
export const person = (number: number, shirt?: string): string => {
  const hair = HAIR[number % HAIR.length];
  const skin = SKIN[(number >> 1) % SKIN.length];
  const long = number % 2 === 0 ? `<path d="M118 190c-8-90 34-124 82-124s90 34 82 124l6 70H112Z" fill="${hair}"/>` : '';
  const coat = `
  <path d="M160 288l40 56-22 56h-30ZM240 288l-40 56 22 56h30Z" fill="#EAF1F5"/>
  <path d="M150 300c0 50 20 62 20 80M250 300c0 30-6 40-6 56" fill="none" stroke="${BLUE}" stroke-width="7" stroke-linecap="round"/>
  <circle cx="244" cy="364" r="10" fill="${BLUE}"/>`;
  return `${long}
  <path d="M60 400c4-84 62-112 140-112s136 28 140 112Z" fill="${shirt ?? '#fff'}"/>
  <path d="M164 290l36 ${shirt ? 24 : 50} 36-${shirt ? 24 : 50}-8-40h-56Z" fill="${skin}"/>${shirt ? '' : coat}
  <ellipse cx="200" cy="180" rx="62" ry="76" fill="${skin}"/>
  <path d="M134 176c-6-66 26-98 66-98s74 30 66 98c-10-34-30-50-56-54-30 14-62 16-76 54Z" fill="${hair}"/>
  <circle cx="176" cy="184" r="5" fill="#2B2320"/><circle cx="224" cy="184" r="5" fill="#2B2320"/>
  <path d="M178 218c14 12 30 12 44 0" fill="none" stroke="#A5533E" stroke-width="5" stroke-linecap="round"/>`;
};

/** Somebody whom the picture is about, standing on its lower edge, with the sign of the theme at one side. */
const scene = (theme: Theme, width: number, height: number, x: number, side: -1 | 1): string => {
  const [number, isDoctor] = theme.person;
  const strong = theme.colours[2];
  const size = height * 0.9;
  return `${ground(width, height, theme.colours)}
  <circle cx="${x}" cy="${height - size * 0.46}" r="${size / 2}" fill="#fff" opacity=".6"/>
  <svg x="${x - size / 2}" y="${height - size}" width="${size}" height="${size}" viewBox="0 0 400 400">
    ${person(number, isDoctor ? undefined : strong)}
  </svg>
  ${medallion(theme.icon, x + side * size * 0.39, height - size * 0.68, size * 0.165, strong)}`;
};

const cover = (name: string): Drawing | undefined => {
  const theme = themes[name];
  return (
    theme && {
      width: 900,
      height: 600,
      svg: scene(theme, 900, 600, 490, -1),
    }
  );
};

const split = (name: string): [theme: Theme | undefined, lines: [string, string] | undefined] => {
  const [, key, language] = /^(\w+)-(th|en)$/.exec(name) ?? [];
  const theme = themes[key];
  return [theme, theme?.[language as 'th' | 'en']];
};

const banner = (name: string): Drawing | undefined => {
  const [theme, lines] = split(name);
  if (!theme || !lines) return undefined;
  const strong = theme.colours[2];
  return {
    width: 1200,
    height: 675,
    svg:
      scene(theme, 1200, 675, 850, 1) +
      text(56, 305, 50, 700, strong, lines[0]) +
      text(56, 372, 38, 400, '#3B4A54', lines[1]),
  };
};

const announcement = (name: string): Drawing | undefined => {
  const [theme, lines] = split(name);
  if (!theme || !lines) return undefined;
  const strong = theme.colours[2];
  return {
    width: 1000,
    height: 1000,
    svg:
      ground(1000, 1000, theme.colours) +
      medallion(theme.icon, 500, 390, 220, strong) +
      text(500, 740, 68, 700, strong, lines[0], 'middle') +
      text(500, 820, 44, 400, '#3B4A54', lines[1], 'middle'),
  };
};

/** The brand's mark with the hospital's place under it. */
const hospital = (key: string): Drawing | undefined => {
  const found = hospitals.find((one) => one.key === key);
  if (!found) return undefined;
  const [colour, mark] =
    found.group === 'sv'
      ? [
          BLUE,
          ['0', '90', '180', '270']
            .map(
              (turn) =>
                `<path transform="rotate(${turn})" d="M0-4C-12-9-14-21-9-28c2-3 16-3 18 0 5 7 3 19-9 24Z" fill="${BLUE}"/>`,
            )
            .join('') + '<circle r="6.5" fill="#FFA840" stroke="#fff" stroke-width="2.5"/>',
        ]
      : [
          GREEN,
          `<g fill="none" stroke-linecap="round"><path d="M-26 26a26 26 0 0 1 52 0" stroke="${GREEN}" stroke-width="8"/><path d="M-12 26a12 12 0 0 1 24 0" stroke="#80C9C4" stroke-width="8"/></g><path d="M0-7c-8-3-11-10-9-21 6 2 8 5 9 9 1-4 3-7 9-9 2 11-1 18-9 21Z" fill="#FFA840"/>`,
        ];
  const [brand, ...place] = found.nickname_en.split(' ');
  return {
    width: 420,
    height: 300,
    svg:
      `<g transform="translate(210 98) scale(2.7)">${mark}</g>` +
      text(210, 236, 58, 700, colour, brand.toUpperCase(), 'middle') +
      text(210, 278, place.join(' ').length > 16 ? 25 : 32, 600, GREY, place.join(' '), 'middle'),
  };
};

const doctor = (id: string): Drawing => ({
  width: 400,
  height: 400,
  svg: `<rect width="400" height="400" fill="#DCEEF8"/>${person(Number(id) || 0)}`,
});

const drawings: Record<string, (name: string) => Drawing | undefined> = {
  cover,
  banner,
  announcement,
  hospital,
  doctor,
  xray,
};

const drawn = new Map<string, Buffer>();

const draw = (path: string): Buffer | undefined => {
  const [, kind, name] = /^\/(\w+)\/([\w-]+)\.png$/.exec(path) ?? [];
  const drawing = drawings[kind]?.(name);
  if (!drawing) return undefined;
  const { width, height, svg } = drawing;
  const source = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${svg}</svg>`;
  const font = { fontFiles: faces, loadSystemFonts: false, defaultFontFamily: 'Sarabun' };
  return new Resvg(source, { font, fitTo: { mode: 'width', value: width } }).render().asPng();
};

/** `path` is what stands below "/files". */
export const picture = (path: string, response: ServerResponse): void => {
  const file = document(path);
  if (file) {
    response.writeHead(200, { 'content-type': 'application/pdf', 'content-length': file.length });
    response.end(file);
    return;
  }
  const png = drawn.get(path) ?? draw(path);
  if (!png) {
    response.writeHead(404).end();
    return;
  }
  drawn.set(path, png);
  response.writeHead(200, { 'content-type': 'image/png', 'cache-control': 'max-age=3600' });
  response.end(png);
};
