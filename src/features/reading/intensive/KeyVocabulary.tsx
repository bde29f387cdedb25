/*
 * Draws a card with one row for each key word, with a sound button beside the word and the meaning
 * beneath.
 */
import { View } from 'react-native';

import type { KeyVocabularyItem } from '@/api/reading';
import { useTTS } from '@/audio';
import { AudioButton } from '@/components/AudioButton';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import type { ReadingStyles } from './styles';

interface KeyVocabularyProps {
  /**
   * The word is the list key of its row, so it may stand here only once. The caller leaves the
   * card out for an empty list, as the title would be drawn even then.
   */
  words: readonly KeyVocabularyItem[];
  styles: ReadingStyles;
}

/** The words to keep. They have a speaker of their own, so one can be heard while the article goes on. */
export function KeyVocabulary({ words, styles }: KeyVocabularyProps) {
  const { t } = useI18n();
  const tts = useTTS();
  // Sound ids come from the place in the list: the first row is vocab_0. Phonetic and pos are
  // joined only where present, so a lone pos gets no leading space.
  return (
    <View style={styles.paragraph}>
      <Text style={styles.cardTitle}>{t('intensiveReading.coreVocabulary')}</Text>
      {words.map(({ word, phonetic, pos, meaningCn, audioUrl }, position) => (
        <View key={word} style={[styles.wordRow, position > 0 && styles.ruledRow]}>
          <View style={styles.wordLine}>
            <Text style={styles.word}>{word}</Text>
            <AudioButton
              tts={tts}
              id={`vocab_${position}`}
              text={word}
              phonetic={phonetic || undefined}
              url={audioUrl}
              size={28}
            />
            <Text style={styles.phonetic}>{[phonetic, pos].filter(Boolean).join(' ')}</Text>
          </View>
          <Text style={styles.meaning}>{meaningCn}</Text>
        </View>
      ))}
    </View>
  );
}
