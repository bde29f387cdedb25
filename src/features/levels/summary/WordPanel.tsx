import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/text';
import type { LocalWord } from '@/database';

import type { SummaryStyles } from './styles';

interface WordPanelProps {
  title: string;
  words: readonly Pick<LocalWord, 'word' | 'meaningCn'>[];
  styles: SummaryStyles;
  /** What can be done with them. */
  children?: ReactNode;
}

/** Some words with their meanings; nothing when there are none. */
export function WordPanel({ title, words, styles, children }: WordPanelProps) {
  if (words.length === 0) return null;
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.heading}>
        {title}
      </Text>
      <View style={styles.panel}>
        {words.map(({ word, meaningCn }, place) => (
          <View key={word} style={[styles.row, place > 0 && styles.divided]}>
            <Text style={styles.word}>{word}</Text>
            <Text style={styles.meaning} numberOfLines={2}>
              {meaningCn}
            </Text>
          </View>
        ))}
      </View>
      {children}
    </View>
  );
}
