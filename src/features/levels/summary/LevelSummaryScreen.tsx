import { View } from 'react-native';

import { Button } from '@/components/Button';
import { RunEnd } from '@/components/RunEnd';
import { Screen } from '@/components/Screen';
import { LoadingView } from '@/components/states/LoadingView';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';
import { WordPanel } from '@/wordViews/WordPanel';

import { NotSaved } from './NotSaved';
import { RunStatistics } from './RunStatistics';
import { createStyles } from './styles';
import { useLevelSummary } from './useLevelSummary';

/** What a run through a level has earned, what to repeat, and the way on. */
export function LevelSummaryScreen() {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const summary = useLevelSummary();
  const { outcome, result } = summary;
  if (!outcome)
    return (
      <Screen>
        <LoadingView />
      </Screen>
    );
  const { isBoss, isSaved, isNextLocked, isLast, weakWords, nextPreviewWords } = outcome;
  const isAllKnown = result.learnedCount === 0;
  const wayOn = isLast ? 'words.finishLevels' : 'words.continueNextLevel';
  const levelTitle = t(isBoss ? 'words.bossCompleted' : 'words.levelCompleted');
  return (
    <Screen
      scrolls
      contentStyle={styles.page}
      footer={
        <View style={styles.buttons}>
          <Button
            label={t('words.goHome')}
            look="secondary"
            onPress={summary.handleGoHome}
            style={styles.button}
          />
          <Button
            label={t(isNextLocked ? 'levelLearn.continue' : wayOn)}
            onPress={() => void summary.handleNextLevel()}
            style={styles.button}
          />
        </View>
      }
    >
      <RunEnd
        title={isAllKnown ? t('words.allMastered') : levelTitle}
        subtitle={isAllKnown && !isNextLocked && !isLast ? t('words.goNextLevel') : undefined}
        stars={{ count: outcome.stars, isEarned: isSaved }}
        reward={isSaved ? `+${outcome.xp} XP` : undefined}
        isPerfect={isSaved && outcome.stars === 3}
      >
        {isSaved ? null : <NotSaved onRetry={summary.handleRetry} styles={styles} />}
      </RunEnd>
      {isNextLocked ? <Text style={styles.warning}>{t('words.bossWarning')}</Text> : null}
      <RunStatistics result={result} theme={theme} styles={styles} />
      <WordPanel title={t('words.weakWords')} words={weakWords}>
        <Button
          label={t('words.aiSentenceChallenge')}
          icon="edit"
          look="secondary"
          size="small"
          onPress={summary.handleChallenge}
        />
      </WordPanel>
      {isNextLocked ? null : (
        <WordPanel title={t('words.nextLevelPreview')} words={nextPreviewWords} />
      )}
    </Screen>
  );
}
