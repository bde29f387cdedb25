/*
 * Draws the home of the classics from what useClassicsHome returns: the shelves arrive through the
 * loader that Screen waits for, while the last read book and the progress come beside it. The
 * shelves pass their taps straight back to the hook's navigation functions. One style sheet, made
 * here for the theme, is handed down to the card and the shelves.
 */
import { View } from 'react-native';

import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { CLASSICS } from '@/data/classics';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { ContinueCard } from './ContinueCard';
import { Shelf } from './Shelf';
import { createStyles } from './styles';
import { useClassicsHome } from './useClassicsHome';

/** The entrance to the library of classics. */
export function ClassicsHomeScreen() {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  // lastRead is not part of the loader, so the intro also stands in the card's place while the
  // recent readings are still loading or have failed.
  const home = useClassicsHome();
  return (
    <Screen
      title={t('classics.home.pageTitle')}
      font={CLASSICS.serifBold}
      scrolls
      contentStyle={styles.page}
      loader={home.loader}
      empty={null}
    >
      {(shelves) => (
        <>
          {home.lastRead ? (
            <ContinueCard book={home.lastRead} onOpen={home.openChapter} styles={styles} />
          ) : (
            <View style={styles.intro}>
              <Text style={styles.quote}>{t('classics.home.introQuote')}</Text>
              <Text style={styles.introText}>{t('classics.home.introSubtitle')}</Text>
            </View>
          )}
          {shelves.map(({ level, books }) => (
            <Shelf
              key={level}
              level={level}
              books={books}
              progress={home.progress}
              onOpenBook={home.openBook}
              onSeeAll={home.openShelf}
              styles={styles}
            />
          ))}
        </>
      )}
    </Screen>
  );
}
