/*
 * Queues the wanted steps, renders them together and saves the result as a JPEG. The queue keeps
 * the order of the calls, so a crop is measured on the picture as already rotated.
 */
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { Pictures } from './types';

export const pictures: Pictures = {
  async change(uri, { rotateClockwise, crop, resizeToWidth, quality = 1 } = {}) {
    const steps = ImageManipulator.manipulate(uri);
    if (rotateClockwise) steps.rotate(rotateClockwise);
    if (crop) steps.crop(crop);
    // The height is left out, so that it follows from the width.
    if (resizeToWidth) steps.resize({ width: resizeToWidth });
    const image = await steps.renderAsync();
    try {
      const saved = await image.saveAsync({ compress: quality, format: SaveFormat.JPEG });
      return { uri: saved.uri, width: saved.width, height: saved.height };
    } finally {
      // Whole bitmaps: the garbage collector doesn't see their size.
      image.release();
      steps.release();
    }
  },
};
