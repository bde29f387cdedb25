/*
 * Keeps the state of the photo picker in a store: the device's albums, the selected one and its
 * photos so far. Loading the albums ends by selecting the entry for all photos; selecting starts a
 * new listing and reads its first page, and further pages are appended behind it. Every page
 * remembers the listing it was asked for, and is dropped if another began meanwhile.
 */
import { createStore } from 'zustand/vanilla';

import { i18n } from '@/i18n';
import { createLatest } from '@/latest';
import { createLog } from '@/log';
import { photos as device } from '@/platform/photos/photos';
import type { Photo } from '@/platform/photos/types';
import { toast } from '@/stores/toastStore';

const log = createLog('ImagePicker');

const FIRST_PAGE = 100;
const FURTHER_PAGE = 50;

/** The entry that stands for the whole library. */
const ALL_PHOTOS = 'all';

export interface AlbumItem {
  id: string;
  title: string;
  assetCount: number;
  /** The album's first photo. */
  coverUri?: string;
}
export type PhotoItem = Photo;

interface PhotoLibrary {
  albums: readonly AlbumItem[];
  selectedAlbum: AlbumItem | null;
  photos: readonly PhotoItem[];
  isLoading: boolean;
  isLoadingMore: boolean;
  /** Reads the albums and shows all photos. */
  loadAlbums(): Promise<void>;
  selectAlbum(album: AlbumItem): Promise<void>;
  loadMorePhotos(): Promise<void>;
}

/**
 * A page of one photo is enough for both the cover and the count; without an id it covers the
 * whole library.
 */
async function getCover(albumId?: string) {
  const { assets, totalCount } = await device.getPage({ albumId, first: 1 });
  return { assetCount: totalCount, coverUri: assets[0]?.uri };
}

/**
 * An album whose cover can't be read gets a count of 0 and is filtered out below, so it doesn't
 * cost the others.
 */
async function getAlbums(): Promise<AlbumItem[]> {
  const albums = await Promise.all(
    (await device.getAlbums()).map(async ({ id, title }) => ({
      id,
      title,
      ...(await getCover(id).catch(() => ({ assetCount: 0, coverUri: undefined }))),
    })),
  );
  return albums.filter(({ assetCount, coverUri }) => assetCount > 0 && coverUri);
}

/**
 * A failed read costs only the cover. The count is added up from the albums, as 230 + 3 = 233.
 */
async function getAllPhotos(albums: AlbumItem[]): Promise<AlbumItem> {
  const cover = await getCover().catch((error: unknown) => {
    log.warn('获取所有照片封面失败:', error);
    return { coverUri: undefined };
  });
  return {
    id: ALL_PHOTOS,
    title: i18n.t('imagePicker.allPhotos'),
    assetCount: albums.reduce((sum, { assetCount }) => sum + assetCount, 0),
    coverUri: cover.coverUri,
  };
}

/** The device's albums, and the photos of one of them page by page, newest first. */
export function createPhotoLibrary() {
  const listings = createLatest();
  // These three are kept outside the state, as nothing is drawn from them.
  let listing = listings.begin();
  let cursor: string | undefined;
  let hasMore = true;

  return createStore<PhotoLibrary>()((set, get) => {
    async function loadPhotos(first: number) {
      // Taken before the wait, since a change of album replaces the shared one.
      const mine = listing;
      const albumId = get().selectedAlbum?.id;
      try {
        const page = await device.getPage({
          first,
          after: cursor,
          albumId: albumId === ALL_PHOTOS ? undefined : albumId,
        });
        // Leaves before the loading flags are cleared: by now they belong to the newer listing.
        if (!listings.isCurrent(mine)) return;
        cursor = page.endCursor;
        hasMore = page.hasNextPage;
        set({ photos: [...get().photos, ...page.assets] });
      } catch (error) {
        // Nor is the user told of a failure in an album already left.
        if (!listings.isCurrent(mine)) return;
        log.error('加载照片失败:', error);
        toast.bottom.error(i18n.t('imagePicker.loadPhotosFailed'));
      }
      // Reached after a failure too. The cursor has not moved then, so the next call asks for the
      // same page.
      set({ isLoading: false, isLoadingMore: false });
    }

    return {
      albums: [],
      selectedAlbum: null,
      photos: [],
      isLoading: false,
      isLoadingMore: false,
      async loadAlbums() {
        set({ isLoading: true }); // not an empty grid first
        try {
          const albums = await getAlbums();
          const all = await getAllPhotos(albums);
          set({ albums: [all, ...albums] });
          await get().selectAlbum(all);
        } catch (error) {
          log.error('加载相册失败:', error);
          toast.bottom.error(i18n.t('imagePicker.loadAlbumsFailed'));
          set({ isLoading: false });
        }
      },
      async selectAlbum(selectedAlbum) {
        // All this must come before loadPhotos, which reads the listing, the cursor and the
        // selected album when it starts.
        listing = listings.begin();
        cursor = undefined;
        hasMore = true;
        set({ selectedAlbum, photos: [], isLoading: true, isLoadingMore: false });
        await loadPhotos(FIRST_PAGE);
      },
      async loadMorePhotos() {
        const { selectedAlbum, isLoading, isLoadingMore } = get();
        if (!selectedAlbum || isLoading || isLoadingMore || !hasMore) return;
        // Set with no wait since the check above, so a second call right after the first already
        // sees it.
        set({ isLoadingMore: true });
        await loadPhotos(FURTHER_PAGE);
      },
    };
  });
}
