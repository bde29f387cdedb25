import { files } from '@/platform/files/files';
import { pictures } from '@/platform/pictures/pictures';

import { smartCompressImage } from './pictures';

jest.mock('@/platform/files/files', () => {
  const { createIndexedFiles } = jest.requireActual('@/platform/files/createIndexedFiles');
  const { createMemoryFileStore } = jest.requireActual('../../test/fakes/memoryFiles');
  return { files: createIndexedFiles(createMemoryFileStore()) };
});
jest.mock('@/platform/pictures/pictures', () => ({ pictures: { change: jest.fn() } }));

const MB = 1024 * 1024;

beforeAll(() => files.ready());

it.each([
  [2, 0, []],
  [2.001, 1, [[1000, 0.7]]],
  [5, 2, [[1000, 0.7]]],
  [6, 1, [[900, 0.6]]],
  [
    12,
    2.5,
    [
      [800, 0.5],
      [600, 0.5],
    ],
  ],
])('presses %d MB, which leaves %d MB at first, by %j', async (size, afterFirst, steps) => {
  const uri = files.uriOf('documents', 'photo.png');
  files.write(uri, new Uint8Array(size * MB));
  const seen: unknown[] = [];
  jest.mocked(pictures.change).mockImplementation(async (from, change) => {
    seen.push([change?.resizeToWidth, change?.quality]);
    const result = `${from}.jpg`;
    files.write(result, new Uint8Array(afterFirst * MB));
    return { uri: result, width: 0, height: 0 };
  });
  expect(await smartCompressImage(uri)).toBe(uri + '.jpg'.repeat(steps.length));
  expect(seen).toEqual(steps);
});

it('gives nothing for a picture that is gone', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  expect(await smartCompressImage(files.uriOf('documents', 'gone.jpg'))).toBeNull();
});
