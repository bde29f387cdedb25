/*
 * Draws the card of one story: a tinted band with titles and portrait, then the description, the
 * progress and a hint of what comes next. The numbers arrive ready in summary, and the whole card
 * is a single button that calls onPress.
 */
import { View } from 'react-native';

import type { StoryLine } from '@/api/stories';
import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { CHARACTER_EMOJIS } from '@/data/characters';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { ProgressBar } from '../ProgressBar';
import { getStoryColor } from '../storyColor';
import type { summarizeStory } from './storySummary';
import type { Styles } from './styles';

interface StoryCardProps {
  line: StoryLine;
  /**
   * Tied to the return type of summarizeStory, so the card can't drift from what the summary
   * holds.
   */
  summary: ReturnType<typeof summarizeStory>;
  onPress(): void;
  styles: Styles;
}

export function StoryCard({ line, summary, onPress, styles }: StoryCardProps) {
  const { t, lookup } = useI18n();
  const { colors } = useTheme().theme;
  // One colour tints the band, the portrait and the progress bar. The suffixes are hex alphas: 24
  // is 36 of 255, about 14%, and 40 is 64 of 255, about 25%, so the portrait stands out from the
  // band.
  const color = getStoryColor(line.characterId, line);
  // With 1 of 10 episodes completed for 2 stars, the card shows a share of 0.1, 2/30 stars and the
  // title of next. When next is undefined, the hint invites the learner to start, which covers an
  // untouched story and a finished one alike.
  const { completed, total, stars, mostStars, next } = summary;
  return (
    <Tappable onPress={onPress} style={styles.card}>
      <View style={[styles.band, { backgroundColor: `${color}24` }]}>
        <View style={styles.names}>
          <Text style={styles.level}>
            {lookup(`story.difficulty.${line.difficulty}`, line.difficulty)}
          </Text>
          <Text style={styles.title} numberOfLines={1}>
            {line.title}
          </Text>
          <Text style={styles.note}>{t('story.episodes', { count: total })}</Text>
        </View>
        <View style={[styles.portrait, { backgroundColor: `${color}40` }]} aria-hidden>
          <Text style={styles.emoji}>
            {CHARACTER_EMOJIS[line.characterId] ?? (line.emoji || '📖')}
          </Text>
        </View>
      </View>
      <View style={styles.body}>
        <Text style={styles.description} numberOfLines={2}>
          {line.description}
        </Text>
        <View style={styles.progress}>
          <Text style={styles.figure}>{t('story.progress', { completed, total })}</Text>
          <ProgressBar share={summary.share} color={color} />
          <Icon
            name="star"
            size={14}
            color={stars > 0 ? colors.reward.icon : colors.border.medium}
          />
          <Text style={styles.figure}>{`${stars}/${mostStars}`}</Text>
        </View>
        <View style={styles.hint}>
          <Icon
            name={next ? 'play-circle-filled' : 'play-arrow'}
            size={22}
            color={colors.primary}
          />
          <Text style={styles.hintText} numberOfLines={1}>
            {next
              ? `${t('story.continueEpisode', { num: next.episodeNumber })} · ${next.title}`
              : t('story.startLearning')}
          </Text>
          <Icon name="chevron-right" size={20} color={colors.text.tertiary} />
        </View>
      </View>
    </Tappable>
  );
}
