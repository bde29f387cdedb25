/*
 * Keeps files in a map from path to entry, in which folders are entries of their own.
 * createMemoryFiles lays the indexed `Files` over such a store and waits until they are ready. The
 * store's methods do all their work before they hand back a promise, so calls take effect in the
 * order in which they were made.
 */
import { createIndexedFiles } from '@/platform/files/createIndexedFiles';
import type { FileStore, StoredEntry } from '@/platform/files/fileStore';
import type { Files } from '@/platform/files/types';

/** Keeps the bytes as long as the object lives: two `Files` over one store are a restart. */
export function createMemoryFileStore(): FileStore {
  const stored = new Map<string, StoredEntry & { bytes: Uint8Array<ArrayBuffer> }>();
  // The added slash keeps neighbours apart: `a` covers `a/b` but not `ab`.
  const below = (path: string) =>
    [...stored.keys()].filter((at) => at === path || at.startsWith(`${path}/`));
  const fileAt = (path: string) => {
    const file = stored.get(path);
    if (!file || file.isFolder) throw new Error(`not stored: ${path}`);
    return file;
  };
  const entryOf = ({ bytes, ...entry }: StoredEntry & { bytes: Uint8Array }) => ({
    ...entry,
    sizeBytes: bytes.length,
  });
  const folder = { bytes: new Uint8Array(), sizeBytes: 0, modifiedAt: 0, isFolder: true };

  // No call may wait for anything: the next one would overtake it.
  function addFolder(path: string) {
    // `a/b/c` adds `a`, `a/b` and `a/b/c` in turn and leaves those already stored untouched.
    path.split('/').forEach((_, at, names) => {
      const part = names.slice(0, at + 1).join('/');
      if (!stored.has(part)) stored.set(part, { ...folder, path: part });
    });
  }
  const addFolderOf = (path: string) =>
    path.includes('/') && addFolder(path.slice(0, path.lastIndexOf('/')));

  return {
    load: async () => [...stored.values()].map(entryOf),
    find: async (path) => (stored.has(path) ? entryOf(stored.get(path)!) : null),
    createFolder: async (path) => addFolder(path),
    async write(path, content, offset) {
      // Without an offset the old content goes; with one it stays and is overwritten from there.
      // Two bytes written at 4 into a file of 3 give max(3, 6) = 6 bytes, and the gap at 3 is
      // zero.
      const old = offset === undefined ? new Uint8Array() : (stored.get(path)?.bytes ?? []);
      const bytes = new Uint8Array(Math.max(old.length, (offset ?? 0) + content.length));
      bytes.set(old);
      bytes.set(content, offset ?? 0);
      addFolderOf(path);
      stored.set(path, { ...folder, path, bytes, isFolder: false, modifiedAt: Date.now() });
    },
    async move(from, to) {
      addFolderOf(to);
      // Only files can be moved: `fileAt` throws for a folder or an unknown path, before `from` is
      // deleted.
      stored.set(to, { ...fileAt(from), path: to });
      stored.delete(from);
    },
    // Takes a folder with everything below it; an unknown path matches nothing and is no error.
    remove: async (path) => below(path).forEach((at) => stored.delete(at)),
    read: async (path) => new Blob([fileAt(path).bytes]),
  };
}

/** Files in memory, ready at once. */
export async function createMemoryFiles(store = createMemoryFileStore()): Promise<Files> {
  const files = createIndexedFiles(store);
  await files.ready();
  return files;
}
