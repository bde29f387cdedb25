/*
 * Supplies the small marks on an article card: level, reading time, progress and completion. Each
 * works out its own figure or color from raw article data, and the two that read progress return
 * null when they don't apply, so a card can place them without conditions.
 */
import { View } from 'react-native';

import type { ReadingProgress } from '@/api/reading';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { DIFFICULTY_COLORS } from '@/data/colors';
import { useI18n } from '@/i18n';
import { getPercentColor, type Theme } from '@/theme';

import { getLevelKey } from '../levelLook';
import type { ArchiveStyles } from './styles';

/**
 * The step at which the bar is full.
 */
const STEP_COUNT = 3;
/**
 * Divides the word count to give the minutes shown.
 */
const WORDS_A_MINUTE = 60;

interface Look {
  styles: ArchiveStyles;
  theme: Theme;
}

/**
 * Takes a six-digit hex color; the appended 15 is its alpha, so the background is the text color
 * at about 8 percent.
 */
const tinted = (color: string) => ({ color, backgroundColor: `${color}15` });

/**
 * A level without a color of its own falls back to the primary color.
 */
export function LevelBadge({ level, styles, theme }: Look & { level: string }) {
  const { lookup } = useI18n();
  return (
    <Text style={[styles.badge, tinted(DIFFICULTY_COLORS[level] ?? theme.colors.primary)]}>
      {lookup(getLevelKey(level), level)}
    </Text>
  );
}

/**
 * Rounds up and shows at least one minute: 150 words give 2.5, so 3, and 0 words give 1.
 */
export function ReadTime({ wordCount, styles, theme }: Look & { wordCount: number }) {
  const { t } = useI18n();
  const min = Math.max(1, Math.ceil(wordCount / WORDS_A_MINUTE));
  return (
    <View style={styles.readTime}>
      <Icon name="schedule" size={13} color={theme.colors.text.tertiary} />
      <Text style={styles.metaText}>{t('reading.readTimeValue', { min })}</Text>
    </View>
  );
}

/** How far the learner has come in an article that isn't finished. */
export function StepProgress({
  progress,
  styles,
}: {
  progress: ReadingProgress | null;
  styles: ArchiveStyles;
}) {
  // No progress counts as step 0, which draws nothing.
  const step = progress?.currentStep ?? 0;
  if (step <= 0 || progress?.status === 'completed') return null;
  // Step 1 gives 33%, step 2 gives 67%. The literal type is needed for the string to pass as a
  // width.
  const percent = `${Math.round((step / STEP_COUNT) * 100)}%` as const;
  return (
    <View style={styles.progress}>
      <View style={styles.progressTrack}>
        <View style={[styles.progressFill, { width: percent }]} />
      </View>
      <Text style={styles.metaText}>{percent}</Text>
    </View>
  );
}

export function CompletedBadge({
  progress,
  styles,
  theme,
}: Look & { progress: ReadingProgress | null }) {
  const { t } = useI18n();
  if (progress?.status !== 'completed') return null;
  // An article without questions is simply read.
  const score = progress.quizScore ?? null;
  // A missing score is colored as 100, while a real 0 stays 0 because ?? replaces only null and
  // undefined.
  const color = getPercentColor(score ?? 100, theme.colors);
  // The wording follows the color, so the limit for needing review lies in getPercentColor and the
  // two can't disagree.
  const label = t(color === theme.colors.error ? 'reading.needsReview' : 'reading.completed');
  const points = score === null ? '' : ` ${t('reading.scoreSuffix', { score })}`;
  return (
    <Text style={[styles.badge, tinted(color)]} numberOfLines={1} adjustsFontSizeToFit>
      {`✓ ${label}${points}`}
    </Text>
  );
}
