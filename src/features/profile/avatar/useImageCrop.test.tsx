/*
 * Checks that a picture which arrives after the crop screen was closed is neither delivered nor
 * left on the device, for cutting and for turning alike. The test answers the calls of
 * pictures.change by hand, which lets it unmount the hook between call and answer.
 */
import { act, renderHook } from '@testing-library/react-native';

import { files } from '@/platform/files/files';
import { pictures } from '@/platform/pictures/pictures';
import type { Picture } from '@/platform/pictures/types';

import { useImageCrop } from './useImageCrop';

jest.mock('@/platform/files/files', () => ({ files: { delete: jest.fn() } }));
jest.mock('@/platform/pictures/pictures', () => ({ pictures: { change: jest.fn() } }));

const onCropComplete = jest.fn();
/**
 * Resolves the latest call only: first the one made on mounting, then the one from the action.
 */
let answer: (picture: Picture) => void;

beforeEach(() => {
  jest.mocked(pictures.change).mockImplementation(
    () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
  );
});

it.each(['handleCrop', 'handleRotate'] as const)(
  'drops what %s gives once the screen is closed, and leaves no copies behind',
  async (action) => {
    const { result, unmount } = renderHook(() =>
      useImageCrop({
        imageUri: 'file:///photo.jpg',
        boxSide: 300,
        onUnreadable: jest.fn(),
        onClose: jest.fn(),
        onCropComplete,
      }),
    );
    await act(async () => answer({ uri: 'upright.jpg', width: 800, height: 600 }));
    await act(async () => result.current[action]());
    unmount();
    await act(async () => answer({ uri: 'late.jpg', width: 600, height: 600 }));
    expect(onCropComplete).not.toHaveBeenCalled();
    // The unmount deletes upright.jpg and the late arrival deletes late.jpg; sorting keeps their
    // order out of the check.
    const deleted = jest.mocked(files.delete).mock.calls.flat();
    expect(deleted.sort()).toEqual(['late.jpg', 'upright.jpg']);
    jest.mocked(files.delete).mockClear();
  },
);
