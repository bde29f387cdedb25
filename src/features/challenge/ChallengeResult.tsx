/*
 * Shows how a finished challenge went: the score, the share of right answers, the longest combo
 * and today's rank, with buttons to share it or go back. All of it is worked out from `result` on
 * each render. `rank` may be null at first and fill in later.
 */
import { StyleSheet, View } from 'react-native';

import type { ChallengeSubmission } from '@/api/dailyGoals';
import { Button } from '@/components/Button';
import { RunEnd } from '@/components/RunEnd';
import { Screen } from '@/components/Screen';
import { useI18n } from '@/i18n';
import { share } from '@/platform/share/share';

import { Figures } from '@/components/Figures';

interface ChallengeResultProps {
  result: ChallengeSubmission;
  rank: number | null;
  onBack(): void;
}

const GOOD = 50;
const EXCELLENT = 80;

export function ChallengeResult({ result, rank, onBack }: ChallengeResultProps) {
  const { t } = useI18n();
  const { score, correctCount, totalQuestions: total, maxCombo } = result;
  // Rounded before it meets the thresholds: 35 of 44 is 79.5%, becomes 80 and earns the excellent
  // title. No questions gives 0 and not NaN.
  const accuracy = total > 0 ? Math.round((correctCount / total) * 100) : 0;
  const title =
    accuracy >= EXCELLENT ? 'titleExcellent' : accuracy >= GOOD ? 'titleGood' : 'titleKeepGoing';
  // Without a rank the shared text uses a wording that leaves it out.
  const message =
    rank === null
      ? t('dailyChallenge.result.shareNoRank', { score, accuracy, maxCombo })
      : t('dailyChallenge.result.shareWithRank', { score, accuracy, maxCombo, rank });
  // `isPerfect` compares the counts and not the percentage, as 199 of 200 also rounds to 100. A
  // share that is rejected is swallowed, so the screen just stays as it was.
  return (
    <Screen
      onBack={onBack}
      scrolls
      contentStyle={styles.page}
      footer={
        <View style={styles.buttons}>
          <Button
            look="secondary"
            label={t('dailyChallenge.result.share')}
            style={styles.button}
            onPress={() => void share.shareText(message).catch(() => {})}
          />
          <Button label={t('dailyChallenge.result.back')} onPress={onBack} style={styles.button} />
        </View>
      }
    >
      <RunEnd
        title={t(`dailyChallenge.result.${title}`)}
        figure={String(score)}
        isPerfect={total > 0 && correctCount === total}
      />
      <Figures
        isPanel
        figures={[
          [`${correctCount}/${total}`, t('dailyChallenge.result.accuracy', { pct: accuracy })],
          [`${maxCombo}x`, t('dailyChallenge.result.maxCombo')],
          // Its place is there before the server has answered.
          [
            rank === null ? '–' : t('dailyChallenge.result.rankValue', { rank }),
            t('dailyChallenge.result.todayRank'),
          ],
        ]}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 32 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
