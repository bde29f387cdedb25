import { files } from '../files/files';
import type { PictureChange, Pictures } from './types';

type Source = ImageBitmap | HTMLCanvasElement;

function draw(width: number, height: number, paint: (context: CanvasRenderingContext2D) => void) {
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(width);
  canvas.height = Math.round(height);
  const context = canvas.getContext('2d')!;
  context.imageSmoothingQuality = 'high';
  paint(context);
  return canvas;
}

function rotate(source: Source, degrees: number) {
  const { width, height } = source;
  const [newWidth, newHeight] = degrees % 180 ? [height, width] : [width, height];
  return draw(newWidth, newHeight, (context) => {
    context.translate(newWidth / 2, newHeight / 2);
    context.rotate((degrees * Math.PI) / 180);
    context.drawImage(source, -width / 2, -height / 2);
  });
}

const cut = (
  source: Source,
  { originX, originY, width, height }: Required<PictureChange>['crop'],
) => draw(width, height, (context) => context.drawImage(source, -originX, -originY));

function resize(source: Source, width: number) {
  const height = Math.max(1, (source.height * width) / source.width);
  return draw(width, height, (context) =>
    context.drawImage(source, 0, 0, context.canvas.width, context.canvas.height),
  );
}

export const pictures: Pictures = {
  async change(uri, { rotateClockwise, crop, resizeToWidth, quality = 1 } = {}) {
    const original = await fetch(await files.toPlayable(uri));
    let picture: Source = await createImageBitmap(await original.blob()); // turns it upright
    if (rotateClockwise) picture = rotate(picture, rotateClockwise);
    if (crop) picture = cut(picture, crop);
    if (resizeToWidth) picture = resize(picture, resizeToWidth);
    const { width, height } = picture;
    // JPEG has no transparency, and black is what it would turn into.
    const canvas = draw(width, height, (context) => {
      context.fillStyle = '#ffffff';
      context.fillRect(0, 0, width, height);
      context.drawImage(picture, 0, 0);
    });
    const blob = await new Promise<Blob | null>((done) =>
      canvas.toBlob(done, 'image/jpeg', quality),
    );
    if (!blob) throw new Error('the picture is too large for this browser');
    const newUri = files.uriOf('cache', 'pictures', `${crypto.randomUUID()}.jpg`);
    files.write(newUri, new Uint8Array(await blob.arrayBuffer()));
    return { uri: newUri, width, height };
  },
};
