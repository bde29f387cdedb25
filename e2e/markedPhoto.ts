import type { Page } from '@playwright/test';

const WIDTH = 4000;
const HEIGHT = 3000;

/** Says that whoever shows the photo must turn it a quarter to the right, as a phone held upright does. */
const TURNED = Buffer.from(
  [
    'ffe1 0022 457869660000', // a block of 34 bytes: "Exif"
    '49492a0008000000', // little-endian, its table follows at once
    '0100 1201 0300 01000000 06000000', // with one entry: the orientation is 6
    '00000000',
  ]
    .join('')
    .replaceAll(' ', ''),
  'hex',
);

/**
 * A photo of 12 megapixels as a camera would store it, lying on its side. Its red grows from the left edge to
 * the right one, its green from top to bottom, and it has no blue: every pixel tells where it comes from.
 */
export async function createMarkedPhoto(page: Page) {
  const jpeg = await page.evaluate(
    ([width, height]) => {
      const canvas = Object.assign(document.createElement('canvas'), { width, height });
      const context = canvas.getContext('2d')!;
      context.globalCompositeOperation = 'lighter';
      for (const [color, toX, toY] of [
        ['#ff0000', width, 0],
        ['#00ff00', 0, height],
      ] as const) {
        const shades = context.createLinearGradient(0, 0, toX, toY);
        shades.addColorStop(0, '#000000');
        shades.addColorStop(1, color);
        context.fillStyle = shades;
        context.fillRect(0, 0, width, height);
      }
      return canvas.toDataURL('image/jpeg', 0.95).split(',')[1]!;
    },
    [WIDTH, HEIGHT] as const,
  );
  const bytes = Buffer.from(jpeg, 'base64');
  return {
    name: 'photo.jpg',
    mimeType: 'image/jpeg',
    buffer: Buffer.concat([bytes.subarray(0, 2), TURNED, bytes.subarray(2)]),
  };
}

/** The colours of a picture's corners: [red, green, blue], row by row. */
export const readCorners = (page: Page, address: string) =>
  page.evaluate(async (url) => {
    const picture = await createImageBitmap(await (await fetch(url)).blob());
    const { width, height } = picture;
    const context = new OffscreenCanvas(width, height).getContext('2d')!;
    context.drawImage(picture, 0, 0);
    const corners = [0, height - 1].flatMap((y) =>
      [0, width - 1].map((x) => [...context.getImageData(x, y, 1, 1).data.slice(0, 3)]),
    );
    return { isSquare: width === height, corners };
  }, address);
