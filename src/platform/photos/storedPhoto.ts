import type { FileEntry } from '../files/types';
import type { Photo } from './types';

/** A stored picture's name holds what a list of pictures needs to know, so none is opened for it. */
export const photoFileName = (photo: Omit<Photo, 'id' | 'uri'>, extension: string, id: string) =>
  `${photo.creationTime}-${photo.width}x${photo.height}-${id}.${extension}`;

export function photoOfFile({ name, uri }: FileEntry): Photo {
  const [creationTime = 0, width = 0, height = 0] = name.split(/[-x]/, 3).map(Number);
  return { id: name, uri, width, height, creationTime };
}
