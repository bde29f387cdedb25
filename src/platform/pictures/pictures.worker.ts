/*
 * Changes a picture away from the page's thread. The blob is decoded, each wanted step draws the
 * picture before it onto a new canvas, and the last canvas is encoded as JPEG. `serveCalls` offers
 * the functions to the page, which takes their types from `PictureCalls`.
 */
import { serveCalls } from '../worker/serveCalls';
import type { PictureChange } from './types';

type Source = ImageBitmap | OffscreenCanvas;

function draw(
  width: number,
  height: number,
  paint: (context: OffscreenCanvasRenderingContext2D) => void,
) {
  const canvas = new OffscreenCanvas(Math.round(width), Math.round(height));
  const context = canvas.getContext('2d')!;
  context.imageSmoothingQuality = 'high';
  // JPEG has no transparency, and black is what it would turn into.
  context.fillStyle = '#ffffff';
  context.fillRect(0, 0, canvas.width, canvas.height);
  paint(context);
  return canvas;
}

/**
 * Turns about the middle: 4000x3000 by 90 degrees gets a 3000x4000 canvas, its origin moves to
 * (1500, 2000), and the picture is drawn from (-2000, -1500).
 */
function rotate(source: Source, degrees: number) {
  const { width, height } = source;
  const [newWidth, newHeight] = degrees % 180 ? [height, width] : [width, height];
  return draw(newWidth, newHeight, (context) => {
    context.translate(newWidth / 2, newHeight / 2);
    context.rotate((degrees * Math.PI) / 180);
    context.drawImage(source, -width / 2, -height / 2);
  });
}

/**
 * The picture is shifted left and up until the crop's corner lies at 0, 0; the canvas edges cut
 * off the rest.
 */
const cut = (
  source: Source,
  { originX, originY, width, height }: Required<PictureChange>['crop'],
) => draw(width, height, (context) => context.drawImage(source, -originX, -originY));

function resize(source: Source, width: number) {
  // 4000x3000 at width 1000 gives 750; the minimum of 1 keeps a very flat picture from rounding to
  // no height.
  const height = Math.max(1, (source.height * width) / source.width);
  return draw(width, height, (context) =>
    context.drawImage(source, 0, 0, context.canvas.width, context.canvas.height),
  );
}

const calls = {
  async change(
    original: Blob,
    { rotateClockwise, crop, resizeToWidth, quality = 1 }: PictureChange,
  ) {
    let picture: Source = await createImageBitmap(original); // turns it upright
    if (rotateClockwise) picture = rotate(picture, rotateClockwise);
    if (crop) picture = cut(picture, crop);
    if (resizeToWidth) picture = resize(picture, resizeToWidth);
    // No step was asked for: a bitmap can't be encoded itself, so it is drawn onto a canvas first.
    if (picture instanceof ImageBitmap) {
      const bitmap = picture;
      picture = draw(bitmap.width, bitmap.height, (context) => context.drawImage(bitmap, 0, 0));
    }
    const jpeg = await picture.convertToBlob({ type: 'image/jpeg', quality });
    return {
      bytes: new Uint8Array(await jpeg.arrayBuffer()),
      width: picture.width,
      height: picture.height,
    };
  },
};
export type PictureCalls = typeof calls;

serveCalls(calls);
