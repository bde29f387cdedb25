/*
 * Paints a large radio card whose whole colour scheme hangs on whether it is selected. One accent
 * colour is picked per render and fed into the style sheet, so icon, chips, circles and badge
 * change together. The card holds no state: texts, gradient and selection come from the caller.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

interface ModeCardProps {
  icon: IconName;
  title: string;
  description: string;
  /**
   * The text serves as the React key, so no two features of a card may share the same one.
   */
  features: readonly { icon: IconName; text: string }[];
  /** Fills the card while it is chosen. */
  gradient: readonly [string, string];
  isSelected: boolean;
  onPress(): void;
}

/** One of the two ways to talk. */
export function ModeCard({
  icon,
  title,
  description,
  features,
  gradient,
  isSelected,
  onPress,
}: ModeCardProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const { primary, text } = theme.colors;
  // On the plain surface the accent is the primary colour; on the gradient it turns to the inverse
  // text colour, as primary could vanish there. Title and description have their own colours and
  // switch through the light style instead.
  const own = isSelected ? text.inverse : primary;
  const styles = createStyles(theme, own);
  // Children are painted in order: gradient, then the two circles, then the content. Moving the
  // gradient down would cover what precedes it. The badge exists only on a selected card, so its
  // accent is the inverse colour.
  return (
    <Tappable
      role="radio"
      aria-label={title}
      aria-checked={isSelected}
      onPress={onPress}
      style={styles.card}
    >
      {isSelected ? (
        <LinearGradient
          colors={gradient}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      <View style={[styles.circle, styles.upper]} />
      <View style={[styles.circle, styles.lower]} />
      <View style={styles.tile}>
        <Icon name={icon} size={36} color={own} />
      </View>
      <View style={styles.texts}>
        <Text style={[styles.title, isSelected && styles.light]}>{title}</Text>
        <Text style={[styles.description, isSelected && styles.light]}>{description}</Text>
        <View style={styles.features}>
          {features.map((feature) => (
            <View key={feature.text} style={styles.feature}>
              <Icon name={feature.icon} size={14} color={own} />
              <Text style={styles.featureText}>{feature.text}</Text>
            </View>
          ))}
        </View>
      </View>
      {isSelected ? (
        <View style={styles.badge}>
          <Icon name="check" size={14} color={own} />
          <Text style={styles.featureText}>{t('conversation.mode.selected')}</Text>
        </View>
      ) : null}
    </Tappable>
  );
}

/**
 * Takes the accent as a second argument because several styles mix it with a hex alpha: 12 is
 * 18/255, about 7%, 18 about 9% and 20 about 13%. Both possible accents must therefore be
 * six-digit hex colours. The circles hang over the edges and are clipped by the card: the upper
 * one, 130 wide and shifted by 40 and 30, shows at most 90 in height and 100 in width; the lower
 * one shows its top half.
 */
const createStyles = ({ colors, spacing, typography }: Theme, own: string) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      minHeight: 160,
      // The badge finds room above the title, however high the texts are.
      paddingVertical: spacing.lg,
      paddingHorizontal: spacing.md,
      overflow: 'hidden',
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    circle: { position: 'absolute', backgroundColor: `${own}12` },
    upper: { top: -40, right: -30, width: 130, height: 130, borderRadius: 65 },
    lower: { bottom: -50, left: 60, width: 100, height: 100, borderRadius: 50 },
    tile: {
      width: 70,
      height: 70,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: `${own}20`,
    },
    texts: { flex: 1, gap: spacing.xs },
    title: {
      fontSize: typography.fontSize.lg,
      fontWeight: typography.fontWeight.bold,
      color: colors.text.primary,
    },
    description: {
      fontSize: typography.fontSize.sm,
      lineHeight: 1.4 * typography.fontSize.sm,
      color: colors.text.secondary,
    },
    light: { color: colors.text.inverse },
    features: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm, marginTop: spacing.xs },
    feature: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      paddingVertical: 4,
      paddingHorizontal: spacing.sm,
      borderRadius: spacing.borderRadius.full,
      backgroundColor: `${own}18`,
    },
    featureText: {
      fontSize: typography.fontSize.xs,
      fontWeight: typography.fontWeight.medium,
      color: own,
    },
    badge: {
      position: 'absolute',
      top: spacing.sm,
      right: spacing.sm,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 2,
    },
  });
