/*
 * Takes a picture from its choice to the learner's profile and holds the state that the avatar
 * components show. Camera and picker both end in selectedImageForCrop; the cut file then goes
 * through handleCropComplete, which compresses, previews, uploads and deletes it. Uploads wait for
 * each other in one queue per mounted hook, and uploadAvatar turns failures into toasts, so that
 * the cleanup after it still runs.
 */
import { useState } from 'react';

import { apiClient, getErrorMessage } from '@/api';
import { createQueue } from '@/async';
import { usePermission } from '@/components/usePermission';
import { useI18n } from '@/i18n';
import { createLog } from '@/log';
import { files } from '@/platform/files/files';
import { photos } from '@/platform/photos/photos';
import { smartCompressImage, uploadFile } from '@/services/pictures';
import { useAuthStore } from '@/session';
import { toast } from '@/stores/toastStore';

import { explainFailure } from '../explainFailure';

const log = createLog('Avatar');

/**
 * Throws on an upload without success or without data, and lets a failed profile update through as
 * well, so uploadAvatar handles them in one place. The profile gets the new address only after the
 * file is up.
 */
async function sendAvatar(uri: string): Promise<void> {
  // The ending gives both type and name: photo.PNG becomes image/png, photo.jpg becomes
  // image/jpeg, and a location without an ending counts as jpg.
  const extension = /\.(\w+)$/.exec(uri)?.[1]?.toLowerCase() ?? 'jpg';
  const form = await apiClient.createForm({
    file: {
      uri,
      type: `image/${extension === 'jpg' ? 'jpeg' : extension}`,
      name: `avatar_${Date.now()}.${extension}`,
    },
    folder: 'avatars',
  });
  const { success, data, error } = await uploadFile(form);
  if (!success || !data) throw new Error(error || '头像上传失败');
  await useAuthStore.getState().updateProfile({ avatar: data.cdnUrl });
}

/** Replaces the learner's picture by one from the camera or the library. */
export function useAvatarUpload() {
  const { t } = useI18n();
  const { request: requestCamera } = usePermission('camera');
  const [showAvatarModal, setShowAvatarModal] = useState(false);
  const [showCustomImagePicker, setShowCustomImagePicker] = useState(false);
  const [selectedImageForCrop, setSelectedImageForCrop] = useState<string | null>(null);
  const [newAvatarUri, setNewAvatarUri] = useState<string | null>(null);
  /** Of two pictures the one chosen last must also arrive last. */
  const [inTurn] = useState(createQueue);

  async function launchCamera() {
    try {
      const uri = await photos.takePicture();
      if (uri) setSelectedImageForCrop(uri);
    } catch (error) {
      log.error('Camera error:', error);
      toast.bottom.error(`${t('profileEdit.messages.cameraError')}：${getErrorMessage(error)}`);
    }
  }

  async function uploadAvatar(uri: string) {
    try {
      await sendAvatar(uri);
      toast.bottom.success(t('profileEdit.messages.avatarUploadSuccess'));
    } catch (error) {
      log.error('Avatar upload error:', getErrorMessage(error));
      const reason = explainFailure(error, getErrorMessage(error));
      // With a null reason no toast appears; the error is already in the log.
      if (reason !== null)
        toast.bottom.error(`${t('profileEdit.messages.avatarUploadFailed')}：${reason}`);
    }
  }

  // Setting null unmounts the crop screen, which deletes its own copies. The cut square isn't
  // among them, so it is still there to be compressed and has to be deleted here.
  async function handleCropComplete(uri: string) {
    setSelectedImageForCrop(null);
    const ready = await smartCompressImage(uri);
    // When compression hands back the same location, that file is still to be uploaded and must
    // stay.
    if (ready !== uri) files.delete(uri);
    if (!ready) return toast.bottom.error(t('profileEdit.messages.imageProcessFailed'));
    const shown = await files.toPlayable(ready);
    setNewAvatarUri(shown);
    await inTurn(() => uploadAvatar(ready));
    // Clears the preview only if it is still this one: if B took its place while A was uploading,
    // the end of A leaves B on show and the end of B clears it.
    setNewAvatarUri((current) => (current === shown ? null : current));
    files.delete(ready);
  }

  return {
    showAvatarModal,
    setShowAvatarModal,
    showCustomImagePicker,
    setShowCustomImagePicker,
    selectedImageForCrop,
    setSelectedImageForCrop,
    newAvatarUri,
    /** From the first sight of the new picture until the profile has it. */
    isUploadingAvatar: newAvatarUri !== null,
    async handleCameraPhoto() {
      setShowAvatarModal(false);
      if (await requestCamera()) await launchCamera();
    },
    handleLibraryPhoto() {
      setShowAvatarModal(false);
      setShowCustomImagePicker(true);
    },
    handleCustomImageSelected: setSelectedImageForCrop,
    handleCropComplete,
  };
}

export type AvatarUpload = ReturnType<typeof useAvatarUpload>;
