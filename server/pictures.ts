/** Pictures drawn by the server itself, as SVG text, so that the content needs no files of others. */

export interface Face {
  back: string;
  hair: string;
  skin: string;
  shirt: string;
  long?: boolean;
  beard?: boolean;
  glasses?: boolean;
}

export function drawFace({ back, hair, skin, shirt, long, beard, glasses }: Face): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="240" height="240" viewBox="0 0 240 240">
<rect width="240" height="240" fill="${back}"/>
${long ? `<path d="M62 112a58 62 0 0 1 116 0v70q-58 22-116 0z" fill="${hair}"/>` : ''}
<path d="M34 240q6-58 62-64h48q56 6 62 64z" fill="${shirt}"/>
<path d="M102 150h36v30q-18 18-36 0z" fill="${skin}"/><path d="M102 160q18 16 36 0v8q-18 14-36 0z" opacity=".12"/>
<ellipse cx="120" cy="116" rx="46" ry="52" fill="${skin}"/>
${beard ? `<path d="M74 118q4 54 46 54t46-54q-6 26-20 26h-52q-14 0-20-26z" fill="${hair}"/>` : ''}
<path d="M72 112q-4-58 48-60t48 60q-8-30-34-36-30 12-50 8-8 10-12 28z" fill="${hair}"/>
<g fill="#2B2523"><circle cx="102" cy="116" r="5"/><circle cx="138" cy="116" r="5"/></g>
<path d="M104 142q16 14 32 0" fill="none" stroke="${beard ? '#fff' : '#A8442F'}" stroke-width="5" stroke-linecap="round"/>
${glasses ? '<g fill="none" stroke="#3B3634" stroke-width="4"><circle cx="101" cy="116" r="15"/><circle cx="139" cy="116" r="15"/><path d="M116 114h8"/></g>' : ''}
</svg>`;
}

/** Drawn on 400 × 300; white and its shades, so that any background suits. */
const MOTIFS = {
  mountains:
    '<circle cx="290" cy="90" r="34" opacity=".9"/><path d="M0 250l110-130 70 80 60-60 160 150v10H0z" opacity=".55"/><path d="M0 300v-50l90-60 110 70 90-50 110 60v30z" opacity=".85"/>',
  planet:
    '<circle cx="200" cy="150" r="66" opacity=".9"/><ellipse cx="200" cy="150" rx="118" ry="26" fill="none" stroke="#fff" stroke-width="9" opacity=".6" transform="rotate(-18 200 150)"/><circle cx="80" cy="70" r="5"/><circle cx="330" cy="60" r="7"/><circle cx="340" cy="230" r="4"/><circle cx="60" cy="220" r="6"/>',
  lantern:
    '<path d="M200 30v40M200 214v46" stroke="#fff" stroke-width="6"/><rect x="168" y="66" width="64" height="14" rx="4"/><ellipse cx="200" cy="144" rx="82" ry="64" opacity=".88"/><rect x="168" y="206" width="64" height="14" rx="4"/>',
  bowl: '<path d="M90 150h220q-6 90-80 100h-60q-74-10-80-100z" opacity=".92"/><path d="M160 124q-14-20 0-40t0-40M200 124q-14-20 0-40t0-40M240 124q-14-20 0-40t0-40" fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round" opacity=".6"/>',
  heart:
    '<path d="M200 246Q80 170 92 106t70-44q28 8 38 36 10-28 38-36 58-20 70 44t-108 140z" opacity=".9"/>',
  books:
    '<rect x="96" y="196" width="208" height="38" rx="6" opacity=".95"/><rect x="116" y="152" width="180" height="38" rx="6" opacity=".7"/><rect x="104" y="108" width="170" height="38" rx="6" opacity=".85"/>',
  waves:
    '<circle cx="200" cy="130" r="52" opacity=".9"/><path d="M0 190q50-30 100 0t100 0 100 0 100 0v110H0z" opacity=".5"/><path d="M0 230q50-30 100 0t100 0 100 0 100 0v70H0z" opacity=".75"/>',
  city: '<path d="M60 300V150h60v150zM130 300V90h70v210zM210 300V130h56v170zM276 300V70h64v230z" opacity=".85"/>',
  bubbles:
    '<path d="M70 70h170q20 0 20 20v70q0 20-20 20H130l-40 36v-36H70q-20 0-20-20V90q0-20 20-20z" opacity=".9"/><path d="M280 120h50q20 0 20 20v60q0 20-20 20h-6v32l-36-32h-90q-18 0-20-18h60q42-2 42-42z" opacity=".6"/>',
} as const;

export type Motif = keyof typeof MOTIFS;

export const isMotif = (name: string): name is Motif => Object.hasOwn(MOTIFS, name);

/** `hue` from 0 to 359 tells pictures of one motif apart. */
export const drawScene = (motif: Motif, hue: number): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="800" height="600" viewBox="0 0 400 300">
<defs><linearGradient id="sky" x2="1" y2="1"><stop stop-color="hsl(${hue} 70% 66%)"/><stop offset="1" stop-color="hsl(${(hue + 40) % 360} 62% 46%)"/></linearGradient></defs>
<rect width="400" height="300" fill="url(#sky)"/><g fill="#fff">${MOTIFS[motif]}</g></svg>`;

/** Shapes of 400 × 300 before a sky of two colours. */
export const drawPicture = ([above, below]: readonly [string, string], shapes: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="800" height="600" viewBox="0 0 400 300">
<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${above}"/><stop offset="1" stop-color="${below}"/></linearGradient></defs>
<rect width="400" height="300" fill="url(#sky)"/>${shapes}</svg>`;
