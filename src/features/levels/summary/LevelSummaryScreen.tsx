import { View } from 'react-native';

import { Button } from '@/components/Button';
import { Icon } from '@/components/icons/Icon';
import { ConfettiEffect } from '@/components/overlays/ConfettiEffect';
import { Screen } from '@/components/Screen';
import { LoadingView } from '@/components/states/LoadingView';
import { Text } from '@/components/text';
import { LEVEL_CONFETTI_COLORS } from '@/data/colors';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { EarnedStars } from './EarnedStars';
import { NotSaved } from './NotSaved';
import { RunStatistics } from './RunStatistics';
import { createStyles } from './styles';
import { useIsAfter } from './useIsAfter';
import { useLevelSummary } from './useLevelSummary';
import { WordPanel } from './WordPanel';

/** The stars come first. */
const CONFETTI_AFTER_MS = 1000;

/** What a run through a level has earned, what to repeat, and the way on. */
export function LevelSummaryScreen() {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const summary = useLevelSummary();
  const { outcome, result } = summary;
  const isPerfect = !!outcome?.isSaved && outcome.stars === 3;
  const hasConfetti = useIsAfter(CONFETTI_AFTER_MS, isPerfect);
  if (!outcome)
    return (
      <Screen>
        <LoadingView />
      </Screen>
    );
  const { isBoss, isSaved, isNextLocked, weakWords, nextPreviewWords } = outcome;
  const isAllKnown = result.learnedCount === 0;
  const levelTitle = t(isBoss ? 'words.bossCompleted' : 'words.levelCompleted');
  return (
    <>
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
              label={t(isNextLocked ? 'levelLearn.continue' : 'words.continueNextLevel')}
              onPress={() => void summary.handleNextLevel()}
              style={styles.button}
            />
          </View>
        }
      >
        <Text style={styles.symbol} aria-hidden>
          {isBoss ? '👾' : '🎉'}
        </Text>
        <Text role="heading" style={styles.title}>
          {isAllKnown ? t('words.allMastered') : levelTitle}
        </Text>
        {isAllKnown && !isNextLocked ? (
          <Text style={styles.subtitle}>{t('words.goNextLevel')}</Text>
        ) : null}
        <EarnedStars stars={outcome.stars} isEarned={isSaved} theme={theme} styles={styles} />
        {isSaved ? (
          <View style={styles.xpRow}>
            <Icon name="auto-awesome" size={22} color={theme.colors.secondary} />
            <Text style={styles.xp}>{`+${outcome.xp} XP`}</Text>
          </View>
        ) : (
          <NotSaved onRetry={summary.handleRetry} styles={styles} />
        )}
        {isNextLocked ? <Text style={styles.warning}>{t('words.bossWarning')}</Text> : null}
        <RunStatistics result={result} theme={theme} styles={styles} />
        <WordPanel title={t('words.weakWords')} words={weakWords} styles={styles}>
          <Button
            label={t('words.aiSentenceChallenge')}
            icon="edit"
            look="secondary"
            size="small"
            onPress={summary.handleChallenge}
          />
        </WordPanel>
        {isNextLocked ? null : (
          <WordPanel title={t('words.nextLevelPreview')} words={nextPreviewWords} styles={styles} />
        )}
      </Screen>
      <ConfettiEffect
        visible={hasConfetti}
        colors={LEVEL_CONFETTI_COLORS}
        particleCount={30}
        stagger={30}
        spread={1500}
      />
    </>
  );
}
