/*
 * Turns the table of difficulty levels into a column of radio cards, with the chosen one painted
 * in the theme's gradient. The selection is controlled: a tap only calls onChange, and the look
 * changes once the parent passes the new value back.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { DIFFICULTY_LEVELS } from '@/data/conversationOptions';
import { useI18n } from '@/i18n';
import type { DifficultyLevel } from '@/navigation/records';
import { type Theme, useTheme } from '@/theme';

interface DifficultyCardsProps {
  value: DifficultyLevel;
  onChange(value: DifficultyLevel): void;
}

/**
 * Returns a bare array, so the cards become direct children of the surrounding container, which
 * decides how they are spaced. The prop is renamed to chosen because value names the level inside
 * the loop.
 */
export function DifficultyCards({ value: chosen, onChange }: DifficultyCardsProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  const { inverse } = theme.colors.text;
  // Label and description keys are built from the level's value, so a new level needs both
  // translations under its own name.
  return DIFFICULTY_LEVELS.map(({ value, cefr, vocab }) => {
    const isSelected = value === chosen;
    // False when the card is not chosen, which a style array skips, so the normal text colours
    // hold. On the gradient it overrides them, being last in each array.
    const light = isSelected && { color: inverse };
    // The gradient comes first among the children so that the texts lie above it; it fills the
    // card absolutely and takes no part in the row layout.
    return (
      <Tappable
        key={value}
        role="radio"
        aria-label={t(`conversation.difficulty.${value}.label`)}
        aria-checked={isSelected}
        onPress={() => onChange(value)}
        style={styles.card}
      >
        {isSelected ? (
          <LinearGradient
            colors={theme.colors.gradient.primary}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 1 }}
            style={StyleSheet.absoluteFill}
          />
        ) : null}
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text style={[styles.label, light]}>{t(`conversation.difficulty.${value}.label`)}</Text>
            <Text style={[styles.cefr, isSelected && styles.lightCefr]}>{cefr}</Text>
            <Text style={[styles.vocab, light]}>
              {`· ${t('conversation.language.vocabulary')} ${vocab}`}
            </Text>
          </View>
          <Text style={[styles.description, light]}>
            {t(`conversation.difficulty.${value}.description`)}
          </Text>
        </View>
        {isSelected ? <Icon name="check-circle" size={22} color={inverse} /> : null}
      </Tappable>
    );
  });
}

/**
 * Hidden overflow clips the gradient to the card's round corners, and does the same for the
 * background of the small cefr label. The two-digit suffixes are hex alpha: 18 is 24/255, about
 * 9%, and 30 is 48/255, about 19%. They need six-digit hex theme colours.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      minHeight: 64,
      paddingVertical: spacing.spacing[3],
      paddingHorizontal: spacing.md,
      overflow: 'hidden',
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.surface,
    },
    texts: { flex: 1, gap: spacing.xs },
    line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.sm },
    label: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    cefr: {
      paddingHorizontal: 6,
      overflow: 'hidden',
      borderRadius: 6,
      fontSize: typography.fontSize.xs,
      lineHeight: 18,
      fontWeight: typography.fontWeight.semibold,
      color: colors.primary,
      backgroundColor: `${colors.primary}18`,
    },
    lightCefr: { color: colors.text.inverse, backgroundColor: `${colors.text.inverse}30` },
    vocab: { fontSize: typography.fontSize.xs, color: colors.text.secondary },
    description: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
  });
