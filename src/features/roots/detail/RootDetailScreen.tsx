/*
 * Shows one root with its word list, a footer button for starting on its new words and confetti
 * when the root lights up. The data comes from useRootDetail: its loader goes to Screen, which
 * hands the loaded value to the function between its tags, while the counts and justLit drive the
 * footer, the head and the confetti directly. RootHead is the list's header, so it scrolls away
 * with the rows.
 */
import { FlatList } from 'react-native';

import { Button } from '@/components/Button';
import { ConfettiEffect } from '@/components/overlays/ConfettiEffect';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { LEVEL_CONFETTI_COLORS } from '@/data/colors';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { RootHead } from './RootHead';
import { RootWordRow } from './RootWordRow';
import { createStyles } from './styles';
import { useRootDetail } from './useRootDetail';

/** A root with all its words, and the way to learn the new ones. */
export function RootDetailScreen() {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const detail = useRootDetail();
  // The two counts need not add up to the number of words, because a word with status 'learning'
  // is in neither. With three words learned and one in 'learning' the head reads 3/4, yet the
  // footer has no button.
  const { unlearnedCount, learnedCount, justLit } = detail;
  // The loader yields null for an unknown root, hence the check on found before its fields are
  // read. The confetti is a sibling of Screen, so it does not scroll with the list.
  return (
    <>
      <Screen
        title={t('wordRoot.detailTitle')}
        loader={detail.loader}
        empty={{ icon: 'account-tree', title: t('wordRoot.empty') }}
        footer={
          unlearnedCount > 0 ? (
            <Button
              label={t('wordRoot.learnUnlearned', { count: unlearnedCount })}
              icon="play-arrow"
              onPress={detail.handleLearnUnlearned}
            />
          ) : null
        }
      >
        {(found) =>
          found && (
            <FlatList
              data={found.words}
              keyExtractor={({ id }) => id}
              renderItem={({ item }) => <RootWordRow word={item} theme={theme} styles={styles} />}
              contentContainerStyle={styles.list}
              showsVerticalScrollIndicator={false}
              ListHeaderComponent={
                <>
                  <RootHead
                    root={found.root}
                    learnedCount={learnedCount}
                    isLit={found.isLit}
                    justLit={justLit}
                    theme={theme}
                    styles={styles}
                  />
                  <Text role="heading" style={styles.heading}>
                    {t('wordRoot.derivedWords', { count: found.words.length })}
                  </Text>
                </>
              }
            />
          )
        }
      </Screen>
      <ConfettiEffect visible={justLit} colors={LEVEL_CONFETTI_COLORS} particleCount={30} />
    </>
  );
}
