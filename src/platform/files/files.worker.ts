/*
 * Carries out the file store's calls in a worker, on the browser's origin private file system.
 * Paths are split at their slashes: `openFolder` resolves the folders, and `locate` and `openFile`
 * build on it for the last name. All of them share the handles remembered in `folders`, which a
 * removal or a failed opening for writing empties. The finished store is passed to `serveCalls`.
 */
import { serveCalls } from '../worker/serveCalls';
import type { FileStore, StoredEntry } from './fileStore';

// The compiler's library for pages lacks these.
interface SyncAccessHandle {
  write(bytes: Uint8Array, options: { at: number }): number;
  truncate(size: number): void;
  close(): void;
}
type FileHandle = FileSystemFileHandle & {
  createSyncAccessHandle(): Promise<SyncAccessHandle>;
  move(folder: FileSystemDirectoryHandle, name: string): Promise<void>;
};

type Folder = FileSystemDirectoryHandle & { values(): AsyncIterable<FileSystemHandle> };

// Each step into a folder asks the browser's main process, so the way is remembered.
const folders = new Map<string, Folder>();

/**
 * Calls itself for the parent until the path is empty, then opens folders on the way back. For
 * ['a', 'b'] it opens "files", "a" and "b", remembered under "", "a" and "a/b". A failed opening
 * throws before the map is filled, so only handles that were really obtained are remembered.
 */
async function openFolder(path: string[], create: boolean): Promise<Folder> {
  const key = path.join('/');
  const known = folders.get(key);
  if (known) return known;
  const parent = path.length
    ? await openFolder(path.slice(0, -1), create)
    : await navigator.storage.getDirectory();
  const folder = await parent.getDirectoryHandle(path.at(-1) ?? 'files', { create });
  folders.set(key, folder as Folder);
  return folder as Folder;
}

/**
 * "a/b.jpg" gives folder "a" and name "b.jpg"; a path without a slash lies directly in "files".
 */
async function locate(path: string, create = false) {
  const names = path.split('/');
  const name = names.pop()!;
  return { folder: await openFolder(names, create), name };
}

async function openFile(path: string, create = false) {
  const { folder, name } = await locate(path, create);
  return (await folder.getFileHandle(name, { create })) as FileHandle;
}

const isMissing = (error: unknown) =>
  error instanceof DOMException && error.name === 'NotFoundError';
const nullIfMissing = (error: unknown) => {
  if (isMissing(error)) return null;
  throw error;
};

async function describe(path: string, handle: FileSystemHandle): Promise<StoredEntry> {
  if (handle.kind === 'directory') return { path, isFolder: true, sizeBytes: 0, modifiedAt: 0 };
  const { size, lastModified } = await (handle as FileSystemFileHandle).getFile();
  return { path, isFolder: false, sizeBytes: size, modifiedAt: lastModified };
}

/**
 * Descriptions and subfolders are started without waiting for one another and collected at the
 * end. The prefix carries the way down, so entries have full paths such as "a/b.jpg", and a folder
 * is listed as well as its content.
 */
async function walk(folder: Folder, prefix: string): Promise<StoredEntry[]> {
  const found: Promise<StoredEntry[]>[] = [];
  for await (const handle of folder.values()) {
    const path = prefix + handle.name;
    found.push(describe(path, handle).then((entry) => [entry]));
    if (handle.kind === 'directory') found.push(walk(handle as Folder, `${path}/`));
  }
  return (await Promise.all(found)).flat();
}

async function remove(path: string) {
  try {
    const { folder, name } = await locate(path);
    await folder.removeEntry(name, { recursive: true });
  } catch (error) {
    nullIfMissing(error);
  } finally {
    // The path may have been a folder, and handles to it or to folders below it would no longer
    // lead anywhere.
    folders.clear();
  }
}

const store: FileStore = {
  load: async () => walk(await openFolder([], true), ''),
  async find(path) {
    try {
      const { folder, name } = await locate(path);
      // A folder of this name makes the file request reject, so the folder is asked for next. If
      // that is missing too, its NotFoundError becomes null below.
      const file = folder.getFileHandle(name);
      return await describe(path, await file.catch(() => folder.getDirectoryHandle(name)));
    } catch (error) {
      return nullIfMissing(error);
    }
  },
  async createFolder(path) {
    await openFolder(path.split('/'), true);
  },
  async write(path, bytes, offset) {
    const file = await openFile(path, true).catch((error: unknown) => {
      folders.clear(); // another tab may have removed one
      throw error;
    });
    const handle = await file.createSyncAccessHandle();
    try {
      // A full write empties the file first: 3 bytes over an old 10 would otherwise leave 7 old
      // ones behind. With an offset, the bytes around the written part stay.
      if (offset === undefined) handle.truncate(0);
      if (handle.write(bytes, { at: offset ?? 0 }) !== bytes.length)
        throw new Error('not all bytes could be written');
    } catch (error) {
      // An open access handle locks the file, so it has to be closed before the removal.
      handle.close();
      if (offset === undefined) await remove(path); // half a file is worse than none
      throw error;
    }
    handle.close();
  },
  async move(from, to) {
    // Opened before the target's folders are created, so a missing source rejects without leaving
    // new folders.
    const file = await openFile(from);
    const { folder, name } = await locate(to, true);
    await file.move(folder, name);
  },
  remove,
  read: async (path) => (await openFile(path)).getFile(),
};

serveCalls({ ...store });
