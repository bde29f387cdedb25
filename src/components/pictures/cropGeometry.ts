export interface Size {
  width: number;
  height: number;
}
export interface Offset {
  x: number;
  y: number;
}

export const isLandscape = ({ width, height }: Size): boolean => width > height;

/** The size at which a picture's short side spans a square box. */
export function fitToBox({ width, height }: Size, boxSide: number): Size {
  const scale = boxSide / Math.min(width, height);
  return { width: width * scale, height: height * scale };
}

/** The nearest place of the picture's middle, seen from that of the box, at which no part of the box is empty. */
export function limitOffset({ x, y }: Offset, shown: Size, boxSide: number): Offset {
  'worklet';
  const limit = (value: number, length: number) => {
    const travel = Math.max(0, (length - boxSide) / 2);
    return Math.min(travel, Math.max(-travel, value));
  };
  return { x: limit(x, shown.width), y: limit(y, shown.height) };
}

/** What the box shows of the picture, in its own whole pixels: always the largest possible square. */
export function getCropSquare({ width, height }: Size, { x, y }: Offset, boxSide: number) {
  const side = Math.min(width, height);
  const pixelsPerPoint = side / boxSide;
  const originOf = (length: number, offset: number) => {
    const spare = length - side;
    return Math.min(spare, Math.max(0, Math.round(spare / 2 - offset * pixelsPerPoint)));
  };
  return { originX: originOf(width, x), originY: originOf(height, y), width: side, height: side };
}
