import { stat, readFile } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

import { bytes, type Reply } from './reply';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
  '.wav': 'audio/wav',
};

export const typeOfFile = (name: string): string =>
  TYPES[extname(name).toLowerCase()] ?? 'application/octet-stream';

const PACKED_TYPES = new Set(['.js', '.wasm']);
/** By path: the name of a hashed file stands for its content. */
const packed = new Map<string, Promise<Buffer>>();

function pack(file: string): Promise<Buffer> {
  const known = packed.get(file) ?? readFile(file).then(promisify<Buffer, Buffer>(gzip));
  packed.set(file, known);
  return known;
}

/** A file of the exported web build. A page address without a file gets the application itself. */
export async function serveFile(
  folder: string,
  path: string,
  unpacks = false,
): Promise<Reply | null> {
  const root = resolve(folder);
  const file = join(root, path === '/' ? 'index.html' : path);
  if (!file.startsWith(root + sep) || file.includes('\0')) return null;
  const isFile = await stat(file).then(
    (found) => found.isFile(),
    () => false,
  );
  if (!isFile) return extname(path) === '' ? serveFile(folder, '/index.html', unpacks) : null;
  // The export puts a hash of the content into these names; everything else may change in place.
  const isHashed = /[.-][0-9a-f]{32}\./.test(file);
  const isPacked = unpacks && isHashed && PACKED_TYPES.has(extname(file));
  return bytes(await (isPacked ? pack(file) : readFile(file)), typeOfFile(file), {
    ...(isPacked && { 'content-encoding': 'gzip' }),
    'cache-control': isHashed ? 'public, max-age=31536000, immutable' : 'no-cache',
  });
}
