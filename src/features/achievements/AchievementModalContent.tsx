/*
 * Celebrates one unlocked achievement with a card, a haptic and, depending on its rarity,
 * confetti, a coloured border and a pulsing glow. Closing goes through two steps: the button sets
 * isOpen to false, and the card then reports back through onClosed, which is wired to onDismiss.
 * The confetti runs on its own timer and can end while the card is still open.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import type { Achievement } from '@/api/achievement';
import { Text } from '@/components/text';
import { RARITY_COLORS } from '@/data/colors';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { Button } from '@/components/Button';
import { BirdWithSign } from '@/components/brand/BirdWithSign';
import { toIconName } from '@/components/icons/Icon';
import { Card } from '@/components/overlays/Card';
import { ConfettiEffect } from '@/components/overlays/ConfettiEffect';
import { CONFETTI, getLabelKey, getRarityColors, triggerHaptic } from './rarity';

const CONFETTI_SHOWN_MS = 3000;
const MOTION = { tension: 50, friction: 5 };

interface AchievementModalContentProps {
  achievement: Achievement;
  onDismiss(): void;
}

/** The card of one unlocked achievement. */
export function AchievementModalContent({ achievement, onDismiss }: AchievementModalContentProps) {
  const { theme } = useTheme();
  const { t, effectiveLanguage } = useI18n();
  const { rarity, xpReward } = achievement;
  // The button changes only this. Calling onDismiss there instead could take the card away before
  // it has closed.
  const [isOpen, setIsOpen] = useState(true);
  // Common and unrated achievements start without confetti, and nothing turns it on later.
  const [hasConfetti, setHasConfetti] = useState(!!rarity && rarity !== 'common');
  // The haptic fires on mounting and the confetti goes 3000 ms later. A card dismissed sooner
  // clears the timer, so that it doesn't fire for a component that is gone.
  useEffect(() => {
    triggerHaptic(rarity);
    const timer = setTimeout(() => setHasConfetti(false), CONFETTI_SHOWN_MS);
    return () => clearTimeout(timer);
    // Each achievement is shown by a component of its own: one tap, one shower.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const styles = createStyles(theme);
  // Without a rarity the primary colour tints only the icon, as the border and the rarity label
  // are left out. The label's background appends 20 to this value as hex alpha, 32 of 255 or about
  // 13%, so the rarity colours have to be six-digit hex.
  const color = rarity ? RARITY_COLORS[rarity] : theme.colors.primary;
  // Undefined without a rarity; particle count and duration are then left to ConfettiEffect.
  const confetti = rarity && CONFETTI[rarity];
  // A missing or empty text in the current language falls back to the Chinese one.
  const textOf = (texts: Achievement['name']) => texts[effectiveLanguage] || texts['zh-CN'];
  const name = textOf(achievement.name);
  return (
    <Card
      isOpen={isOpen}
      onClosed={onDismiss}
      motion={MOTION}
      accessibilityLabel={name}
      style={[styles.card, rarity && { borderWidth: 2, borderColor: color }]}
      behind={
        <ConfettiEffect
          visible={hasConfetti}
          colors={getRarityColors(rarity).particles}
          particleCount={confetti?.count}
          duration={confetti?.durationMs}
        />
      }
    >
      <BirdWithSign
        mood="cheering"
        icon={toIconName(achievement.icon, 'emoji-events')}
        iconColor={color}
      />
      {rarity ? (
        <Text style={[styles.rarity, { color, backgroundColor: `${color}20` }]}>
          {t(`achievement.rarity.${rarity}`)}
        </Text>
      ) : null}
      <Text style={styles.label}>{t(getLabelKey(achievement))}</Text>
      <Text style={styles.title} role="heading">
        {name}
      </Text>
      <Text style={styles.description}>{textOf(achievement.description)}</Text>
      {xpReward > 0 ? <Text style={styles.xp}>{`+${xpReward} XP`}</Text> : null}
      <Button
        size="small"
        label={t('achievement.continue')}
        onPress={() => setIsOpen(false)}
        style={styles.button}
      />
      {rarity === 'legendary' ? <Glow /> : null}
    </Card>
  );
}

/**
 * A tint over the whole legendary card. It is the card's last child and so lies above the content;
 * pointerEvents "none" lets taps through to the button beneath.
 */
function Glow() {
  const opacity = useSharedValue(0);
  useEffect(() => {
    // -1 repeats without end and true reverses every other run: 0 to 1 in 1200 ms, then back in
    // the next 1200, with no jump between.
    opacity.set(withRepeat(withTiming(1, { duration: 1200 }), -1, true));
    // The endless animation doesn't finish by itself, so unmounting has to stop it.
    return () => cancelAnimation(opacity);
  }, [opacity]);
  const pulse = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View pointerEvents="none" style={[glowStyles.layer, pulse]} />;
}

/**
 * The last two digits are alpha, 8 of 255 or about 3%, so the text stays readable even when the
 * pulse is at 1.
 */
const glowStyles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: '#F59E0B08' },
});

/**
 * The card leaves 96 of the screen's width free but stops at 360: a width of 390 gives 294, and
 * 500 gives 360 rather than 404.
 */
const createStyles = ({ colors, spacing, typography, screen }: Theme) =>
  StyleSheet.create({
    card: {
      width: screen.width - 96,
      maxWidth: 360,
      overflow: 'hidden',
      alignItems: 'center',
      gap: spacing.sm,
    },
    rarity: {
      overflow: 'hidden',
      paddingHorizontal: spacing.spacing[3],
      paddingVertical: spacing.xs,
      borderRadius: spacing.borderRadius.full,
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.bold,
    },
    label: {
      fontSize: typography.fontSize.xs,
      fontWeight: typography.fontWeight.semibold,
      color: colors.primary,
    },
    title: {
      ...typography.textStyles.h4,
      fontWeight: '700',
      textAlign: 'center',
      color: colors.text.primary,
    },
    description: {
      ...typography.textStyles.caption,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    xp: { ...typography.textStyles.bodyMedium, fontWeight: '700', color: colors.primary },
    button: {
      alignSelf: 'stretch',
      marginTop: spacing.sm,
      borderRadius: spacing.borderRadius.full,
    },
  });
