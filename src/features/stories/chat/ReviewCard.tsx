/*
 * Shows the result of a completed episode. The answers kept in the chat are run through the
 * grading helpers for the grade, the stars, the accuracy and the counts, while the title, the
 * learning points and the hook to the next episode come from its config. If the result could not
 * be saved, an alert with a retry button sits inside the result, and the rest stays readable.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { Icon, type IconName } from '@/components/icons/Icon';
import { RunEnd } from '@/components/RunEnd';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { LearningPoints } from '../detail/LearningPoints';
import { calculateGrade, countStars, summarizeAnswers } from './grading';
import { createStyles } from './styles';
import type { StoryChat } from './useStoryPractice';

/** What came of the episode, what it has taught, and what happens next. */
export function ReviewCard({ chat }: { chat: StoryChat }) {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  // The ! holds because an episode has to be loaded before it can be completed. The learning
  // points may be absent and become an empty list; without a hook its row is left out.
  const { title, learning_points: points = [], next_episode_hook: hook } = chat.episodeConfig!;
  // With no answers the stars are left undefined instead of being counted as zero.
  const { answers } = chat;
  const { grade, percentage } = calculateGrade(answers);
  // The average is added to the conversation text only when it is above 0, so an episode without
  // scored talks shows just the first part.
  const { all, talks, average } = summarizeAnswers(answers);
  return (
    <Screen
      scrolls
      footer={<Button label={t('story.review.backToList')} onPress={chat.handleBack} />}
    >
      <RunEnd
        title={t('story.review.episodeComplete')}
        subtitle={title}
        figure={grade}
        stars={answers.length > 0 ? { count: countStars(answers) } : undefined}
        detail={t('story.review.accuracy', { pct: percentage })}
        isPerfect={percentage === 100}
      >
        {chat.isUnsaved ? (
          <View role="alert" style={styles.unsaved}>
            <Text style={styles.unsavedText}>{t('words.resultNotSaved')}</Text>
            <Button
              label={t('common.retry')}
              icon="refresh"
              size="small"
              onPress={chat.handleSaveAgain}
            />
          </View>
        ) : null}
      </RunEnd>
      <View style={styles.statistics}>
        <Statistic
          icon="chat-bubble"
          text={
            t('story.review.convStat', talks) +
            (average > 0 ? t('story.review.convAvg', { avg: average }) : '')
          }
        />
        <Statistic icon="check-box" text={t('story.review.totalStat', all)} />
      </View>
      <LearningPoints points={points} />
      {hook ? (
        <View style={styles.hook}>
          <Icon name="arrow-circle-right" color={theme.colors.primary} />
          <Text style={styles.hookText}>{hook}</Text>
        </View>
      ) : null}
    </Screen>
  );
}

/**
 * One icon with its text; it takes the theme itself, so the card passes only what differs.
 */
function Statistic({ icon, text }: { icon: IconName; text: string }) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  return (
    <View style={styles.statistic}>
      <Icon name={icon} size={20} color={theme.colors.primary} />
      <Text style={styles.statisticText}>{text}</Text>
    </View>
  );
}
