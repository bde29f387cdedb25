import { launchCameraAsync } from 'expo-image-picker';
import { getAlbumsAsync, getAssetsAsync } from 'expo-media-library/legacy';
import type { Photos } from './types';

/** The library puts "file://" before a plain path: a name such as "50% #1.jpg" isn't encoded yet. */
const toLocation = (uri: string) => encodeURI(uri).replace(/[?#]/g, encodeURIComponent);

export const photos: Photos = {
  async getAlbums() {
    const albums = await getAlbumsAsync({ includeSmartAlbums: true });
    return albums.map(({ id, title, assetCount }) => ({ id, title, count: assetCount }));
  },
  async getPage({ albumId, first, after }) {
    const { assets, ...page } = await getAssetsAsync({
      first,
      after,
      album: albumId,
      mediaType: 'photo',
      // Pictures that were received or saved often have no creation time.
      sortBy: [
        ['creationTime', false],
        ['modificationTime', false],
      ],
    });
    return {
      ...page,
      assets: assets.map(({ id, uri, width, height, creationTime }) => ({
        id,
        uri: toLocation(uri),
        width,
        height,
        creationTime,
      })),
    };
  },
  async takePicture() {
    const { assets } = await launchCameraAsync({ mediaTypes: ['images'], quality: 1 });
    return assets?.[0]?.uri ?? null;
  },
  needsAdding: false,
  addFromDevice: async () => false,
};
