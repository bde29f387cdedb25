/*
 * Keeps a picture library in the browser's own files. Adding a picture decodes it to measure it
 * and writes size and time into the file's name; listing reads them back from the names. A page is
 * a slice of the whole sorted list, and its cursor is the id of its last picture.
 */
import { files } from '../files/files';
import { chooseFiles } from './chooseFiles.web';
import { photoFileName, photoOfFile } from './storedPhoto';
import type { Photos } from './types';

const getFolder = () => files.uriOf('documents', 'photos');
/**
 * Pictures of the same time are ordered by id, so that the order stays the same between calls,
 * which the cursor needs.
 */
const getAll = () =>
  files
    .list(getFolder())
    .map(photoOfFile)
    .sort((a, b) => b.creationTime - a.creationTime || b.id.localeCompare(a.id));

/** Keeps a chosen picture; one that this browser can't show is refused here and not later. */
async function store(folder: string, file: File) {
  // Decoding comes before writing: a file that fails here rejects and leaves nothing behind.
  const { width, height } = await createImageBitmap(file);
  const extension = /\.(\w+)$/.exec(file.name)?.[1]?.toLowerCase() ?? 'jpg';
  const size = { width, height, creationTime: file.lastModified };
  const uri = `${folder}/${photoFileName(size, extension, crypto.randomUUID().slice(0, 8))}`;
  files.write(uri, new Uint8Array(await file.arrayBuffer()));
  return uri;
}

/** The library is what the user has added from the computer, kept in this browser. */
export const photos: Photos = {
  async getAlbums() {
    const count = getAll().length;
    return count ? [{ id: 'pictures', title: 'Pictures', count }] : [];
  },
  async getPage({ first, after }) {
    const all = getAll();
    // With 5 pictures, `first` 2 and the second one's id as `after`, start is 1 + 1 = 2 and a
    // further page follows, as 2 + 2 < 5.
    const start = after ? all.findIndex(({ id }) => id === after) + 1 : 0;
    const assets = all.slice(start, start + first);
    return {
      assets,
      hasNextPage: start + assets.length < all.length,
      endCursor: assets.at(-1)?.id,
      totalCount: all.length,
    };
  },
  async takePicture() {
    const [file] = await chooseFiles({ camera: true });
    return file ? store(files.uriOf('cache', 'temp'), file) : null;
  },
  needsAdding: true,
  async addFromDevice() {
    const chosen = await chooseFiles();
    // Waits for every file, so one that fails doesn't keep the others from being stored; the first
    // failure is thrown afterwards.
    const results = await Promise.allSettled(chosen.map((file) => store(getFolder(), file)));
    const failed = results.find(({ status }) => status === 'rejected');
    if (failed) throw (failed as PromiseRejectedResult).reason;
    return chosen.length > 0;
  },
};
