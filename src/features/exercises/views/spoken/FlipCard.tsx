/*
 * Draws a card that turns from the word to its meaning. The parent owns isFlipped: the button
 * calls onFlip, the prop comes back true, and the effect sends the shared value turn from 0 to 1
 * on a spring. Both faces derive their angle from that one value, so they can't drift apart. The
 * back is mounted with the turn, so the meaning isn't in the tree before it.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';

import type { TTS } from '@/audio';
import { AudioButton } from '@/components/AudioButton';
import { Button } from '@/components/Button';
import { spring } from '@/components/motion';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { type QuestionStyles, SentenceWith } from '@/quiz';
import type { Theme } from '@/theme';

import type { ExerciseItem } from '../../bank';

interface FlipCardProps {
  item: ExerciseItem<'flashcard'>;
  tts: TTS;
  isFlipped: boolean;
  onFlip(): void;
  styles: QuestionStyles;
  theme: Theme;
}

/** The word on one side, what it means on the other; it turns once. */
export function FlipCard({ item, tts, isFlipped, onFlip, styles, theme }: FlipCardProps) {
  const { t } = useI18n();
  const { id, word, phonetic, meaningCn, exampleSentence, exampleSentenceCn } = item;
  // A card mounted already flipped starts at 1 and shows its back without turning.
  const turn = useSharedValue(isFlipped ? 1 : 0);
  useEffect(() => {
    // There is no way back to 0: isFlipped turning false would bring the front's button back but
    // leave the angle as it is.
    if (isFlipped) turn.set(withSpring(1, spring(10, 8)));
  }, [isFlipped, turn]);
  // The front turns away in the first half and then stays edge-on, where it can't be seen; the
  // back waits edge-on and opens in the second half. At 0.25 the front is at 45 and the back at 90
  // degrees, at 0.75 it is the other way round.
  const front = useAnimatedStyle(() => rotate(interpolate(turn.get(), [0, 0.5, 1], [0, 90, 90])));
  // Beyond 1 the line goes on by default, so a spring that overshoots swings the back a little
  // past flat: 1.05 gives -9 degrees. The front stays at 90.
  const back = useAnimatedStyle(() => rotate(interpolate(turn.get(), [0, 0.5, 1], [90, 90, 0])));
  const own = createOwnStyles(theme);
  // With the turn the front is laid over the stage, so the back alone takes up room in the layout.
  // As it is still mounted, it is also hidden from screen readers and lets touches through to the
  // back.
  return (
    <View style={own.stage}>
      <Animated.View
        aria-hidden={isFlipped}
        style={[own.face, isFlipped && StyleSheet.absoluteFill, isFlipped && own.away, front]}
      >
        <Text style={own.word}>{word}</Text>
        <Text style={own.phonetic}>{phonetic}</Text>
        <AudioButton tts={tts} id={`fc_${id}`} text={word} size={52} />
        {isFlipped ? null : (
          <Button label={t('exercise.flashcard.flipToSee')} look="secondary" onPress={onFlip} />
        )}
      </Animated.View>
      {isFlipped ? (
        <Animated.View style={[own.face, back]}>
          <Text style={own.meaning}>{meaningCn}</Text>
          <SentenceWith
            sentence={exampleSentence}
            part={word}
            styles={{ ...styles, promptText: own.example }}
          />
          <Text style={styles.promptSubText}>{exampleSentenceCn}</Text>
        </Animated.View>
      ) : null}
    </View>
  );
}

/**
 * Called from the animated styles, which run on the UI thread, so it has to be a worklet itself.
 * perspective comes before the rotation, since transforms apply in order and the depth would
 * otherwise be lost.
 */
function rotate(degrees: number) {
  'worklet';
  return { transform: [{ perspective: 1000 }, { rotateY: `${degrees}deg` }] };
}

/**
 * The stage limits the height of the card, while minHeight keeps a face with little text from
 * collapsing. The hidden backface matters for a face turned past its edge, which would otherwise
 * show mirrored.
 */
const createOwnStyles = ({ colors, spacing, typography, fontScale }: Theme) =>
  StyleSheet.create({
    stage: { flexGrow: 1, maxHeight: 340 },
    face: {
      flexGrow: 1,
      minHeight: 220,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.md,
      padding: spacing.spacing[5],
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.background.secondary,
      backfaceVisibility: 'hidden',
    },
    away: { pointerEvents: 'none' },
    word: {
      fontSize: fontScale(32),
      fontWeight: typography.fontWeight.bold,
      textAlign: 'center',
      color: colors.text.primary,
    },
    phonetic: { fontSize: fontScale(16), color: colors.text.tertiary },
    meaning: {
      fontSize: fontScale(26),
      fontWeight: typography.fontWeight.bold,
      textAlign: 'center',
      color: colors.primary,
    },
    example: {
      fontSize: fontScale(18),
      lineHeight: fontScale(27),
      textAlign: 'center',
      color: colors.text.primary,
    },
  });
