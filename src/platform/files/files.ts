/*
 * Maps the application's file calls onto expo-file-system's `File` and `Directory` objects. Each
 * call builds fresh objects from the uri it is given, so nothing is kept between calls and the
 * disk alone decides what exists. Writing, appending and moving first create the target's parent
 * folder, while patching opens the file without preparing anything.
 */
import { Directory, File, Paths } from 'expo-file-system';
import type { Files } from './types';

const withScheme = (uri: string) => (uri.startsWith('/') ? `file://${uri}` : uri);
const fileAt = (uri: string) => new File(withScheme(uri));
const folderAt = (uri: string) => new Directory(withScheme(uri));
/**
 * Takes off one trailing slash, so that a folder's uri reads the same from `uriOf` and from
 * `list`.
 */
const withoutSlash = (uri: string) => uri.replace(/\/$/, '');

function ensureFolder(folder: Directory) {
  if (!folder.exists) folder.create({ intermediates: true, idempotent: true });
}

export const files: Files = {
  ready: async () => {},
  uriOf: (folder, ...path) =>
    withoutSlash(Paths.join(folder === 'cache' ? Paths.cache : Paths.document, ...path)),
  exists: (uri) => fileAt(uri).exists || folderAt(uri).exists,
  sizeOf(uri) {
    const file = fileAt(uri);
    return file.exists ? file.size : 0;
  },
  list(folderUri) {
    const folder = folderAt(folderUri);
    if (!folder.exists) return [];
    return folder.list().map((entry) => {
      const isFolder = entry instanceof Directory;
      return {
        name: entry.name,
        uri: withoutSlash(entry.uri),
        sizeBytes: isFolder ? 0 : entry.size,
        modifiedAt: isFolder ? 0 : (entry.lastModified ?? 0),
        isFolder,
      };
    });
  },
  createFolder: (uri) => ensureFolder(folderAt(uri)),
  write(uri, content) {
    const file = fileAt(uri);
    ensureFolder(file.parentDirectory);
    file.write(content);
  },
  append(uri, bytes) {
    const file = fileAt(uri);
    ensureFolder(file.parentDirectory);
    file.write(bytes, { append: true });
  },
  patch(uri, offset, bytes) {
    const handle = fileAt(uri).open();
    try {
      handle.offset = offset;
      handle.writeBytes(bytes);
    } finally {
      handle.close();
    }
  },
  move(fromUri, toUri) {
    const source = fileAt(fromUri);
    const target = fileAt(toUri);
    // The target is deleted first, even when there is nothing to take its place.
    if (!source.exists) throw new Error(`no such file: ${fromUri}`);
    if (source.uri === target.uri) return;
    ensureFolder(target.parentDirectory);
    source.moveSync(target, { overwrite: true });
  },
  delete(uri) {
    // The uri alone doesn't tell a file from a folder, so both are tried; when neither exists,
    // nothing happens.
    const entry = [fileAt(uri), folderAt(uri)].find(({ exists }) => exists);
    entry?.delete();
  },
  readBytes: (uri) => fileAt(uri).bytes(),
  readBase64: (uri) => fileAt(uri).base64(),
  toPlayable: async (uri) => withScheme(uri),
  async appendTo(form, field, { uri, type, name }) {
    // React Native sends a file that is described like this; its types know only the browser's.
    form.append(field, { uri: withScheme(uri), type, name } as unknown as Blob);
  },
};
