/*
 * Shows one looked-up word as a small card with its phonetics, a sound button, a close button, the
 * first meaning and any notes. The word comes in by props and may change while the card stays
 * mounted: first a placeholder with a pending id, then the answer. Texts and styles are worked out
 * afresh on each render, while the entrance animation belongs to the mount.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import { useTTS } from '@/audio';
import { AudioButton } from '@/components/AudioButton';
import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { type LocalWord, parseLocalWord } from '@/database';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { isPendingLookupId } from '../aiLookup';
import { createStyles, type LookupVariant } from './lookupStyles';

interface WordLookupCardProps {
  word: LocalWord;
  onClose(): void;
  /** "classics" for the paper and ink of the library of classics. */
  variant?: LookupVariant;
}

/** A word tapped in a text, with its sound and first meaning; `useWordLookup` finds the word. */
export function WordLookupCard({ word, onClose, variant = 'default' }: WordLookupCardProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const tts = useTTS();
  const entrance = useEntrance();
  const { styles, playColor, playIconColor, closeColor } = createStyles(theme, variant);
  // A pending id marks a placeholder that has no answer yet, so the card says that it is looking
  // up instead of claiming that there is no meaning.
  const isPending = isPendingLookupId(word.id);
  const notes = isPending ? null : getNotes(word);
  // The American recording and phonetics come first, the British ones stand in. Either a recording
  // or phonetics is enough for the sound button to appear.
  const url = word.audioUrlUs ?? word.audioUrlUk;
  const phonetic = word.phoneticUs ?? word.phoneticUk;
  return (
    <Animated.View style={[styles.card, entrance]} role="region" aria-label={word.word}>
      <View style={styles.header}>
        <View style={styles.names}>
          <Text style={styles.word}>{word.word}</Text>
          {word.phoneticUs ? <Text style={styles.phonetic}>{word.phoneticUs}</Text> : null}
        </View>
        {url || phonetic ? (
          <AudioButton
            tts={tts}
            id={`word_${word.id}`}
            text={word.word}
            phonetic={phonetic ?? undefined}
            url={url}
            color={playColor}
            iconColor={playIconColor}
          />
        ) : null}
        <Tappable
          aria-label={t('common.close')}
          style={styles.close}
          hitSlop={4}
          onPress={() => {
            // Stops the sound along with the card; otherwise a word still being spoken could go on
            // after its card has closed.
            tts.stop();
            onClose();
          }}
        >
          <Icon name="close" size={20} color={closeColor} />
        </Tappable>
      </View>
      <Text style={styles.meaning} numberOfLines={2}>
        {isPending ? t('words.lookingUp') : getMeaning(word) || t('intensiveReading.noMeaning')}
      </Text>
      {notes ? (
        <>
          {styles.divider ? <View style={styles.divider} /> : null}
          <Text style={styles.notes}>{notes}</Text>
        </>
      ) : null}
    </Animated.View>
  );
}

/**
 * Joins part of speech and meaning of the first sense: "n." and "书" give "n. 书", and a missing
 * part is dropped without leaving a space. A word without parsed senses falls back to its own
 * `meaningCn`; if that is empty too, the caller shows its "no meaning" text.
 */
function getMeaning(word: LocalWord): string {
  const [first] = parseLocalWord(word).meanings;
  return first ? [first.pos, first.meaningCn].filter(Boolean).join(' ') : word.meaningCn;
}

/**
 * Notes travel in the list of inflections as an entry of type "ai_notes". Without such an entry
 * the result is undefined and the card leaves out the whole block.
 */
const getNotes = (word: LocalWord): string | undefined =>
  parseLocalWord(word).inflections.find(({ type }) => type === 'ai_notes')?.inflection;

/** It comes up once; another word only changes what it says. */
function useEntrance() {
  // Starts 24 points lower and fully transparent. Shared values keep their identity between
  // renders, so the effect below runs on mount and not when the word changes.
  const offset = useSharedValue(24);
  const opacity = useSharedValue(0);
  useEffect(() => {
    offset.set(withSpring(0, { damping: 22, stiffness: 240 }));
    opacity.set(withTiming(1, { duration: 200 }));
  }, [offset, opacity]);
  return useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }],
  }));
}
