/*
 * Names with Chinese letters, a space, "%", "#" and "?" go through `getPage`, and `fileURLToPath`
 * must lead back from each location to the plain path.
 */
import { fileURLToPath } from 'node:url';

import { photos } from './photos';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only when
 * their names begin with "mock".
 */
const mockNames = ['a.jpg', '微信图片 1.png', '50% #1?.jpg'];
jest.mock('expo-image-picker', () => ({}));
jest.mock('expo-media-library/legacy', () => ({
  getAssetsAsync: async () => ({
    hasNextPage: false,
    assets: mockNames.map((name) => ({ id: name, uri: `file:///storage/${name}` })),
  }),
}));

it('gives a location that leads to the picture, whatever its name', async () => {
  const { assets } = await photos.getPage({ first: 3 });
  expect(assets.map(({ uri }) => fileURLToPath(uri))).toEqual(
    mockNames.map((name) => `/storage/${name}`),
  );
});
