/*
 * Lays out one spoken line as an avatar, a name and a bubble, mirrored for the learner. The
 * character decides the side and the look, while the presence of scored words decides between
 * plain text and coloured words, and with it the bubble's background. The sound button is built
 * once and then placed on the inner or outer end of the text. The bubble keeps no state: what is
 * playing comes in through the props.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import type { AlignedWord } from '@/audio';
import { getUserTextColor } from '@/chat/bubbleStyles';
import { Text } from '@/components/text';
import { getPercentColor, perTheme, useTheme } from '@/theme';

import { getCharacterLook } from './characterLooks';
import { ScoredWords } from './ScoredWords';
import { SoundButton } from './SoundButton';
import { createStyles } from './styles';
import { Translatable } from './Translatable';

interface DialogueBubbleProps {
  /** "user" for the learner. */
  character: string;
  characterName: string;
  /**
   * Not shown when there are pronunciationWords, which take its place in the bubble.
   */
  line: string;
  translation?: string | undefined;
  /**
   * Null, undefined or empty, the emoji of the character stands in for the picture.
   */
  avatarUrl?: string | null | undefined;
  /** Of the character's line, or of what the learner has said. */
  onPlay?: (() => void) | undefined;
  /**
   * Reaches only the sound button, so it has no effect without onPlay.
   */
  isPlaying: boolean;
  pronunciationWords?: readonly AlignedWord[] | undefined;
}

/** What somebody says: the learner on the right, all others on the left. */
export function DialogueBubble({
  character,
  characterName,
  line,
  translation,
  avatarUrl,
  onPlay,
  isPlaying,
  pronunciationWords,
}: DialogueBubbleProps) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const own = createOwnStyles(theme);
  const isUser = character === 'user';
  // Coloured words can't be read on green.
  const isGreen = isUser && !pronunciationWords;
  // The colour has to be a six-digit hex value, because the avatar's background appends 20 to it
  // as alpha: 32 of 255, about 13 percent. A named or rgb colour would not survive that.
  const { color, emoji } = getCharacterLook(character, theme.colors.primary);
  // Made here because it goes before the text for others and after it for the learner. On green it
  // needs the learner's text colour; elsewhere the button falls back on its own.
  const sound = onPlay ? (
    <SoundButton
      isPlaying={isPlaying}
      onPress={onPlay}
      color={isGreen ? getUserTextColor(theme) : undefined}
    />
  ) : null;
  // Three looks come out of this: others get the left tail, the learner's plain line a green
  // bubble with the right tail, and the learner's scored line a bubble without any tail.
  return (
    <View style={[own.row, isUser && own.userRow]}>
      <View style={[own.avatar, { backgroundColor: `${color}20` }]} aria-hidden>
        {avatarUrl ? (
          <Image source={avatarUrl} contentFit="cover" style={own.picture} />
        ) : (
          <Text style={own.emoji}>{emoji}</Text>
        )}
      </View>
      <View style={[own.column, isUser && own.userColumn]}>
        <Text style={[own.name, !isUser && { color }]}>{characterName}</Text>
        <View style={[styles.bubble, styles.line, isGreen && styles.userBubble]}>
          {isUser && !isGreen ? null : <View style={isUser ? styles.userTail : styles.aiTail} />}
          {isUser ? null : sound}
          <Translatable
            translation={translation}
            translationStyle={[styles.small, styles.translation]}
            style={styles.lineText}
          >
            {pronunciationWords ? (
              <ScoredWords
                words={pronunciationWords}
                getColor={(score) => getPercentColor(score, theme.colors)}
                style={styles.text}
              />
            ) : (
              <Text style={[styles.text, isUser && styles.userText]}>{line}</Text>
            )}
          </Translatable>
          {isUser ? sound : null}
        </View>
      </View>
    </View>
  );
}

const createOwnStyles = perTheme(({ colors, spacing, typography, scale }) => {
  // The avatar's size also sets the empty margin on the far side: size plus the gap, so a long
  // line stops short of the edge by as much as the avatar takes on the near side. userRow is
  // applied after row and must reset paddingRight to 0, or the learner's line would be indented on
  // both sides.
  const size = scale(36);
  return StyleSheet.create({
    row: { flexDirection: 'row', gap: spacing.sm, paddingRight: size + spacing.sm },
    userRow: { flexDirection: 'row-reverse', paddingRight: 0, paddingLeft: size + spacing.sm },
    avatar: {
      width: size,
      height: size,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: size / 2,
    },
    picture: { width: size, height: size },
    emoji: { fontSize: 0.55 * size },
    column: { flexShrink: 1, alignItems: 'flex-start', gap: spacing.xxs },
    userColumn: { alignItems: 'flex-end' },
    name: {
      fontSize: typography.fontSize.xs,
      fontWeight: typography.fontWeight.medium,
      color: colors.text.tertiary,
    },
  });
});
