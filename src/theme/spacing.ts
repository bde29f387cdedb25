/*
 * Base gaps, grid steps, radii, borders and shadows, and the same set derived for a given window
 * width. Lengths follow the width by half, while border widths and shadows are handed on as the
 * very same objects.
 */
import { scale, scaleObject } from './scale';

const shadow = (
  height: number,
  shadowOpacity: number,
  shadowRadius: number,
  elevation: number,
) => ({
  shadowColor: '#000',
  shadowOffset: { width: 0, height },
  shadowOpacity,
  shadowRadius,
  elevation,
});

const gaps = { xxs: 2, xs: 4, sm: 8, md: 16, lg: 24, xl: 32, '2xl': 48 };
const radii = { none: 0, sm: 8, base: 12, md: 16, lg: 20, xl: 24, '2xl': 32 };

export const spacing = {
  unit: 4,
  /** The grid: each step is four times its key. */
  spacing: {
    0: 0,
    1: 4,
    2: 8,
    3: 12,
    4: 16,
    5: 20,
    6: 24,
    8: 32,
    10: 40,
    12: 48,
    16: 64,
    20: 80,
    24: 96,
    32: 128,
  },
  ...gaps,
  borderRadius: { ...radii, full: 9999 },
  borderWidth: { 0: 0, 1: 1, 2: 2, 4: 4 },
  shadows: {
    sm: shadow(1, 0.03, 3, 1),
    md: shadow(2, 0.06, 8, 2),
    lg: shadow(4, 0.08, 12, 3),
    xl: shadow(8, 0.1, 20, 5),
  },
};

export type Spacing = typeof spacing;

/**
 * The spread of the base set must come first, so that the scaled keys after it win. At 414 the md
 * gap becomes 16 + 0.104 * 16 * 0.5 = 16.832.
 */
export const createScaledSpacing = (width: number): Spacing => ({
  ...spacing,
  unit: scale(spacing.unit, width),
  spacing: scaleObject(spacing.spacing, width),
  ...scaleObject(gaps, width),
  borderRadius: { ...scaleObject(radii, width), full: spacing.borderRadius.full },
});
