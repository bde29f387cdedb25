/*
 * Covers the screen with a picture of which a square can be chosen, turned and cut out.
 * ImageCropModal decides whether there is anything to show and mounts OpenCrop, which draws the
 * header, the crop area and the footer. The work on the picture is done in useImageCrop: its
 * shared values x and y go to CropArea and are read back by handleCrop when Done is pressed. The
 * square goes to onCropComplete; the owner then closes the screen by taking visible or imageUri
 * away.
 */
import { Suspense } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';

import { CropArea } from '@/components/draggable';
import { Icon } from '@/components/icons/Icon';
import { IconNames } from '@/components/icons/IconNames';
import { Layer } from '@/components/layers/Layer';
import { isLandscape } from '@/components/pictures/cropGeometry';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { toast } from '@/stores/toastStore';
import { darkColors, type Theme, useTheme } from '@/theme';

import { useImageCrop } from './useImageCrop';

/** Black whatever the theme, so that only the picture has colours. */
const INK = '#FFFFFF';

interface ImageCropModalProps {
  /**
   * Needed together with a non-empty imageUri; with either missing nothing is mounted, and
   * useImageCrop deletes its copies as it unmounts.
   */
  visible: boolean;
  imageUri: string | null;
  /**
   * Also called after an unreadable picture or a failed cut, not only by Cancel and the back
   * action.
   */
  onClose(): void;
  /** Gets the location of the square picture, which is the caller's to delete. */
  onCropComplete(uri: string): void;
}

/** Lets the learner choose the square part of a picture that is to be seen. */
export const ImageCropModal = ({ visible, imageUri, ...props }: ImageCropModalProps) =>
  visible && imageUri ? <OpenCrop key={imageUri} imageUri={imageUri} {...props} /> : null;

/**
 * Mounted with the picture's location as key: useImageCrop reads imageUri in an effect that runs
 * once per mount, so another picture needs a new mount. Until picture is there, Done and Rotate
 * are disabled and a spinner takes its place. Suspense wraps the crop area alone, so Cancel stays
 * on the screen while that part loads.
 */
function OpenCrop(props: Omit<ImageCropModalProps, 'visible'> & { imageUri: string }) {
  const { theme } = useTheme();
  const { t } = useI18n();
  // Side of the square on the screen: 340 where the screen is 400 wide. CropArea and the hook must
  // get the same number, or the part cut out would not be the part seen.
  const boxSide = theme.screen.width * 0.85;
  const { picture, x, y, isRotating, isCropping, handleRotate, handleCrop } = useImageCrop({
    ...props,
    boxSide,
    // Without a first copy there is nothing to crop, so the learner is told and the screen closes.
    onUnreadable() {
      toast.bottom.error(t('profileEdit.messages.imageProcessFailed'));
      props.onClose();
    },
  });
  const styles = createStyles(theme);
  // Before there is a picture this falls to the portrait key, but the footer shows an empty text
  // until then.
  const hint =
    picture && isLandscape(picture) ? 'imageCrop.dragHintLandscape' : 'imageCrop.dragHintPortrait';
  const spinner = <ActivityIndicator size="small" color={INK} />;
  return (
    <Layer onBack={props.onClose} accessibilityLabel={t('imageCrop.title')}>
      <Animated.View entering={SlideInDown.duration(300)} style={styles.screen}>
        <SafeAreaView style={styles.fill}>
          <View style={styles.header}>
            <Tappable onPress={props.onClose} style={styles.side}>
              <Text style={styles.text}>{t('imageCrop.cancel')}</Text>
            </Tappable>
            <Text style={styles.title} role="heading">
              {t('imageCrop.title')}
            </Text>
            <Tappable
              aria-label={t('imageCrop.done')}
              aria-busy={isCropping}
              disabled={!picture || isCropping}
              onPress={handleCrop}
              style={[styles.side, styles.end]}
            >
              {isCropping ? spinner : <Text style={styles.done}>{t('imageCrop.done')}</Text>}
            </Tappable>
          </View>
          <Suspense fallback={<View style={styles.fill} />}>
            {picture ? (
              <CropArea picture={picture} boxSide={boxSide} x={x} y={y} />
            ) : (
              <View style={[styles.fill, styles.middle]}>{spinner}</View>
            )}
          </Suspense>
          <View style={styles.footer}>
            <Tappable
              aria-busy={isRotating}
              disabled={!picture || isRotating}
              onPress={handleRotate}
              style={styles.rotate}
            >
              <View style={styles.glyph}>
                {isRotating ? spinner : <Icon name={IconNames.refresh} size={28} color={INK} />}
              </View>
              <Text style={styles.text}>{t('imageCrop.rotate')}</Text>
            </Tappable>
            <Text style={styles.hint}>{picture ? t(hint) : ''}</Text>
          </View>
        </SafeAreaView>
      </Animated.View>
    </Layer>
  );
}

/**
 * The glyph has a fixed height of 32 for the icon and the spinner alike, so the label below
 * doesn't jump when one replaces the other.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    screen: { ...StyleSheet.absoluteFill, backgroundColor: colors.shadow },
    fill: { flex: 1 },
    middle: { alignItems: 'center', justifyContent: 'center' },
    header: { flexDirection: 'row', alignItems: 'center', height: 60 },
    side: { minWidth: 88, minHeight: 48, justifyContent: 'center', paddingHorizontal: spacing.md },
    end: { alignItems: 'flex-end' },
    title: {
      flex: 1,
      textAlign: 'center',
      fontSize: typography.fontSize.lg,
      fontWeight: typography.fontWeight.semibold,
      color: INK,
    },
    text: { fontSize: typography.fontSize.base, color: INK },
    done: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: darkColors.primary, // The one that can be read on black.
    },
    footer: { alignItems: 'center', gap: spacing.sm, paddingVertical: spacing.md },
    rotate: { alignItems: 'center', minWidth: 88, minHeight: 48 },
    glyph: { height: 32, justifyContent: 'center' },
    hint: { ...typography.textStyles.caption, color: 'rgba(255, 255, 255, 0.7)' },
  });
