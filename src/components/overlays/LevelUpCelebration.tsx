/*
 * Shows a card with a cheering bird, the level and a button while the current celebration in the
 * store is of type levelUp. The outer component watches the store and gives each celebration a
 * freshly mounted card by changing its key. The card then runs by itself: its timer, its button
 * and the onClose it hands to Card all end in the same local close, which merely turns isOpen
 * false. The store is emptied later, through the dismiss handed over as onClosed, so the card
 * still has its celebration to draw during the exit.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { useI18n } from '@/i18n';
import { type Celebration, useCelebrationStore } from '@/stores/celebrationStore';
import { type Theme, useTheme } from '@/theme';

import { Bird } from '../brand/Bird';
import { Tappable } from '../Tappable';
import { Text } from '../text';
import { Card } from './Card';

const SHOWN_MS = 5000;
/**
 * Fits CardMotionOptions of useCardMotion: from and leaveTo are scales, so the card grows from
 * half its size and shrinks back to it.
 */
const MOTION = { from: 0.5, tension: 80, fadeInMs: 250, leaveTo: 0.5, leaveMs: 200 };

/** Celebrates a new level. */
export function LevelUpCelebration() {
  const celebration = useCelebrationStore((state) => state.current);
  // The count serves as key. With nothing at first it is 0; a celebration makes it 1, and another
  // that replaces it makes it 2, so React mounts a new card with a new timer instead of updating
  // the old one.
  const [{ shown, count }, setShown] = useState({ shown: celebration, count: 0 });
  // Setting state while rendering makes React render again at once, before the children. The
  // comparison is by identity and ends the loop, since shown then equals celebration.
  if (shown !== celebration) setShown({ shown: celebration, count: count + 1 });
  // Each has its own entrance and its own end, also one that comes while another is shown.
  return shown?.type === 'levelUp' ? <LevelUpCard key={count} celebration={shown} /> : null;
}

function LevelUpCard({ celebration }: { celebration: Celebration }) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const [isOpen, setIsOpen] = useState(true);
  const close = () => setIsOpen(false);
  // The empty dependency list is enough because close uses nothing but a state setter, which never
  // changes. The cleanup keeps the timer of a replaced card from firing after its unmount.
  useEffect(() => {
    const timer = setTimeout(close, SHOWN_MS);
    return () => clearTimeout(timer);
  }, []);
  const styles = createStyles(theme);
  const { gradient } = theme.colors;
  return (
    <Card
      isOpen={isOpen}
      onClose={close}
      closesBeside
      onClosed={useCelebrationStore.getState().dismiss}
      motion={MOTION}
      accessibilityLabel={t('celebration.levelUp.title')}
      style={styles.card}
    >
      <Swing>
        <Bird mood="cheering" size={140} />
      </Swing>
      <Text style={styles.title}>{t('celebration.levelUp.title')}</Text>
      <LinearGradient
        colors={gradient.primary}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.badge}
      >
        <Text style={styles.level}>
          {t('celebration.levelUp.levelLabel', { level: celebration.level })}
        </Text>
      </LinearGradient>
      {celebration.subtitle ? <Text style={styles.subtitle}>{celebration.subtitle}</Text> : null}
      <Tappable onPress={close} style={styles.button}>
        <LinearGradient
          colors={gradient.primary}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.buttonFill}
        >
          <Text style={styles.buttonLabel}>{t('celebration.levelUp.cta')}</Text>
        </LinearGradient>
      </Tappable>
    </Card>
  );
}

/** Swings its content to both sides once, like a trophy that is held up. */
function Swing({ children }: { children: ReactNode }) {
  const side = useSharedValue(0);
  useEffect(() => {
    const to = (value: number, duration: number) => withTiming(value, { duration });
    // Half a swing takes 150 ms and a full one 300, which keeps the pace even. After the 200 ms
    // wait it lasts 900 ms and ends upright at 0; side runs from -1 to 1, thus from -8 to 8
    // degrees.
    side.set(withDelay(200, withSequence(to(1, 150), to(-1, 300), to(1, 300), to(0, 150))));
  }, [side]);
  const style = useAnimatedStyle(() => ({ transform: [{ rotate: `${side.get() * 8}deg` }] }));
  return <Animated.View style={style}>{children}</Animated.View>;
}

const createStyles = ({ colors, spacing, typography, scale }: Theme) =>
  StyleSheet.create({
    card: { alignItems: 'center', gap: spacing.sm },
    badge: {
      paddingHorizontal: spacing.lg,
      paddingVertical: spacing.xs,
      borderRadius: spacing.borderRadius.full,
    },
    title: { ...typography.textStyles.h3, color: colors.text.primary },
    level: { ...typography.textStyles.h1, color: colors.text.inverse },
    subtitle: {
      ...typography.textStyles.caption,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    button: { alignSelf: 'stretch', marginTop: spacing.md },
    buttonFill: {
      height: scale(48),
      borderRadius: scale(24),
      alignItems: 'center',
      justifyContent: 'center',
    },
    buttonLabel: { ...typography.textStyles.bodyMedium, color: colors.text.inverse },
  });
