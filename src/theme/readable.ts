import type { ThemeColors } from './colors';
import type { ThemeMode } from './theme';

/** Of letters and what lies behind them. */
export const MIN_CONTRAST = 4.5;

/** Behind most texts lies one of these; the first is the hardest to be read on. */
const PAPER: Record<ThemeMode, string> = { light: '#F2F3F5', dark: '#222222' };
/** Badges stand on a breath of their own colour. */
const BREATH = 0.125;

type Rgb = readonly [red: number, green: number, blue: number];

const HEX = /^#[0-9a-f]{6}$/i;
const toRgb = (hex: string): Rgb => {
  const value = parseInt(hex.slice(1), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
};
const toHex = (rgb: Rgb): string =>
  `#${rgb.map((part) => Math.round(part).toString(16).padStart(2, '0')).join('')}`;
const mix = (from: Rgb, to: Rgb, share: number): Rgb => {
  const part = (i: 0 | 1 | 2) => from[i] + (to[i] - from[i]) * share;
  return [part(0), part(1), part(2)];
};

function luminance(rgb: Rgb): number {
  const [red, green, blue] = rgb.map((part) => {
    const share = part / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  }) as [number, number, number];
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function contrastOf(one: Rgb, other: Rgb): number {
  const [dark, light] = [luminance(one), luminance(other)].sort((a, b) => a - b) as [
    number,
    number,
  ];
  return (light + 0.05) / (dark + 0.05);
}

/** From 1, the same, to 21, black on white. Both are "#" and six digits. */
export const contrast = (one: string, other: string): number =>
  contrastOf(toRgb(one), toRgb(other));

/** White letters or dark ones, whichever can be read better on a fill; the fill stays what it is. */
export const getLettersOn = (fill: string, { onDark, onBright }: ThemeColors): string =>
  contrast(onDark, fill) >= contrast(onBright, fill) ? onDark : onBright;

/** Greys are the theme's own letters; what is nearly white or black is meant for a coloured ground. */
function isBright(rgb: Rgb, mode: ThemeMode): boolean {
  const hasHue = Math.max(...rgb) - Math.min(...rgb) > 40;
  return hasHue && (mode === 'light' ? luminance(rgb) < 0.7 : luminance(rgb) > 0.03);
}

const shades: Record<ThemeMode, Map<string, string>> = { light: new Map(), dark: new Map() };

/** The nearest shade of a colour in which letters can be read, also on a breath of that colour. */
export function toTextShade(color: string, mode: ThemeMode): string {
  const known = shades[mode].get(color) ?? findShade(color, mode);
  shades[mode].set(color, known);
  return known;
}

function findShade(color: string, mode: ThemeMode): string {
  if (!HEX.test(color) || !isBright(toRgb(color), mode)) return color;
  const own = toRgb(color);
  const paper = toRgb(PAPER[mode]);
  const backgrounds = [paper, mix(paper, own, BREATH)];
  const end: Rgb = mode === 'light' ? [0, 0, 0] : [255, 255, 255];
  let shade = own;
  for (let step = 0.02; step <= 1; step += 0.02) {
    if (backgrounds.every((background) => contrastOf(shade, background) >= MIN_CONTRAST)) break;
    shade = mix(own, end, step);
  }
  return toHex(shade);
}
