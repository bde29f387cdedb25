/*
 * Checks the theme through its numbers rather than by drawing it. The first cases compare sizes at
 * the base width and at others; the later ones compare colour keys, contrasts and the limits
 * between word scores. Colours are read from a built theme or from the two palettes, so a changed
 * palette is measured here without touching the cases.
 */
import { darkColors, lightColors } from './colors';
import { getWordScoreColor } from './getWordScoreColor';
import { contrast, getLettersOn, MIN_CONTRAST, toTextShade } from './readable';
import { fontScale, scale } from './scale';
import { spacing } from './spacing';
import { createTheme } from './theme';
import { typography } from './typography';

it('gives the base values at the base width', () => {
  const theme = createTheme('light', 375, 800);
  // At 375 the term width / 375 - 1 is exactly 0, so nothing is added and the numbers can be
  // compared without rounding.
  expect(theme.spacing).toEqual(spacing);
  expect(theme.typography).toEqual(typography);
});

it('scales sizes by half and fonts by three tenths of the width, but no pill, border or shadow', () => {
  const theme = createTheme('dark', 414, 800);
  expect(theme.colors).toBe(darkColors);
  // The ratio 414 / 375 is 1.104, so a font gains 0.104 * 0.3 of itself: 16 becomes 16.4992.
  expect(theme.typography.fontSize.base).toBeCloseTo(16.4992);
  expect(theme.typography.textStyles.h1.fontSize).toBeCloseTo(30.936);
  expect(theme.spacing.md).toBeCloseTo(16.832);
  expect(theme.spacing.spacing[2]).toBeCloseTo(8.416);
  expect(theme.spacing.borderRadius.full).toBe(9999);
  expect(theme.spacing.shadows).toBe(spacing.shadows);
  expect([scale(16, 320), fontScale(16, 414)].map((size) => size.toFixed(4))).toEqual([
    '14.8267',
    '16.4992',
  ]);
});

it('has the same colour keys in both modes', () => {
  // Flattens nested colours into paths joined by dots. The indexes of a list count as keys too, so
  // a gradient needs as many stops in one mode as in the other; the order of the keys has to agree
  // as well.
  const keys = (value: object): string[] =>
    Object.entries(value).flatMap(([key, inner]) =>
      typeof inner === 'object' ? keys(inner).map((name) => `${key}.${name}`) : [key],
    );
  expect(keys(darkColors)).toEqual(keys(lightColors));
});

it.each(['light', 'dark'] as const)('has letters that can be read in the %s', (mode) => {
  const { colors } = createTheme(mode, 375);
  const { primary, success, warning, error, info, text, background } = colors;
  const letters = [text.primary, text.secondary, text.tertiary, text.disabled];
  // A shade is sought against one paper per mode, yet here it has to hold on every background of
  // the theme.
  const shades = [primary, success, warning, error, info].map((color) => toTextShade(color, mode));
  for (const paper of Object.values(background))
    for (const letter of [...letters, ...shades])
      expect([paper, letter, contrast(paper, letter) >= MIN_CONTRAST]).toEqual([
        paper,
        letter,
        true,
      ]);
  // The colour stands beside the result so that a failed comparison shows which one it was.
  for (const area of [primary, ...colors.gradient.primary])
    expect([area, contrast(text.inverse, area) >= MIN_CONTRAST]).toEqual([area, true]);
  const { hero, reward, right, wrong, action, onDark } = colors;
  const pairs = [
    ...[hero.text, hero.textSoft].map((letter) => [letter, hero.fill] as const),
    [hero.onControl, hero.control] as const,
    [onDark, action] as const,
    ...[reward, right, wrong].map(({ text: letter, soft }) => [letter, soft] as const),
    ...[action, primary, success, warning, error].map(
      (fill) => [getLettersOn(fill, colors), fill] as const,
    ),
  ];
  // Collecting the pairs that fall short lists them all in one failure.
  expect(pairs.filter(([letter, fill]) => contrast(letter, fill) < MIN_CONTRAST)).toEqual([]);
});

// Each limit belongs to the better colour, and NaN, for which every comparison with a limit is
// false, has to end as an error.
it.each([
  [85, 'success'],
  [84.9, 'warning'],
  [60, 'warning'],
  [59.9, 'error'],
  [NaN, 'error'],
] as const)('shows a word that scored %d in the colour of %s', (score, name) => {
  const theme = createTheme('dark', 375);
  expect(getWordScoreColor(score, theme)).toBe(theme.colors[name]);
});
