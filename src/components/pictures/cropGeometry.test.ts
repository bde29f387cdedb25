/*
 * Checks the crop geometry twice: with one picture worked out by hand, then with 5000 generated
 * ones.
 */
import { createRandom } from '../../../test/createRandom';

import { fitToBox, getCropSquare, limitOffset } from './cropGeometry';

test('a picture is pushed as far as its edge, and what the box shows is cut out', () => {
  const picture = { width: 800, height: 600 };
  const shown = fitToBox(picture, 340);
  expect(shown.height).toBe(340);
  expect(shown.width).toBeCloseTo(453.33, 2);
  // The picture can travel 56.67 either way, and a point is 600 / 340 pixels, so that is 100
  // pixels: from the middle at 100 to 0 or 200. The height just fills the box, so y falls back to
  // 0.
  for (const [x, originX] of [
    [0, 100],
    [500, 0],
    [-500, 200],
  ] as const) {
    const offset = limitOffset({ x, y: 30 }, shown, 340);
    expect(getCropSquare(picture, offset, 340)).toEqual({
      originX,
      originY: 0,
      width: 600,
      height: 600,
    });
  }
});

test('never a pixel outside, whatever the size and wherever the finger is', () => {
  const random = createRandom(7);
  const upTo = (limit: number) => 1 + Math.floor(random() * limit);
  for (let i = 0; i < 5000; i++) {
    const picture = { width: upTo(5000), height: upTo(5000) };
    // Not passed through limitOffset, so getCropSquare has to hold the limits by itself.
    const offset = { x: upTo(4000) - 2000 + random(), y: upTo(4000) - 2000 + random() };
    const crop = getCropSquare(picture, offset, 200 + random() * 300);
    expect(Object.values(crop).every(Number.isInteger)).toBe(true);
    expect([crop.width, crop.height]).toEqual(Array(2).fill(Math.min(...Object.values(picture))));
    expect(crop.originX).toBeGreaterThanOrEqual(0);
    expect(crop.originY).toBeGreaterThanOrEqual(0);
    expect(crop.originX + crop.width).toBeLessThanOrEqual(picture.width);
    expect(crop.originY + crop.height).toBeLessThanOrEqual(picture.height);
  }
});
