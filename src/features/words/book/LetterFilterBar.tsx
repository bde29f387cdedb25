import { memo } from 'react';
import { Pressable, ScrollView, View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { toTextShade, useTheme } from '@/theme';

import type { BookSelection } from './readBook';
import { FILTERS, type Filter } from './statusFilters';
import type { BookStyles } from './styles';

const LETTERS = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

interface LetterFilterBarProps {
  selection: BookSelection;
  letterCounts: ReadonlyMap<string, number>;
  /** The words that letter, search and filter select together; null until they have been counted. */
  currentLetterCount: number | null;
  onLetterPress(letter: string): void;
  onFilterChange(filter: Filter): void;
  themeColor: string;
  styles: BookStyles;
}

/** Narrows the book by first letter and by status, and says how many words are left. */
export const LetterFilterBar = memo(function LetterFilterBar({
  selection: { letter: selectedLetter, text, filter: activeFilter },
  letterCounts,
  currentLetterCount,
  onLetterPress,
  onFilterChange,
  themeColor,
  styles,
}: LetterFilterBarProps) {
  const { t } = useI18n();
  const { mode, colors } = useTheme().theme;
  const { inverse } = colors.text;
  // Letters stand on it.
  const chosenColor = mode === 'light' ? toTextShade(themeColor, mode) : themeColor;
  const isSearch = text.trim() !== '';
  const describe = (count: number) => {
    if (!isSearch) return t('wordBook.totalCount', { count });
    return selectedLetter
      ? t('wordBook.searchMatchLetter', { letter: selectedLetter, text, count })
      : t('wordBook.searchMatchAll', { text, count });
  };
  return (
    <View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.letters}
        contentContainerStyle={styles.letterRow}
      >
        {LETTERS.map((letter) => {
          const letterCount = letterCounts.get(letter) ?? 0;
          const isSelected = letter === selectedLetter;
          return (
            <Pressable
              key={letter}
              role="button"
              aria-label={letter}
              aria-pressed={isSelected}
              accessibilityState={{ selected: isSelected }} // the phone knows nothing of "pressed"
              disabled={letterCount === 0}
              onPress={() => onLetterPress(letter)}
              style={({ pressed }) => [
                styles.letter,
                isSelected && { backgroundColor: chosenColor },
                pressed && styles.pressed,
                letterCount === 0 && styles.emptyLetter,
              ]}
            >
              <Text style={[styles.letterText, isSelected && styles.selectedText]}>{letter}</Text>
              {letterCount > 0 ? (
                <Text style={[styles.letterCount, isSelected && { color: `${inverse}CC` }]}>
                  {letterCount}
                </Text>
              ) : null}
            </Pressable>
          );
        })}
      </ScrollView>
      <View style={styles.matches}>
        <Text style={[styles.matchesName, { color: themeColor }]}>
          {selectedLetter
            ? t('wordBook.letterPrefix', { letter: selectedLetter })
            : t('wordBook.allWords')}
        </Text>
        <Text style={styles.matchesCount} numberOfLines={1} role="status">
          {currentLetterCount === null ? ' ' : describe(currentLetterCount)}
        </Text>
      </View>
      <View style={styles.filters} role="tablist">
        {FILTERS.map((filter) => {
          const isActive = filter === activeFilter;
          return (
            <Pressable
              key={filter}
              role="tab"
              aria-selected={isActive}
              hitSlop={4}
              onPress={() => onFilterChange(filter)}
              style={({ pressed }) => [
                styles.filter,
                isActive && { backgroundColor: chosenColor },
                pressed && styles.pressed,
              ]}
            >
              <Text style={[styles.filterText, isActive && styles.selectedText]} numberOfLines={1}>
                {t(`wordBook.filter.${filter}`)}
              </Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
});
