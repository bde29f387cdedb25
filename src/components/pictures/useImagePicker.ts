/*
 * Drives a picture picker: it joins the state of a photo library store with permissions, the album
 * list toggle and the camera, and hands the whole to a view as one object. On mount it asks for
 * library access and loads the albums only once that is granted. A picture chosen from the library
 * and one just taken both leave through `handlePhotoSelect`, which reports the location and then
 * closes.
 */
import { useEffect, useState } from 'react';
import { useStore } from 'zustand';

import { getErrorMessage } from '@/api';
import { useI18n } from '@/i18n';
import { photos as device } from '@/platform/photos/photos';
import { toast } from '@/stores/toastStore';

import { usePermission } from '../usePermission';
import { type AlbumItem, createPhotoLibrary } from './createPhotoLibrary';

export interface ImagePickerOptions {
  onClose(): void;
  /** Gets the chosen picture's location; `onClose` follows. */
  onImageSelected(uri: string): void;
}

export function useImagePicker({ onClose, onImageSelected }: ImagePickerOptions) {
  const { t } = useI18n();
  // `createPhotoLibrary` is passed uncalled, so React runs it once and every mounted picker keeps
  // a store of its own.
  const [store] = useState(createPhotoLibrary);
  const library = useStore(store);
  const [isAlbumListShown, setIsAlbumListShown] = useState(false);
  const { request: requestLibrary } = usePermission('mediaLibrary');
  const { request: requestCamera } = usePermission('camera');

  useEffect(() => {
    // The permission prompt can outlast the picker; this flag keeps a late grant from loading
    // albums after unmount.
    let isGone = false;
    const open = async () => {
      if ((await requestLibrary()) && !isGone) await store.getState().loadAlbums();
    };
    open().catch((error: unknown) => toast.bottom.error(getErrorMessage(error)));
    return () => {
      isGone = true;
    };
    // Each opening is a new picker, and asks once.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const handlePhotoSelect = (uri: string) => {
    onImageSelected(uri);
    onClose();
  };
  return {
    ...library,
    isAlbumListShown,
    toggleAlbumList: () => setIsAlbumListShown((isShown) => !isShown),
    handlePhotoSelect,
    // The list closes at once, without waiting for the album's pictures.
    handleAlbumChange(album: AlbumItem) {
      setIsAlbumListShown(false);
      void library.selectAlbum(album);
    },
    async handleCameraPhoto() {
      try {
        if (!(await requestCamera()))
          return toast.bottom.error(t('imagePicker.cameraPermissionDenied'));
        const uri = await device.takePicture();
        // Without a location the picker stays open and says nothing.
        if (uri) handlePhotoSelect(uri);
      } catch (error) {
        toast.bottom.error(`${t('imagePicker.cameraError')}：${getErrorMessage(error)}`);
      }
    },
    /** Only where the device has no picture library of its own. */
    addPhotos: device.needsAdding
      ? async () => {
          try {
            if (await device.addFromDevice()) await library.loadAlbums();
          } catch {
            toast.bottom.error(t('imagePicker.loadPhotosFailed'));
          }
        }
      : undefined,
  };
}

export type ImagePicker = ReturnType<typeof useImagePicker>;
