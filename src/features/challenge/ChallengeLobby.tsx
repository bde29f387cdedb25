/*
 * Shows the day's challenge before it is played: its size and time limit, the start button, the
 * learner's figures and the ranking. The data comes through `lobby`, and `Screen` calls the
 * function below with it once it is there. The figures are left out when there are no stats, and
 * the ranking when it has no entries.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button';
import type { DataLoader } from '@/components/loaders/useDataLoader';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { Figures } from '@/components/Figures';
import { Ranking } from './Ranking';
import type { ChallengeStyles } from './styles';
import type { Lobby } from './useDailyChallenge';

interface ChallengeLobbyProps {
  lobby: DataLoader<Lobby>;
  /**
   * Called from the start button, which works only while the learner has no rank.
   */
  onStart(): void;
  styles: ChallengeStyles;
}

/** What awaits the learner today, how they have done so far, and who leads. */
export function ChallengeLobby({ lobby, onStart, styles }: ChallengeLobbyProps) {
  const { t } = useI18n();
  // `myRank` doubles as the sign that today's challenge has been played: null leaves the button
  // open, and a number disables it, changes its label and adds the line with the rank. The checks
  // compare with null and don't test for truth, so 0 would also count as played. `timeLimit` is in
  // seconds and shown in whole minutes rounded down, so 150 reads as 2. The average score is
  // rounded for display, 72.5 becoming 73.
  return (
    <Screen title={t('dailyChallenge.title')} loader={lobby} empty={null} scrolls>
      {({ challenge, stats, leaderboard, myRank }) => (
        <>
          <View style={styles.today}>
            <Text style={styles.date}>{challenge.date}</Text>
            <Text style={styles.todayTitle} role="heading">
              {t('dailyChallenge.todayChallenge')}
            </Text>
            <Figures
              figures={[
                [challenge.totalQuestions, t('dailyChallenge.questionCount')],
                [
                  t('dailyChallenge.timeLimitValue', { min: Math.floor(challenge.timeLimit / 60) }),
                  t('dailyChallenge.timeLimit'),
                ],
              ]}
            />
            <Button
              label={t(
                myRank === null ? 'dailyChallenge.startChallenge' : 'dailyChallenge.alreadyPlayed',
              )}
              isDisabled={myRank !== null}
              onPress={onStart}
            />
            {myRank === null ? null : (
              <Text style={styles.played}>
                {t('dailyChallenge.alreadyPlayedRank', { rank: myRank })}
              </Text>
            )}
          </View>
          {stats ? (
            <View style={styles.section}>
              <Text style={styles.sectionTitle} role="heading">
                {t('dailyChallenge.myStats')}
              </Text>
              <Figures
                isPanel
                figures={[
                  [stats.totalDays, t('dailyChallenge.statDays')],
                  [stats.bestScore, t('dailyChallenge.statBest')],
                  [Math.round(stats.avgScore), t('dailyChallenge.statAvg')],
                  [stats.currentStreak, t('dailyChallenge.statStreak')],
                ]}
              />
            </View>
          ) : null}
          {leaderboard.length > 0 ? (
            <Ranking entries={leaderboard} myRank={myRank} styles={styles} />
          ) : null}
        </>
      )}
    </Screen>
  );
}
