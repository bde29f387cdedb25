/*
 * Draws one word of a root with its phonetics, its meaning and a status badge. The status is used
 * twice: STATUS_TEXTS picks the badge's text, and isKnown picks the colours.
 */
import { View } from 'react-native';

import { StatusBadge } from '@/components/lists/StatusBadge';
import { Text } from '@/components/text';
import type { RootWord } from '@/database';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import type { RootDetailStyles } from './styles';
import { isKnown } from './useRootDetail';

interface RootWordRowProps {
  word: RootWord;
  theme: Theme;
  styles: RootDetailStyles;
}

/**
 * 'learning' reads the same as 'new' on the badge, although the button on the detail screen counts
 * 'new' alone. A further status needs an entry here, or its badge has no text key.
 */
const STATUS_TEXTS = {
  new: 'wordRoot.statusNew',
  learning: 'wordRoot.statusNew',
  learned: 'wordRoot.statusLearned',
  mastered: 'words.masteredStatus',
} as const;

export function RootWordRow({ word, theme: { colors }, styles }: RootWordRowProps) {
  const { t } = useI18n();
  // Learned and mastered words share the primary colour; the badge's text is what tells them
  // apart.
  const color = isKnown(word) ? colors.primary : colors.text.tertiary;
  return (
    <View style={styles.row}>
      <View style={styles.wordColumn}>
        <Text style={[styles.word, isKnown(word) && styles.knownWord]}>{word.word}</Text>
        {word.phoneticUs ? <Text style={styles.phonetic}>{`/${word.phoneticUs}/`}</Text> : null}
      </View>
      <View style={styles.meaningColumn}>
        <Text style={styles.meaning} numberOfLines={1}>
          {word.meaningCn}
        </Text>
        <StatusBadge text={t(STATUS_TEXTS[word.status])} color={color} />
      </View>
    </View>
  );
}
