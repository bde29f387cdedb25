/*
 * Shows the learner's picture with a line below it to change it, and mounts the steps of that
 * change side by side. A press opens the sheet of sources; camera or library then leads to a
 * picture in selectedImageForCrop, which opens the crop screen, and the cut square goes to
 * handleCropComplete. The state of these steps lives in the object from useAvatarUpload, so
 * nothing here remembers how far the learner has come.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { CurrentUser } from '@/api';
import { AvatarPreview } from '@/components/AvatarPreview';
import { CustomImagePicker } from '@/components/pictures/CustomImagePicker';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useLearnerName } from '@/components/useLearnerName';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { AvatarSource } from './AvatarSource';
import { ImageCropModal } from './ImageCropModal';
import type { AvatarUpload } from './useAvatarUpload';

/**
 * Side of the picture; the overlay takes half of it, 50, as its radius and so stays a circle.
 */
const SIZE = 100;

/** The learner's picture and the way to another one. */
export function AvatarSection({ user, ...avatar }: AvatarUpload & { user: CurrentUser }) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  const name = useLearnerName(user);
  // newAvatarUri wins over user.avatar, so the new picture is seen while it is still on its way.
  // Once it is null again the profile's picture shows, which after a failed upload is the old one.
  const { isUploadingAvatar, newAvatarUri, selectedImageForCrop } = avatar;
  return (
    <View style={styles.section}>
      <View>
        <AvatarPreview
          uri={newAvatarUri ?? user.avatar}
          fallbackText={name}
          size={SIZE}
          previewable={!isUploadingAvatar}
        />
        {isUploadingAvatar ? (
          <View style={styles.overlay}>
            <ActivityIndicator size="large" color={theme.colors.primary} />
          </View>
        ) : null}
      </View>
      <Tappable
        disabled={isUploadingAvatar}
        onPress={() => avatar.setShowAvatarModal(true)}
        style={styles.hint}
      >
        <Text style={styles.hintText}>
          {t(isUploadingAvatar ? 'profileEdit.avatar.uploading' : 'profileEdit.avatar.tapToChange')}
        </Text>
      </Tappable>
      <AvatarSource
        isOpen={avatar.showAvatarModal}
        onClose={() => avatar.setShowAvatarModal(false)}
        onCamera={() => void avatar.handleCameraPhoto()}
        onLibrary={avatar.handleLibraryPhoto}
      />
      <CustomImagePicker
        visible={avatar.showCustomImagePicker}
        onClose={() => avatar.setShowCustomImagePicker(false)}
        onImageSelected={avatar.handleCustomImageSelected}
      />
      <ImageCropModal
        visible={selectedImageForCrop !== null}
        imageUri={selectedImageForCrop}
        onClose={() => avatar.setSelectedImageForCrop(null)}
        onCropComplete={(uri) => void avatar.handleCropComplete(uri)}
      />
    </View>
  );
}

/**
 * absoluteFill fills the inner View that holds just the preview, so the spinner covers the picture
 * and not the line below.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    section: { alignItems: 'center' },
    overlay: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: SIZE / 2,
      backgroundColor: colors.overlay,
    },
    hint: { minHeight: 44, justifyContent: 'center', paddingHorizontal: spacing.md },
    hintText: { fontSize: typography.fontSize.sm, color: colors.primary },
  });
