/*
 * Base fonts, sizes and text styles, and the same set derived for a window width. Font sizes and
 * the line heights of the text styles follow the width by the same factor, so their proportion
 * stays; families, weights and multipliers are passed on unchanged.
 */
import { fontScale } from './scale';

type Weight = '400' | '500' | '600' | '700';
type TextStyle = { fontSize: number; lineHeight: number; fontWeight: Weight };

const style = (fontSize: number, lineHeight: number, fontWeight: Weight): TextStyle => ({
  fontSize,
  lineHeight,
  fontWeight,
});

export const typography = {
  fontFamily: {
    regular: 'Roboto',
    medium: 'Roboto-Medium',
    bold: 'Roboto-Bold',
    mono: 'monospace',
  },
  fontSize: {
    xxs: 10,
    xs: 12,
    sm: 14,
    base: 16,
    lg: 18,
    xl: 20,
    '2xl': 24,
    '3xl': 30,
    '4xl': 36,
    '5xl': 48,
  },
  /** Multipliers of the font size. */
  lineHeight: { tight: 1.2, snug: 1.3, normal: 1.5, relaxed: 1.6, loose: 2 },
  fontWeight: { normal: '400', medium: '500', semibold: '600', bold: '700' },
  textStyles: {
    h1: style(30, 36, '700'),
    h2: style(24, 32, '600'),
    h3: style(20, 28, '600'),
    h4: style(18, 24, '500'),
    body: style(16, 24, '400'),
    bodyMedium: style(16, 24, '500'),
    caption: style(14, 20, '400'),
    small: style(12, 16, '400'),
    sectionTitle: style(18, 24, '700'),
  },
} as const;

/**
 * The base object is constant, so its sizes have literal types such as 16, which no scaled size
 * would fit. Sizes are therefore widened to number, while the keys stay tied to the base object.
 */
export interface Typography {
  fontFamily: typeof typography.fontFamily;
  fontSize: Record<keyof typeof typography.fontSize, number>;
  lineHeight: typeof typography.lineHeight;
  fontWeight: typeof typography.fontWeight;
  textStyles: Record<keyof typeof typography.textStyles, TextStyle>;
}

export function createScaledTypography(width: number): Typography {
  const sizes = Object.entries(typography.fontSize).map(([key, size]) => [
    key,
    fontScale(size, width),
  ]);
  // These line heights are lengths, not multipliers, and must grow with the font: at 450 the body
  // goes from 16 on 24 to 16.96 on 25.44.
  const styles = Object.entries(typography.textStyles).map(([key, text]) => [
    key,
    style(fontScale(text.fontSize, width), fontScale(text.lineHeight, width), text.fontWeight),
  ]);
  return {
    ...typography,
    fontSize: Object.fromEntries(sizes) as Typography['fontSize'],
    textStyles: Object.fromEntries(styles) as Typography['textStyles'],
  };
}
