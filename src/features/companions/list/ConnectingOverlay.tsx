import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  FadeIn,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import type { Character } from '@/api';
import { Layer } from '@/components/layers/Layer';
import { Text } from '@/components/text';
import { CHARACTER_EMOJIS } from '@/data/characters';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { CharacterPicture } from './CharacterPicture';

interface ConnectingOverlayProps {
  character: Character | null;
  /** The back button was pressed. */
  onCancel(): void;
}

/** Stands over the tab while a character is asked for a chat. */
export const ConnectingOverlay = ({ character, onCancel }: ConnectingOverlayProps) =>
  character ? <Connecting character={character} onCancel={onCancel} /> : null;

function Connecting({ character, onCancel }: { character: Character; onCancel(): void }) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  const size = useRepeated(1, () => [withTiming(1.08, BEAT), withTiming(1, BEAT)]);
  const pulse = useAnimatedStyle(() => ({ transform: [{ scale: size.get() }] }));
  return (
    <Layer onBack={onCancel} accessibilityLabel={t('aiChats.connecting')}>
      <Animated.View entering={FadeIn.duration(200)} style={styles.backdrop}>
        <View style={styles.card}>
          <Animated.View style={pulse}>
            <CharacterPicture
              uri={character.avatar}
              emoji={CHARACTER_EMOJIS[character.id] ?? '💬'}
              themeColor={theme.colors.primary}
              size={72}
            />
          </Animated.View>
          <Text style={styles.name}>{character.name}</Text>
          <View style={styles.dots}>
            {[0, 1, 2].map((dot) => (
              <Dot key={dot} delayMs={200 * dot} style={styles.dot} />
            ))}
          </View>
          <Text style={styles.text}>{t('aiChats.connecting')}</Text>
        </View>
      </Animated.View>
    </Layer>
  );
}

const BEAT = { duration: 800 };
const HOP = { duration: 300 };
const DOT_CYCLE_MS = 1000;

function Dot({ delayMs, style }: { delayMs: number; style: object }) {
  const rise = useRepeated(0, () => [
    withDelay(delayMs, withTiming(-6, HOP)),
    withTiming(0, HOP),
    withDelay(DOT_CYCLE_MS - 2 * HOP.duration - delayMs, withTiming(0, { duration: 0 })),
  ]);
  const motion = useAnimatedStyle(() => ({ transform: [{ translateY: rise.get() }] }));
  return <Animated.View style={[style, motion]} />;
}

/** Goes through the steps again and again for as long as the view is there. */
function useRepeated(from: number, createSteps: () => number[]): SharedValue<number> {
  const value = useSharedValue(from);
  useEffect(() => {
    value.set(withRepeat(withSequence(...createSteps()), -1));
    return () => cancelAnimation(value);
    // The steps are the same at every drawing.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [value]);
  return value;
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    backdrop: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(0,0,0,0.5)',
    },
    card: {
      minWidth: 200,
      alignItems: 'center',
      gap: spacing.spacing[3],
      padding: spacing.lg,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.card,
    },
    name: {
      fontSize: typography.fontSize.lg,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    dots: { flexDirection: 'row', gap: spacing.sm, paddingTop: 6 },
    dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.primary },
    text: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
  });
