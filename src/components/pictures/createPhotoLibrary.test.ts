/*
 * Runs the photo library against a mocked device whose pages are cut from generated albums. Sizes
 * are chosen around the page lengths of 100 and 50, so that full pages, a short last page and an
 * empty album all occur.
 */
import { photos } from '@/platform/photos/photos';
import type { Photo } from '@/platform/photos/types';
import { toast } from '@/stores/toastStore';

import { createPhotoLibrary } from './createPhotoLibrary';

// Jest hoists this above the imports, so the library under test gets the mock as well.
jest.mock('@/platform/photos/photos', () => ({
  photos: { getAlbums: jest.fn(), getPage: jest.fn() },
}));
const device = jest.mocked(photos);

const ALBUMS: Record<string, number> = { camera: 230, empty: 0, travel: 3 };
/**
 * Any id not listed, such as "all", has 233 photos, the sum of the three albums.
 */
const album = (id: string, count = ALBUMS[id] ?? 233) =>
  Array.from({ length: count }, (_, i) => ({ id: `${id} ${i}`, uri: `${id}/${i}` }) as Photo);

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  device.getAlbums.mockResolvedValue(
    Object.entries(ALBUMS).map(([id, count]) => ({ id, title: id, count })),
  );
  // The reset also drops a rejection queued by an earlier test. The cursor is the index of the
  // next photo as a string: a first page of 100 ends at "100".
  device.getPage.mockReset().mockImplementation(async ({ albumId = 'all', first, after = '0' }) => {
    const all = album(albumId);
    const end = Number(after) + first;
    return {
      assets: all.slice(Number(after), end),
      hasNextPage: end < all.length,
      endCursor: String(end),
      totalCount: all.length,
    };
  });
});

async function open() {
  const library = createPhotoLibrary();
  await library.getState().loadAlbums();
  return library;
}

it('offers the albums that hold photos, all photos first', async () => {
  const library = await open();
  const { albums, selectedAlbum, photos: shown } = library.getState();
  expect(albums.map(({ id, assetCount }) => [id, assetCount])).toEqual([
    ['all', 233],
    ['camera', 230],
    ['travel', 3],
  ]);
  expect([selectedAlbum?.id, shown.length]).toEqual(['all', 100]);
});

it('reads an album page by page, each page once', async () => {
  const library = await open();
  const state = library.getState;
  await state().selectAlbum(state().albums[1]!);
  const sizes = [];
  for (let i = 0; i < 5; i++) {
    // The second call of each pair finds the first one loading and does nothing, so the count
    // grows by 50, not 100.
    await Promise.all([state().loadMorePhotos(), state().loadMorePhotos()]);
    sizes.push(state().photos.length);
  }
  expect(sizes).toEqual([150, 200, 230, 230, 230]);
  expect(state().photos).toEqual(album('camera'));
});

it('drops a late page of an album that was left', async () => {
  const library = await open();
  const state = library.getState;
  // Deliberately not awaited: the album changes while this page is under way.
  const late = state().loadMorePhotos();
  await state().selectAlbum(state().albums[2]!);
  await late;
  expect(state()).toMatchObject({
    photos: album('travel'),
    isLoading: false,
    isLoadingMore: false,
  });
});

it('keeps what it has when a page fails, and tries again', async () => {
  const library = await open();
  const tell = jest.spyOn(toast.bottom, 'error');
  // Fails one call only, so the next one repeats the same page and brings 150.
  device.getPage.mockRejectedValueOnce(new Error('busy'));
  await library.getState().loadMorePhotos();
  expect(tell).toHaveBeenCalledWith('加载照片失败');
  expect(library.getState()).toMatchObject({ isLoadingMore: false, photos: { length: 100 } });
  await library.getState().loadMorePhotos();
  expect(library.getState().photos).toHaveLength(150);
});
