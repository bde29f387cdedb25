/*
 * Draws a row of letters with their word counts, a line that says what is selected and how many
 * words match, and a row of status filters. It holds no state of its own: the selection comes in
 * as a prop and taps go out through the two callbacks, so what is highlighted changes only when
 * the parent passes a new selection.
 */
import { memo } from 'react';
import { ScrollView, View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { toTextShade, useTheme } from '@/theme';

import type { BookSelection } from './readBook';
import { FILTERS, type Filter } from './statusFilters';
import type { BookStyles } from './styles';

/**
 * Only these capitals are offered, so the keys of `letterCounts` have to be capitals to be found.
 */
const LETTERS = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

interface LetterFilterBarProps {
  selection: BookSelection;
  /**
   * A letter that is missing here counts as 0 and can't be tapped.
   */
  letterCounts: ReadonlyMap<string, number>;
  /** The words that letter, search and filter select together; null until they have been counted. */
  currentLetterCount: number | null;
  /**
   * Called for the selected letter as well; what a second tap does is up to the parent.
   */
  onLetterPress(letter: string): void;
  onFilterChange(filter: Filter): void;
  /**
   * Used as it is for the heading, but on a light theme adapted before it becomes a background.
   */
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
  // The count on a selected letter appends CC to this colour as its alpha, 204 of 255 or 80 %.
  // That works only while the colour is written as six hex digits.
  const { inverse } = colors.text;
  // Letters stand on it.
  const chosenColor = mode === 'light' ? toTextShade(themeColor, mode) : themeColor;
  // Spaces alone are no search, so the line then shows the plain total.
  const isSearch = text.trim() !== '';
  // Words the count by what narrows it. With "ab" in the search and A selected, 3 words give the
  // sentence with letter, text and count; without a letter, the one with text and count. Without a
  // search the letter isn't repeated, since the heading beside it names it. While the count is
  // null a space is shown instead, which keeps the line's height.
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
          // At 0 the letter stays in its place, dimmed, disabled and without a number, so the row
          // doesn't shift as counts change.
          const letterCount = letterCounts.get(letter) ?? 0;
          const isSelected = letter === selectedLetter;
          return (
            <Tappable
              key={letter}
              aria-label={letter}
              aria-pressed={isSelected}
              accessibilityState={{ selected: isSelected }} // the phone knows nothing of "pressed"
              disabled={letterCount === 0}
              onPress={() => onLetterPress(letter)}
              style={[
                styles.letter,
                isSelected && { backgroundColor: chosenColor },
                letterCount === 0 && styles.emptyLetter,
              ]}
            >
              <Text style={[styles.letterText, isSelected && styles.selectedText]}>{letter}</Text>
              {letterCount > 0 ? (
                <Text style={[styles.letterCount, isSelected && { color: `${inverse}CC` }]}>
                  {letterCount}
                </Text>
              ) : null}
            </Tappable>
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
          // Exactly one filter can be active, which is why they are announced as tabs.
          const isActive = filter === activeFilter;
          return (
            <Tappable
              key={filter}
              role="tab"
              aria-selected={isActive}
              hitSlop={4}
              onPress={() => onFilterChange(filter)}
              style={[styles.filter, isActive && { backgroundColor: chosenColor }]}
            >
              <Text style={[styles.filterText, isActive && styles.selectedText]} numberOfLines={1}>
                {t(`wordBook.filter.${filter}`)}
              </Text>
            </Tappable>
          );
        })}
      </View>
    </View>
  );
});
