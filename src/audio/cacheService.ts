import { getErrorMessage } from '@/api';
import { createLog } from '@/log';
import { files } from '@/platform/files/files';

const log = createLog('CacheService');

/** Every kind is a folder of the system's cache folder; every walk goes in this order. */
const CACHE_TYPES = ['audio', 'images', 'temp'] as const;
export type CacheType = (typeof CACHE_TYPES)[number];

export interface CacheInfo {
  /** In bytes. */
  totalSize: number;
  totalSizeFormatted: string;
  details: { type: CacheType; size: number; sizeFormatted: string; fileCount: number }[];
}

const getCacheDir = (type: CacheType) => files.uriOf('cache', type);

/** 31 * h + c over the text's UTF-16 units, in 32 bits and without its sign. */
export function hashString(text: string): string {
  let hash = 0;
  for (let i = 0; i < text.length; i++) hash = (Math.imul(hash, 31) + text.charCodeAt(i)) | 0;
  return Math.abs(hash).toString(16);
}

/** The location of a cache file, whether it exists or not. */
export const getCacheFile = (type: CacheType, name: string): string =>
  files.uriOf('cache', type, name);

export const getHashedCacheFile = (type: CacheType, key: string, extension = ''): string =>
  getCacheFile(type, hashString(key) + (extension && `.${extension}`));

/** An entry appears whole or not at all: that it is there is the only sign that it can be used. */
export function writeCacheFile(uri: string, bytes: Uint8Array): void {
  const unfinished = `${uri}.part`;
  files.write(unfinished, bytes);
  files.move(unfinished, uri);
}

export const hasCacheFile = (uri: string): boolean => files.sizeOf(uri) > 0;

export function formatSize(bytes: number): string {
  let [size, unit] = [bytes, 0];
  for (; size >= 1024 && unit < 3; unit++) size /= 1024;
  return `${size.toFixed(unit && 2)} ${['B', 'KB', 'MB', 'GB'][unit]}`;
}

function getDirectorySize(uri: string): { size: number; fileCount: number } {
  const total = { size: 0, fileCount: 0 };
  try {
    for (const entry of files.list(uri)) {
      const { size, fileCount } = entry.isFolder
        ? getDirectorySize(entry.uri)
        : { size: entry.sizeBytes, fileCount: entry.sizeBytes > 0 ? 1 : 0 };
      total.size += size;
      total.fileCount += fileCount;
    }
  } catch (error) {
    log.error('计算目录大小失败:', getErrorMessage(error));
  }
  return total;
}

export async function getCacheInfo(): Promise<CacheInfo> {
  const details = CACHE_TYPES.map((type) => {
    const { size, fileCount } = getDirectorySize(getCacheDir(type));
    return { type, size, sizeFormatted: formatSize(size), fileCount };
  });
  const totalSize = details.reduce((sum, { size }) => sum + size, 0);
  return { totalSize, totalSizeFormatted: formatSize(totalSize), details };
}

export async function clearCache(type: CacheType): Promise<void> {
  try {
    files.delete(getCacheDir(type));
  } catch (error) {
    log.error(`清除${type}缓存失败:`, getErrorMessage(error));
    throw error;
  }
}

/** Clears what can be cleared; fails when a folder stays. */
export async function clearAllCache(): Promise<void> {
  const failures: string[] = [];
  for (const type of CACHE_TYPES)
    await clearCache(type).catch((error: unknown) => failures.push(`${type}: ${String(error)}`));
  if (failures.length === 0) return;
  log.error('部分缓存清除失败:', failures);
  throw new Error(`部分缓存清除失败: ${failures.join(', ')}`);
}

/** Keeps the folder's newest files; gives how many it deleted. */
export async function cleanupOldCache(type: CacheType, maxFiles: number): Promise<number> {
  try {
    const entries = files
      .list(getCacheDir(type))
      .filter(({ isFolder }) => !isFolder)
      .sort((a, b) => a.modifiedAt - b.modifiedAt);
    const old = entries.slice(0, Math.max(0, entries.length - maxFiles));
    for (const { uri } of old) files.delete(uri);
    return old.length;
  } catch (error) {
    log.error(`清理${type}缓存失败:`, getErrorMessage(error));
    return 0;
  }
}
