/*
 * Puts two cards, camera and library, into a sheet and reports a press through callbacks. It keeps
 * no state: the owner decides with isOpen whether it shows, and a press on a card doesn't close it
 * by itself.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Icon, type IconName } from '@/components/icons/Icon';
import { IconNames } from '@/components/icons/IconNames';
import { Sheet } from '@/components/Sheet';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

interface AvatarSourceProps {
  isOpen: boolean;
  /**
   * Called by the sheet and by the cancel button in its footer, but not by the cards.
   */
  onClose(): void;
  /**
   * This and onLibrary have to close the sheet themselves; the handlers of useAvatarUpload begin
   * with setShowAvatarModal(false).
   */
  onCamera(): void;
  onLibrary(): void;
}

/** Asks where the new picture comes from. */
export function AvatarSource({ isOpen, onClose, onCamera, onLibrary }: AvatarSourceProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  // Called as a function, not used as a component: one declared in here would be a new type on
  // each render, and React would mount its cards anew. Only the title goes into the label, not the
  // text below it.
  const renderCard = (icon: IconName, title: string, text: string, onPress: () => void) => (
    <Tappable aria-label={title} onPress={onPress} style={styles.card}>
      <View style={styles.disc}>
        <Icon name={icon} size={28} color={theme.colors.primary} />
      </View>
      <Text style={styles.cardTitle}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
    </Tappable>
  );
  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      title={t('profileEdit.avatar.selectTitle')}
      footer={<Button look="secondary" label={t('profileEdit.actions.cancel')} onPress={onClose} />}
    >
      <Text style={styles.text}>{t('profileEdit.avatar.selectSubtitle')}</Text>
      <View style={styles.cards}>
        {renderCard(
          IconNames.camera,
          t('profileEdit.avatar.camera'),
          t('profileEdit.avatar.cameraDesc'),
          onCamera,
        )}
        {renderCard(
          IconNames.image,
          t('profileEdit.avatar.gallery'),
          t('profileEdit.avatar.galleryDesc'),
          onLibrary,
        )}
      </View>
    </Sheet>
  );
}

/**
 * The disc is 56 wide with radius 28, hence a circle. The 14 behind the primary colour is a
 * hexadecimal alpha, 20 of 255 or about 8 percent, which needs a colour of the form #RRGGBB.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    text: { ...typography.textStyles.small, textAlign: 'center', color: colors.text.secondary },
    cards: { flexDirection: 'row', gap: spacing.spacing[3] },
    card: {
      flex: 1,
      alignItems: 'center',
      gap: spacing.xs,
      paddingVertical: spacing.spacing[5],
      paddingHorizontal: spacing.sm,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.background.secondary,
    },
    disc: {
      width: 56,
      height: 56,
      marginBottom: spacing.xs,
      borderRadius: 28,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: `${colors.primary}14`,
    },
    cardTitle: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
  });
