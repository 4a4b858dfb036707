/** Films as a radiographer takes them: pale bones on a dark ground. */

const WIDTH = 900;
const HEIGHT = 1080;

const blurred = (radius: number, content: string) => `<g filter="url(#blur${radius})">${content}</g>`;

const BLURS = [3, 8, 26]
  .map(
    (radius) =>
      `<filter id="blur${radius}" x="-30%" y="-30%" width="160%" height="160%"><feGaussianBlur stdDeviation="${radius}"/></filter>`,
  )
  .join('');

const many = (count: number, draw: (at: number) => string) =>
  Array.from({ length: count }, (_, at) => draw(at)).join('');

const bone = (path: string, opacity = 0.55) =>
  `<path d="${path}" fill="#E9EEF0" fill-opacity="${opacity}" stroke="#FFFFFF" stroke-opacity="${opacity}" stroke-width="6" stroke-linejoin="round"/>`;

const flesh = (path: string, opacity = 0.2) =>
  blurred(26, `<path d="${path}" fill="#C9D3D8" fill-opacity="${opacity}"/>`);

/** The side of the body, on that side of the film: the patient looks at the reader. */
const marker = (side: 'L' | 'R') => {
  const x = side === 'L' ? 786 : 56;
  return (
    `<rect x="${x}" y="56" width="58" height="58" rx="6" fill="#fff" fill-opacity=".85"/>` +
    `<text x="${x + 29}" y="103" font-family="Sarabun" font-weight="700" font-size="50" text-anchor="middle" fill="#111">${side}</text>`
  );
};

const vertebra = (x: number, y: number, width: number, height: number, opacity = 0.5) =>
  `<rect x="${x - width / 2}" y="${y}" width="${width}" height="${height}" rx="14" fill="#E9EEF0" fill-opacity="${opacity}" stroke="#fff" stroke-opacity="${opacity}" stroke-width="5"/>`;

/** A pair of ribs, mirrored at the spine. */
const ribs = (at: number) => {
  const y = 210 + at * 66;
  const reach = 150 + Math.min(at, 5) * 32;
  const rib = `M450 ${y}C${450 - reach * 0.5} ${y - 50} ${450 - reach * 1.15} ${y - 10} ${450 - reach * 1.1} ${y + 95}C${450 - reach} ${y + 150} ${450 - reach * 0.6} ${y + 165} ${450 - reach * 0.35} ${y + 170}`;
  const path = `<path d="${rib}" fill="none" stroke="#F4F7F8" stroke-opacity=".3" stroke-width="19" stroke-linecap="round"/>`;
  return `${path}<g transform="translate(900 0) scale(-1 1)">${path}</g>`;
};

const chest = () =>
  flesh(
    'M120 1080C70 760 90 380 190 250C290 160 380 170 400 90H500C520 170 610 160 710 250C810 380 830 760 780 1080Z',
    0.75,
  ) +
  blurred(
    8,
    '<path d="M390 230C280 250 195 430 190 690C188 790 220 810 300 770C360 740 395 760 402 700Z" fill="#0B0F12" fill-opacity=".82"/>' +
      '<path d="M510 230C620 250 705 430 710 690C712 800 690 830 610 790C575 770 540 700 506 480Z" fill="#0B0F12" fill-opacity=".82"/>',
  ) +
  blurred(
    8,
    '<path d="M400 420C380 560 400 720 430 760C560 820 640 770 625 700C600 590 560 470 505 420Z" fill="#E2E8EA" fill-opacity=".6"/>',
  ) +
  blurred(3, many(9, ribs)) +
  blurred(
    3,
    many(13, (at) => vertebra(450, 130 + at * 68, 74, 54, 0.22)),
  ) +
  blurred(
    3,
    bone('M440 250C350 215 260 205 170 250L176 274C262 236 350 244 438 276Z', 0.4) +
      bone('M460 250C550 215 640 205 730 250L724 274C638 236 550 244 462 276Z', 0.4),
  ) +
  marker('L');

const spine = () =>
  flesh('M180 0C240 300 250 620 130 1080H770C650 620 660 300 720 0Z', 0.45) +
  blurred(
    3,
    many(6, (at) => {
      const y = 70 + at * 122;
      const width = 128 + at * 9;
      return (
        bone(
          `M${450 - width / 2} ${y + 34}L${450 - width} ${y + 20}L${450 - width} ${y + 42}L${450 - width / 2} ${y + 62}Z`,
          0.3,
        ) +
        bone(
          `M${450 + width / 2} ${y + 34}L${450 + width} ${y + 20}L${450 + width} ${y + 42}L${450 + width / 2} ${y + 62}Z`,
          0.3,
        ) +
        vertebra(450, y, width, 92, 0.5) +
        `<ellipse cx="450" cy="${y + 58}" rx="13" ry="26" fill="#fff" fill-opacity=".5"/>`
      );
    }) +
      bone('M380 815H520L498 960L450 1040L402 960Z', 0.45) +
      bone('M372 830C250 800 150 850 120 960C170 1010 260 1030 350 1010L396 950Z', 0.4) +
      bone('M528 830C650 800 750 850 780 960C730 1010 640 1030 550 1010L504 950Z', 0.4),
  ) +
  marker('R');

const spineSide = () =>
  flesh('M250 0C200 300 230 700 170 1080H800C720 700 760 300 690 0Z', 0.45) +
  blurred(
    3,
    many(6, (at) => {
      const x = 430 - Math.round(46 * Math.sin((at / 5) * Math.PI));
      const y = 60 + at * 130;
      return (
        `<g transform="rotate(${(at - 2.5) * 5} ${x} ${y + 50})">${vertebra(x, y, 150, 102, 0.5)}` +
        `${bone(`M${x + 82} ${y + 30}L${x + 220} ${y + 66}L${x + 214} ${y + 112}L${x + 82} ${y + 70}Z`, 0.28)}</g>`
      );
    }) + bone('M400 850C470 830 540 850 560 890C600 960 660 1010 690 1080H600C540 1030 440 960 400 850Z', 0.45),
  ) +
  marker('R');

const knee = () =>
  flesh(
    'M250 0C230 300 200 480 230 620C260 800 270 900 280 1080H620C640 900 680 760 680 620C690 480 660 300 650 0Z',
    0.6,
  ) +
  blurred(
    3,
    bone(
      'M370 0H530C530 200 550 320 640 420C670 500 640 570 570 575C520 580 490 540 452 540C415 540 380 580 330 575C262 570 236 500 262 420C350 320 370 200 370 0Z',
      0.55,
    ) +
      bone(
        'M258 612C330 596 400 606 452 590C505 606 575 596 642 612C660 680 600 750 560 830C548 900 545 990 545 1080H375C375 990 370 900 352 830C300 750 244 680 258 612Z',
        0.55,
      ) +
      bone(
        'M640 700C690 690 706 740 684 780C670 880 668 980 668 1080H630C632 980 636 880 628 780C616 750 616 712 640 700Z',
        0.4,
      ) +
      '<ellipse cx="452" cy="420" rx="92" ry="104" fill="#fff" fill-opacity=".2" stroke="#fff" stroke-opacity=".35" stroke-width="5"/>',
  ) +
  marker('L');

const kneeSide = () =>
  flesh(
    'M300 0C260 300 200 430 220 560C240 800 300 900 300 1080H640C690 860 720 700 690 560C680 400 680 300 660 0Z',
    0.6,
  ) +
  blurred(
    3,
    bone(
      'M400 0H560C550 200 570 330 620 430C640 530 570 590 480 580C390 575 340 520 350 440C380 330 400 200 400 0Z',
      0.55,
    ) +
      bone(
        'M340 624C430 604 540 606 630 640C640 700 560 760 540 850C530 930 528 1000 528 1080H380C382 1000 384 930 372 850C350 780 322 700 340 624Z',
        0.55,
      ) +
      bone('M262 380C300 360 326 400 322 460C318 520 288 546 262 530C238 500 238 420 262 380Z', 0.5),
  ) +
  marker('L');

const films: Record<string, () => string> = { chest, spine, 'spine-side': spineSide, knee, 'knee-side': kneeSide };

export const xray = (name: string) => {
  const film = films[name];
  return (
    film && {
      width: WIDTH,
      height: HEIGHT,
      svg: `<defs>${BLURS}</defs><rect width="${WIDTH}" height="${HEIGHT}" fill="#07090B"/>${film()}`,
    }
  );
};
