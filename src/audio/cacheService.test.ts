/*
 * Checks how the cache names, measures, clears and trims its entries, on files held in memory. All
 * tests share the one mocked `files`, which has to be ready before the first of them, and the
 * cache is emptied before each so that no sizes or counts carry over.
 */
import { files } from '@/platform/files/files';

import {
  cleanupOldCache,
  clearAllCache,
  formatSize,
  getCacheFile,
  getCacheInfo,
  getHashedCacheFile,
  hashString,
  writeCacheFile,
} from './cacheService';

// Jest lifts this call above the imports, so the factory loads what it needs itself.
jest.mock('@/platform/files/files', () => {
  const { createIndexedFiles } = jest.requireActual('@/platform/files/createIndexedFiles');
  const { createMemoryFileStore } = jest.requireActual('../../test/fakes/memoryFiles');
  return { files: createIndexedFiles(createMemoryFileStore()) };
});

beforeAll(() => files.ready());
beforeEach(clearAllCache);

// "abc" runs 97, 97 * 31 + 98 = 3105, 3105 * 31 + 99 = 96354, which is 17862 in hex. The last text
// lands on -2^31, whose absolute value no longer fits 32 signed bits but is exact as a JavaScript
// number.
it.each([
  ['', '0'],
  ['abc', '17862'],
  ['abcdefghij', '25ceeb5b'],
  ['polygenelubricants', '80000000'],
])('names the entry of %j', (text, name) => {
  expect(hashString(text)).toBe(name);
});

// 1048575 stays in KB because the unit is chosen before rounding. GB is the largest unit, hence
// 5120.00 GB.
it.each([
  [0, '0 B'],
  [512, '512 B'],
  [1024, '1.00 KB'],
  [1048575, '1024.00 KB'],
  [1048576, '1.00 MB'],
  [5 * 1024 ** 4, '5120.00 GB'],
])('writes %d bytes as %s', (bytes, text) => {
  expect(formatSize(bytes)).toBe(text);
});

it('measures what it holds, and empties it', async () => {
  writeCacheFile(getHashedCacheFile('audio', 'a', 'mp3'), new Uint8Array(1000));
  // Lies in a subfolder, so it counts only if the measuring descends into folders. The empty file
  // below adds neither size nor count.
  writeCacheFile(getCacheFile('images', 'deep/b'), new Uint8Array(24));
  files.write(getCacheFile('audio', 'empty'), '');
  expect(await getCacheInfo()).toEqual({
    totalSize: 1024,
    totalSizeFormatted: '1.00 KB',
    details: [
      { type: 'audio', size: 1000, sizeFormatted: '1000 B', fileCount: 1 },
      { type: 'images', size: 24, sizeFormatted: '24 B', fileCount: 1 },
      { type: 'temp', size: 0, sizeFormatted: '0 B', fileCount: 0 },
    ],
  });
  await clearAllCache();
  expect((await getCacheInfo()).totalSize).toBe(0);
});

it('tries every folder before it fails', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  // Lets only the middle folder succeed: both other names in the message show that the loop went
  // on after the first failure.
  const remove = jest.spyOn(files, 'delete').mockImplementation((uri) => {
    if (!uri.endsWith('images')) throw new TypeError('locked');
  });
  await expect(clearAllCache()).rejects.toThrow(
    '部分缓存清除失败: audio: TypeError: locked, temp: TypeError: locked',
  );
  // Left in place, the stub would make the clearing before the next test fail.
  remove.mockRestore();
});

it('keeps the newest files of a folder', async () => {
  // Gives the files times that differ from the order of writing: with room for one, "a" (1) and
  // "b" (2) go and "c" (3) stays.
  const clock = jest.spyOn(Date, 'now');
  for (const [name, time] of Object.entries({ b: 2, a: 1, c: 3 })) {
    clock.mockReturnValue(time);
    files.write(getCacheFile('temp', name), 'x');
  }
  clock.mockRestore();
  expect(await cleanupOldCache('temp', 3)).toBe(0);
  expect(await cleanupOldCache('temp', 1)).toBe(2);
  expect(files.list(files.uriOf('cache', 'temp')).map(({ name }) => name)).toEqual(['c']);
});
