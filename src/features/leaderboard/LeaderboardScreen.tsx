/*
 * Puts the ranking on the screen, with the choices above a list of rows. `useLeaderboard` supplies
 * both: a choice made in `Selection` goes to the hook, whose loader then feeds the list through
 * `Screen`. Rows are keyed by user id, so a person moving up or down keeps the same row.
 */
import { FlatList } from 'react-native';

import { Screen } from '@/components/Screen';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { EntryRow } from './EntryRow';
import { Selection } from './Selection';
import { createStyles } from './styles';
import { useLeaderboard } from './useLeaderboard';

export function LeaderboardScreen() {
  const { t } = useI18n();
  const styles = createStyles(useTheme().theme);
  // Called once here and handed down, so the choices, the unit and the rows come from the same
  // state.
  const leaderboard = useLeaderboard();
  return (
    <Screen
      title={t('leaderboard.title')}
      top={<Selection leaderboard={leaderboard} styles={styles} />}
      loader={leaderboard.loader}
      empty={{ icon: 'leaderboard', title: t('leaderboard.noData') }}
    >
      {(entries) => (
        <FlatList
          data={entries}
          keyExtractor={({ userId }) => userId}
          renderItem={({ item }) => (
            <EntryRow
              entry={item}
              unit={leaderboard.unit}
              isMe={item.userId === leaderboard.userId}
              onOpen={leaderboard.navigateToUserProfile}
              styles={styles}
            />
          )}
          contentContainerStyle={styles.list}
          showsVerticalScrollIndicator={false}
        />
      )}
    </Screen>
  );
}
