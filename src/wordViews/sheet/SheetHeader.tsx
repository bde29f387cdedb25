/*
 * Draws the top of the word sheet: the word in a size that fits the screen, its star, and a sound
 * button for each accent. useWordSize estimates the size from the number of letters, so nothing
 * has to be measured after drawing. Starring and playing are left to the caller's callbacks, and
 * the busy and starred flags come back as props.
 */
import { ActivityIndicator, View } from 'react-native';

import type { TTS } from '@/audio';
import { Tappable } from '@/components/Tappable';
import { Icon } from '@/components/icons/Icon';
import { Text, useTextScale } from '@/components/text';
import type { LocalWord } from '@/database';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import { AudioButton } from '@/components/AudioButton';
import { type Accent, getPronunciationId } from '../pronounceWord';
import type { SectionProps } from './styles';

interface SheetHeaderProps extends SectionProps {
  word: LocalWord;
  isStarred: boolean;
  isTogglingFavorite: boolean;
  onToggleFavorite(): void;
  tts: TTS;
  onPlayPronunciation(accent: Accent): void;
  canFavorite: boolean;
}

/** Of a bold letter, in parts of its height. */
const LETTER_WIDTH = 0.56;
/**
 * Has to equal the width of `star` in the style table, since it is taken off the word's line
 * below.
 */
const STAR_WIDTH = 44;

/** A word too long for its line is drawn smaller, so that it stays in one piece. */
function useWordSize(text: string, { screen, spacing, typography }: Theme) {
  // A line may break at a space or hyphen, so the longest piece decides: "well-being" counts as 5
  // letters, not 10.
  const letters = Math.max(...text.split(/[ -]/).map(({ length }) => length));
  // What the screen leaves after a margin on both sides, the star and the gap before it. The
  // star's room is taken off even where no star is drawn.
  const lineWidth = screen.width - 2 * spacing.lg - STAR_WIDTH - spacing.sm;
  // A line of 300 and 15 letters give 300 / (15 × 0.56), about 35.7, at text scale 1, and about
  // 23.8 at scale 1.5. The theme's `3xl` size is the upper limit, so short words don't grow to
  // fill the line.
  const fittingSize = lineWidth / (letters * LETTER_WIDTH * useTextScale());
  const fontSize = Math.min(typography.fontSize['3xl'], fittingSize);
  return { fontSize, lineHeight: fontSize * typography.lineHeight.snug };
}

/** The word, its star and its sound in both accents. */
export function SheetHeader({ theme, styles, word, ...props }: SheetHeaderProps) {
  const { t } = useI18n();
  const wordSize = useWordSize(word.word, theme);
  const { warning, text } = theme.colors;
  // `as const` keeps 'us' and 'uk' as literal types, which the callbacks taking an `Accent` need.
  const accents = [
    { accent: 'us', name: t('wordCard.phoneticUs'), phonetic: word.phoneticUs },
    { accent: 'uk', name: t('wordCard.phoneticUk'), phonetic: word.phoneticUk },
  ] as const;
  return (
    <View style={styles.header}>
      <View style={styles.headline}>
        <Text style={[styles.word, wordSize]} role="heading" selectable>
          {word.word}
        </Text>
        {props.canFavorite ? (
          <Tappable
            aria-label={t(props.isStarred ? 'wordCard.removeFavorite' : 'wordCard.addFavorite')}
            aria-busy={props.isTogglingFavorite}
            disabled={props.isTogglingFavorite}
            onPress={props.onToggleFavorite}
            style={styles.star}
          >
            {props.isTogglingFavorite ? (
              <ActivityIndicator size="small" color={warning} />
            ) : (
              <Icon
                name={props.isStarred ? 'star' : 'star-border'}
                color={props.isStarred ? warning : text.secondary}
              />
            )}
          </Tappable>
        ) : null}
      </View>
      <View style={styles.accents}>
        {accents.map(({ accent, name, phonetic }) => {
          // An accent without a phonetic gets no button, so it can't be played from here.
          if (!phonetic) return null;
          return (
            <AudioButton
              key={accent}
              tts={props.tts}
              id={getPronunciationId(word, accent)}
              text={word.word}
              onPress={() => props.onPlayPronunciation(accent)}
              style={styles.accent}
            >
              <Text style={styles.accentName}>{name}</Text>
              <Text style={styles.phonetic}>{`/${phonetic}/`}</Text>
            </AudioButton>
          );
        })}
      </View>
    </View>
  );
}
