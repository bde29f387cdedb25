/*
 * Shows the uploaded screenshots as tiles with a button to remove each, and after them a tile for
 * adding one while there is room. It holds no state: pressing the add tile merely calls the
 * parent, and a new picture appears once its address has joined images.
 */
import { Image } from 'expo-image';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import { MOST_IMAGES } from './useFeedback';

/**
 * Picture tiles and the add tile share this size, which keeps them aligned when the row wraps.
 */
const SIZE = 70;

export interface ScreenshotsProps {
  /** The addresses of those that have arrived. */
  images: readonly string[];
  /**
   * While true, the add tile is disabled and shows a spinner; pictures can still be removed.
   */
  uploadingImage: boolean;
  onAddImage(): void;
  /**
   * The position counts from zero as an index into images, while the spoken label counts from one:
   * position 0 is read as 1.
   */
  onRemoveImage(position: number): void;
  theme: Theme;
}

export function Screenshots(props: ScreenshotsProps) {
  const { images, uploadingImage, onAddImage, onRemoveImage, theme } = props;
  const { t } = useI18n();
  const { colors } = theme;
  const styles = createStyles(theme);
  // The address serves as the key, so the same one must not occur twice; in return, the other
  // tiles keep their identity when one is removed. With 4 pictures the add tile is shown, with 5
  // it is gone, and it returns after a removal.
  return (
    <View style={styles.section}>
      <View style={styles.tiles}>
        {images.map((address, position) => (
          <View key={address}>
            <Image source={address} style={styles.tile} contentFit="cover" />
            <Tappable
              aria-label={`${t('common.delete')} ${position + 1}`}
              hitSlop={10}
              onPress={() => onRemoveImage(position)}
              style={styles.remove}
            >
              <Icon name="close" size={14} color="#FFFFFF" />
            </Tappable>
          </View>
        ))}
        {images.length < MOST_IMAGES ? (
          <Tappable
            aria-label={t('helpFeedback.addImage')}
            aria-busy={uploadingImage}
            disabled={uploadingImage}
            onPress={onAddImage}
            style={[styles.tile, styles.add]}
          >
            {uploadingImage ? (
              <ActivityIndicator size="small" color={colors.primary} />
            ) : (
              <>
                <Icon name="add-a-photo" size={24} color={colors.text.secondary} />
                <Text style={styles.addLabel}>{t('helpFeedback.addImage')}</Text>
              </>
            )}
          </Tappable>
        ) : null}
      </View>
      <Text style={styles.hint}>{t('helpFeedback.imageHint')}</Text>
    </View>
  );
}

/**
 * The remove button is a circle, 22 wide with a radius of 11, and sits 8 beyond the corner of its
 * tile. Its hitSlop of 10 asks for a touch area of 22 + 2 * 10 = 42, since the circle alone is
 * small for a finger.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    section: { gap: spacing.sm },
    tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.spacing[3] },
    tile: { width: SIZE, height: SIZE, borderRadius: spacing.borderRadius.sm },
    add: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: 2,
      borderWidth: 1,
      borderStyle: 'dashed',
      borderColor: colors.border.dark,
    },
    addLabel: { fontSize: typography.fontSize.xxs, color: colors.text.secondary },
    remove: {
      position: 'absolute',
      top: -8,
      right: -8,
      width: 22,
      height: 22,
      borderRadius: 11,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: '#4A4A4A',
    },
    hint: { ...typography.textStyles.small, color: colors.text.tertiary },
  });
