/** The window width at which every scaled size equals its base value. */
export const BASE_WIDTH = 375;

/** The system's larger letters are honoured up to here; beyond it no layout holds. */
export const MAX_FONT_SCALE = 1.3;

export const scale = (size: number, width: number, factor = 0.5): number =>
  size + (width / BASE_WIDTH - 1) * size * factor;

export const fontScale = (size: number, width: number, factor = 0.3): number =>
  scale(size, width, factor);

export function scaleObject<Key extends PropertyKey>(
  values: Record<Key, number>,
  width: number,
  factor?: number,
): Record<Key, number> {
  const entries = Object.entries(values) as [Key, number][];
  return Object.fromEntries(
    entries.map(([key, size]) => [key, scale(size, width, factor)]),
  ) as Record<Key, number>;
}
