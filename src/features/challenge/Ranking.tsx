/*
 * Draws the leaderboard as rows in the order they come in, with the place taken from the index and
 * not from the data. The learner's own row gets a border, and a learner who ranks below the last
 * row gets a line of text instead.
 */
import { View } from 'react-native';

import type { ChallengeRankEntry } from '@/api/dailyGoals';
import { Text } from '@/components/text';
import { MEDAL_COLORS } from '@/data/colors';
import { useI18n } from '@/i18n';
import { useCurrentUser } from '@/session';
import { useTheme } from '@/theme';

import type { ChallengeStyles } from './styles';

interface RankingProps {
  /** The best first. */
  entries: readonly ChallengeRankEntry[];
  /**
   * Null shows no line. With ten entries, rank 10 is already in the list and shows none either,
   * while rank 11 does.
   */
  myRank: number | null;
  styles: ChallengeStyles;
}

export function Ranking({ entries, myRank, styles }: RankingProps) {
  const { t } = useI18n();
  const { colors } = useTheme().theme;
  // Undefined without a user, and then no row is marked as the learner's own.
  const myId = useCurrentUser()?.id;
  return (
    <View style={styles.section}>
      <Text style={styles.sectionTitle} role="heading">
        {t('dailyChallenge.leaderboard')}
      </Text>
      <View style={styles.board}>
        {entries.map(({ userId, nickname, score }, index) => {
          // Undefined from the first index that has no colour; such a place keeps the plain look.
          const medal = MEDAL_COLORS[index];
          return (
            <View key={userId} style={[styles.entry, userId === myId && styles.myEntry]}>
              <View style={[styles.place, medal !== undefined && { backgroundColor: medal }]}>
                <Text style={[styles.placeText, medal !== undefined && { color: colors.onBright }]}>
                  {index + 1}
                </Text>
              </View>
              <Text style={styles.name} numberOfLines={1}>
                {nickname || t('dailyChallenge.anonymous')}
              </Text>
              <Text style={styles.score}>{score}</Text>
            </View>
          );
        })}
      </View>
      {myRank !== null && myRank > entries.length ? (
        <Text style={styles.played}>{t('dailyChallenge.myRank', { rank: myRank })}</Text>
      ) : null}
    </View>
  );
}
