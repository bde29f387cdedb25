import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import { LEVEL_CONFETTI_COLORS } from '@/data/colors';
import { perTheme, useTheme } from '@/theme';

import { Bird, type BirdMood } from './brand/Bird';
import { EarnedStars } from './EarnedStars';
import { Icon } from './icons/Icon';
import { Overlay } from './layers/Overlay';
import { spring } from './motion';
import { ConfettiEffect } from './overlays/ConfettiEffect';
import { Text } from './text';

export interface RunEndProps {
  title: string;
  subtitle?: string | undefined;
  /** It cheers at the end of a run, and waits where something is left to do. */
  mood?: BirdMood;
  /** The one figure that counts, such as "92%". */
  figure?: string | undefined;
  /** Where it tells how good the figure is. */
  figureColor?: string | undefined;
  /** In place of a figure: so many of three, and whether they are the learner's for good yet. */
  stars?: { count: number; isEarned?: boolean } | undefined;
  /** Below the figure. */
  detail?: string | undefined;
  /** What was earned, such as "+71 XP". */
  reward?: string | undefined;
  /** Nothing was wrong: confetti follows. */
  isPerfect?: boolean;
  /** Between the detail and the page's panels, such as a notice that the result isn't saved. */
  children?: ReactNode;
}

/** The head of every page that ends a run: the bird lands, the stars follow. */
export function RunEnd({
  title,
  subtitle,
  mood = 'cheering',
  figure,
  figureColor,
  stars,
  detail,
  reward,
  isPerfect = false,
  children,
}: RunEndProps) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const height = useSharedValue(-FLIGHT);
  useEffect(() => {
    height.set(withSpring(0, spring(60, 5)));
  }, [height]);
  const landing = useAnimatedStyle(() => ({ transform: [{ translateY: height.get() }] }));
  return (
    <View style={styles.head}>
      <View style={styles.stage}>
        <View style={styles.halo} />
        <Animated.View style={landing}>
          <Bird mood={mood} size={BIRD} />
        </Animated.View>
      </View>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      {figure === undefined ? null : (
        <Text style={[styles.figure, figureColor ? { color: figureColor } : null]}>{figure}</Text>
      )}
      {stars ? <EarnedStars {...stars} delayMs={LANDING_MS} /> : null}
      {detail ? <Text style={styles.subtitle}>{detail}</Text> : null}
      {reward ? (
        <View style={styles.reward}>
          <Icon name="auto-awesome" size={18} color={theme.colors.reward.icon} />
          <Text style={styles.rewardText}>{reward}</Text>
        </View>
      ) : null}
      {children}
      {isPerfect ? (
        <Overlay>
          <ConfettiEffect
            visible
            colors={LEVEL_CONFETTI_COLORS}
            particleCount={30}
            delay={CONFETTI_AFTER_MS}
            stagger={30}
            spread={1500}
          />
        </Overlay>
      ) : null}
    </View>
  );
}

const BIRD = 148;
/** So far above its place the bird comes into view. */
const FLIGHT = 28;
const LANDING_MS = 350;
/** The stars come first. */
const CONFETTI_AFTER_MS = 1000;

const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    head: { alignSelf: 'stretch', alignItems: 'center', gap: spacing.sm },
    stage: { width: 168, height: 168, alignItems: 'center', justifyContent: 'center' },
    halo: { ...StyleSheet.absoluteFill, borderRadius: 84, backgroundColor: colors.tint },
    title: {
      ...typography.textStyles.h2,
      fontWeight: '700',
      marginTop: spacing.xs,
      textAlign: 'center',
      color: colors.text.primary,
    },
    subtitle: { ...typography.textStyles.body, textAlign: 'center', color: colors.text.secondary },
    figure: {
      fontSize: typography.fontSize['5xl'],
      lineHeight: typography.fontSize['5xl'] * typography.lineHeight.tight,
      fontWeight: typography.fontWeight.bold,
      fontVariant: ['tabular-nums'],
      textAlign: 'center',
      color: colors.text.primary,
    },
    reward: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      minHeight: 36,
      paddingHorizontal: spacing.md,
      borderRadius: spacing.borderRadius.full,
      backgroundColor: colors.reward.soft,
    },
    rewardText: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.bold,
      fontVariant: ['tabular-nums'],
      color: colors.reward.text,
    },
  }),
);
