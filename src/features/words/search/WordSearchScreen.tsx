/*
 * Draws the search of the dictionary: a header with the back button and the field, the state of
 * the search below it, and a sheet with the details of a tapped word. Typed text goes to
 * `useWordSearch`, which answers with hits already narrowed to what has been typed since. The
 * screen itself keeps nothing but the word whose details are open.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Icon } from '@/components/icons/Icon';
import { IconNames } from '@/components/icons/IconNames';
import { SearchField } from '@/components/lists/SearchField';
import { StatusBadge } from '@/components/lists/StatusBadge';
import { Screen } from '@/components/Screen';
import { EmptyView } from '@/components/states/EmptyView';
import { LoadingView } from '@/components/states/LoadingView';
import { useFocusLater } from '@/components/useFocusLater';
import { createRowStyles } from '@/wordViews/rowStyles';
import { WordDetailSheet } from '@/wordViews/sheet/WordDetailSheet';
import { WordList } from '@/wordViews/WordList';
import { WordRow } from '@/wordViews/WordRow';
import { getStatusLook } from '@/wordViews/wordStatus';
import type { WordWithProgress } from '@/database';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { useWordSearch } from './useWordSearch';

/** The whole dictionary by the beginning of a word. */
export function WordSearchScreen() {
  const { theme } = useTheme();
  const { t } = useI18n();
  const navigation = useNavigation();
  const { searchText, changeSearchText, isSlow, hits } = useWordSearch();
  // The word as it was when tapped, with its progress; hits that are read anew later do not
  // replace it. Null keeps the sheet closed.
  const [selectedWord, setSelectedWord] = useState<WordWithProgress | null>(null);
  const input = useFocusLater(100);
  const styles = createStyles(theme);
  const rowStyles = createRowStyles(theme);

  // Puts the keyboard away first, as the field usually still has the focus when a row is tapped.
  const openWord = (word: WordWithProgress) => {
    Keyboard.dismiss();
    setSelectedWord(word);
  };
  // A word without progress has no status, and the key for a new word is passed along for that
  // case.
  const renderRow = (word: WordWithProgress) => {
    const look = getStatusLook(word.progress?.status, 'wordSearch.statusNew', theme);
    return (
      <WordRow
        word={word}
        styles={rowStyles}
        onPress={openWord}
        after={<StatusBadge text={t(look.text)} color={look.color} />}
      />
    );
  };
  // The order matters. No hits means that nothing has been searched for yet, whereas `isNone`
  // means that the search for exactly this text found nothing. If "ab" had hits and none of them
  // fits "abz", `isNone` is false and the list is merely empty until "abz" itself has been
  // searched for.
  const renderContent = () => {
    if (isSlow) return <LoadingView />;
    if (!hits) return <EmptyView icon="search" title={t('wordSearch.hint')} />;
    if (hits.isNone) return <EmptyView icon="search-off" title={t('wordSearch.noResult')} />;
    return <WordList id={hits.text} words={hits.words} renderRow={renderRow} />;
  };
  return (
    <Screen>
      <View style={styles.header}>
        <Tappable
          aria-label={t('common.back')}
          onPress={() => navigation.goBack()}
          style={styles.back}
        >
          <Icon name={IconNames.back} />
        </Tappable>
        <SearchField
          ref={input}
          text={searchText}
          placeholder={t('wordSearch.searchPlaceholder')}
          onChangeText={changeSearchText}
        />
      </View>
      {renderContent()}
      <WordDetailSheet
        visible={selectedWord !== null}
        word={selectedWord}
        progress={selectedWord?.progress}
        onClose={() => setSelectedWord(null)}
      />
    </Screen>
  );
}

const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingLeft: spacing.xs,
      paddingRight: spacing.md,
      paddingVertical: spacing.xs,
    },
    back: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  });
