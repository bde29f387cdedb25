import { useEffect, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { useOneAtATime } from '@/components/useOneAtATime';
import { getCropSquare } from '@/components/pictures/cropGeometry';
import { createLog } from '@/log';
import { files } from '@/platform/files/files';
import { pictures } from '@/platform/pictures/pictures';
import type { Picture } from '@/platform/pictures/types';

const log = createLog('ImageCrop');

interface ImageCropOptions {
  imageUri: string;
  boxSide: number;
  /** The device can't make a picture of what was chosen. */
  onUnreadable(): void;
  onClose(): void;
  /** Gets the location of the square picture, which is the caller's to delete. */
  onCropComplete(uri: string): void;
}

/** Turns a picture and cuts a square out of it; the given picture stays as it is. */
export function useImageCrop(options: ImageCropOptions) {
  const { imageUri, boxSide, onUnreadable, onClose, onCropComplete } = options;
  const [picture, setPicture] = useState<Picture | null>(null);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const [isRotating, rotateOnce] = useOneAtATime();
  const [isCropping, cropOnce] = useOneAtATime();
  /** The copies that were made on the way, and whether anybody still waits for another. */
  const work = useRef({ copies: [] as string[], isOpen: false });

  /** Null when the screen was closed meanwhile. */
  async function keep(making: Promise<Picture>): Promise<Picture | null> {
    const made = await making;
    if (work.current.isOpen) return made;
    files.delete(made.uri);
    return null;
  }

  function show(made: Picture | null) {
    if (!made) return;
    work.current.copies.push(made.uri);
    x.set(0);
    y.set(0);
    setPicture(made);
  }

  useEffect(() => {
    const current = work.current;
    current.isOpen = true;
    // Written anew it stands upright and tells its true size.
    keep(pictures.change(imageUri)).then(show, (error: unknown) => {
      log.error('获取图片尺寸失败:', error);
      if (current.isOpen) onUnreadable();
    });
    return () => {
      current.isOpen = false;
      current.copies.splice(0).forEach((uri) => files.delete(uri));
    };
    // Each opening is a new picture.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return {
    picture,
    x,
    y,
    isRotating,
    isCropping,
    handleRotate: () =>
      void rotateOnce(async () => {
        if (!picture) return;
        try {
          show(await keep(pictures.change(picture.uri, { rotateClockwise: 90 })));
        } catch (error) {
          log.error('旋转失败:', error);
        }
      }),
    handleCrop: () =>
      void cropOnce(async () => {
        if (!picture) return;
        try {
          const crop = getCropSquare(picture, { x: x.get(), y: y.get() }, boxSide);
          const cropped = await keep(pictures.change(picture.uri, { crop }));
          if (cropped) onCropComplete(cropped.uri);
        } catch (error) {
          log.error('裁剪失败:', error);
          if (work.current.isOpen) onClose();
        }
      }),
  };
}
