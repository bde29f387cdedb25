/*
 * Keeps a map from path to entry that answers sizes, lists and existence without waiting. A change
 * goes into the map first and then to the store, whose promise is watched by `follow`; on failure
 * `correct` fetches the stored state of the paths concerned. Reading contents goes to the store,
 * which carries out calls in order and so includes earlier writes. `ready` must have resolved
 * before anything that looks into the map.
 */
import { singleflight } from '@/async';
import { createLog } from '@/log';
import { toBase64 } from '../audio/pcm';
import type { FileStore, StoredEntry } from './fileStore';
import type { Files } from './types';

const log = createLog('Files');
const SCHEME = 'file:///';
const uriOfPath = (path: string) => SCHEME + path;
/**
 * A path without a slash, such as "cache", has the parent "", which ends the walk up in `put`.
 */
const parentOf = (path: string) => path.slice(0, Math.max(0, path.lastIndexOf('/')));

/** "file:///cache/a.wav" and "/cache/a.wav" are both "cache/a.wav". */
function pathOfUri(uri: string) {
  const path = uri.replace(/^file:\/\//, '').replace(/\/$/, '');
  if (!path.startsWith('/')) throw new Error(`not a file of this application: ${uri}`);
  return path.slice(1);
}

/**
 * Files for callers that can't wait, over a store that must: an index in memory answers at once, and
 * the bytes follow behind it. When a write fails the index returns to what the store really holds.
 */
export function createIndexedFiles(store: FileStore): Files {
  let index: Map<string, StoredEntry> | undefined;
  // Promises, not addresses, so that calls made while a file is still being read share one
  // address.
  const urls = new Map<string, Promise<string>>();

  function entries() {
    if (!index) throw new Error('files.ready() has not resolved yet');
    return index;
  }

  /** An address made from a file shows its old content, so it ends with every change. */
  function forgetUrl(path: string) {
    // The address may still be in the making, so it is revoked once it is there; if making it
    // failed, there is nothing to revoke.
    urls.get(path)?.then(URL.revokeObjectURL, () => {});
    urls.delete(path);
  }

  function put(path: string, change: Partial<StoredEntry>) {
    // A new object at every change: `correct` compares entries by identity to see whether a path
    // has changed meanwhile.
    const entry = { path, sizeBytes: 0, isFolder: false, ...change, modifiedAt: Date.now() };
    // Adds the folders above, from the nearest up to the first known one: for
    // "cache/audio/deep/a.mp3" in an empty index these are "cache/audio/deep", "cache/audio" and
    // "cache".
    for (let folder = parentOf(path); folder && !entries().has(folder); folder = parentOf(folder))
      entries().set(folder, { ...entry, path: folder, sizeBytes: 0, isFolder: true });
    entries().set(path, entry);
    forgetUrl(path);
  }

  function fileAt(path: string) {
    const entry = entries().get(path);
    if (!entry || entry.isFolder) throw new Error(`no such file: ${uriOfPath(path)}`);
    return entry;
  }

  /** Returns a path to what the store holds, unless it has changed again: that change is followed too. */
  async function correct(path: string) {
    const before = entries().get(path);
    // The store works in order, so this answer takes in every call made before it.
    const stored = await store.find(path);
    if (entries().get(path) !== before) return;
    if (stored) entries().set(path, stored);
    else entries().delete(path);
    forgetUrl(path);
  }

  // Callers don't wait for `done`, so failures end here in the log. The last `catch` is for a
  // lookup that fails while correcting.
  function follow(task: string, done: Promise<void>, ...paths: string[]) {
    done
      .catch(async (error: unknown) => {
        log.error(`${task} ${paths.join(' to ')} failed:`, error);
        await Promise.all(paths.map(correct));
      })
      .catch((error: unknown) => log.error('the stored files can not be read:', error));
  }

  // `sizeBytes` is the size of the whole file afterwards, not that of `bytes`.
  function save(path: string, bytes: Uint8Array, sizeBytes: number, offset?: number) {
    put(path, { sizeBytes });
    follow('writing', store.write(path, bytes.slice(), offset), path); // the caller may reuse its bytes
  }

  async function read(uri: string) {
    const path = pathOfUri(uri);
    // Rejects for a folder or an unknown path before the store is asked.
    fileAt(path);
    return store.read(path);
  }

  async function readBytes(uri: string) {
    return new Uint8Array(await (await read(uri)).arrayBuffer());
  }

  return {
    ready: singleflight(async () => {
      // An index that is already there is kept, as loading it again could drop changes that the
      // store hasn't finished.
      index ??= new Map((await store.load()).map((entry) => [entry.path, entry]));
    }),
    uriOf: (folder, ...path) => uriOfPath([folder, ...path].join('/')),
    exists: (uri) => entries().has(pathOfUri(uri)),
    // An unknown path counts as 0 bytes instead of failing.
    sizeOf: (uri) => entries().get(pathOfUri(uri))?.sizeBytes ?? 0,
    list(folderUri) {
      const folder = pathOfUri(folderUri);
      // Only direct children: a file in "documents/records" is listed there but not in
      // "documents", which shows just the folder.
      return [...entries().values()]
        .filter(({ path }) => parentOf(path) === folder)
        .map(({ path, ...entry }) => ({
          ...entry,
          name: path.slice(folder.length + 1),
          uri: uriOfPath(path),
        }));
    },
    createFolder(uri) {
      const path = pathOfUri(uri);
      if (entries().has(path)) return;
      put(path, { isFolder: true });
      follow('creating', store.createFolder(path), path);
    },
    write(uri, content) {
      const bytes = typeof content === 'string' ? new TextEncoder().encode(content) : content;
      save(pathOfUri(uri), bytes, bytes.length);
    },
    append(uri, bytes) {
      const path = pathOfUri(uri);
      // An unknown file starts at 0, so appending creates it. Adding 3 bytes to 2 writes at offset
      // 2 and gives a size of 5.
      const size = entries().get(path)?.sizeBytes ?? 0;
      save(path, bytes, size + bytes.length, size);
    },
    patch(uri, offset, bytes) {
      const path = pathOfUri(uri);
      // A patch inside the file keeps its size, one past the end extends it: 1 byte at offset 1 of
      // 5 gives max(5, 2) = 5. An unknown file throws.
      save(path, bytes, Math.max(fileAt(path).sizeBytes, offset + bytes.length), offset);
    },
    move(fromUri, toUri) {
      const [from, to] = [pathOfUri(fromUri), pathOfUri(toUri)];
      const { sizeBytes } = fileAt(from);
      // Has to come before the changes below, which would otherwise delete the entry just put.
      if (from === to) return;
      put(to, { sizeBytes });
      entries().delete(from);
      forgetUrl(from);
      // Both paths are named, since a failed move leaves both entries wrong.
      follow('moving', store.move(from, to), from, to);
    },
    delete(uri) {
      const path = pathOfUri(uri);
      if (!entries().has(path)) return;
      // The slash in the comparison spares neighbours: deleting "cache/audio" takes
      // "cache/audio/a.wav" but not "cache/audio2".
      for (const at of [...entries().keys()])
        if (at === path || at.startsWith(`${path}/`)) {
          entries().delete(at);
          forgetUrl(at);
        }
      follow('deleting', store.remove(path), path);
    },
    readBytes,
    readBase64: async (uri) => toBase64(await readBytes(uri)),
    async toPlayable(uri) {
      // Addresses that a player can load by itself pass through unchanged.
      if (/^(https?|blob|data):/.test(uri)) return uri;
      const path = pathOfUri(uri);
      const known = urls.get(path);
      if (known) return known;
      const url = read(uri).then(URL.createObjectURL);
      urls.set(path, url);
      // A failed read is forgotten so that the next call tries again, unless a newer address has
      // taken its place.
      url.catch(() => urls.get(path) === url && urls.delete(path));
      return url;
    },
    async appendTo(form, field, { uri, type, name }) {
      form.append(field, new File([await read(uri)], name, { type }));
    },
  };
}
