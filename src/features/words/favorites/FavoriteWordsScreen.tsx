import { StyleSheet } from 'react-native';

import { HeaderCount } from '@/components/HeaderCount';
import { Tappable } from '@/components/Tappable';
import { Icon } from '@/components/icons/Icon';
import { EmptyView } from '@/components/states/EmptyView';
import { createRowStyles } from '@/wordViews/rowStyles';
import { WordDetailSheet } from '@/wordViews/sheet/WordDetailSheet';
import { WordRow } from '@/wordViews/WordRow';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { WordPagesScreen } from '../list/WordPagesScreen';
import { useFavoriteWords } from './useFavoriteWords';

/** The learner's favourite words, the latest first. */
export function FavoriteWordsScreen() {
  const { theme } = useTheme();
  const { t } = useI18n();
  const { pages, selectedWord, setSelectedWord, remove, refresh } = useFavoriteWords();
  const rowStyles = createRowStyles(theme);
  return (
    <WordPagesScreen
      title={t('words.favorites.title')}
      right={<HeaderCount text={t('words.favorites.count', { count: pages.shown?.count ?? 0 })} />}
      pages={pages}
      empty={
        <EmptyView
          icon="star-outline"
          title={t('words.favorites.emptyTitle')}
          message={t('words.favorites.emptyMessage')}
        />
      }
      renderRow={(word) => (
        <WordRow
          word={word}
          styles={rowStyles}
          isShort
          onPress={setSelectedWord}
          action={
            <Tappable
              aria-label={t('wordCard.removeFavorite')}
              onPress={() => void remove(word)}
              style={styles.star}
            >
              <Icon name="star" size={22} color={theme.colors.warning} />
            </Tappable>
          }
        />
      )}
    >
      <WordDetailSheet
        visible={selectedWord !== null}
        word={selectedWord}
        isFavorited
        onClose={() => setSelectedWord(null)}
        onFavoriteChange={(isFavorited) => {
          if (isFavorited) return;
          setSelectedWord(null);
          refresh();
        }}
      />
    </WordPagesScreen>
  );
}

const styles = StyleSheet.create({
  star: { width: 44, height: 44, marginRight: -11, alignItems: 'center', justifyContent: 'center' },
});
