/**
 * Draws one fixed street map as an SVG that fills the window, whatever the request asks for. Later
 * shapes cover earlier ones, so ground, water and parks come first, then the roads, then the pin.
 * The pin's tip at 300,214 stays near the middle when the edges are cropped.
 */
const road = (path: string, width: number, colour = '#fff') =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;

/** Looks like the map that another site would lend. */
export const map = () => ({
  title: 'Map',
  body: `<svg viewBox="0 0 600 450" preserveAspectRatio="xMidYMid slice" style="position:fixed;inset:0;width:100%;height:100%">
  <rect width="600" height="450" fill="#eef1ea"/>
  <path d="M0 330c120-40 210 30 330-6s170-70 270-40v166H0Z" fill="#c5e3f1"/>
  <rect x="60" y="50" width="130" height="90" rx="10" fill="#d2ebc9"/><rect x="420" y="180" width="110" height="80" rx="10" fill="#d2ebc9"/>
  ${road('M-10 200C150 170 420 240 620 120', 22, '#ffe2a6')}${road('M300-10C270 150 330 260 290 460', 16)}
  ${road('M110-10C120 130 60 260 130 460', 10)}${road('M470-10C450 120 520 260 470 460', 10)}${road('M-10 90H620', 8)}${road('M-10 290H620', 8)}
  <path d="M300 214c-26-34-38-48-38-68a38 38 0 0 1 76 0c0 20-12 34-38 68Z" fill="#e4593f"/><circle cx="300" cy="146" r="14" fill="#fff"/>
</svg>`,
});
