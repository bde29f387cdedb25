/*
 * Draws one card of the achievements grid. getStanding first reduces the group, single or series,
 * to one achievement to show, whether any tier is won, and the progress of the first tier still
 * locked; the markup builds on that result. The card holds no state of its own: the time, the text
 * picker and the styles come in as props, so the cards of one list agree on them.
 */
import { View } from 'react-native';

import type { BilingualText } from '@/api/achievement';
import { Icon, toIconName } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { RARITY_COLORS } from '@/data/colors';
import { useI18n } from '@/i18n';
import { ProgressBar } from '@/quiz';
import { getLettersOn, useTheme } from '@/theme';

import { getDaysLeft, getStanding, type Group } from './groups';
import { RARITY_LABELS } from './rarity';
import type { AchievementStyles } from './styles';

interface AchievementCardProps {
  group: Group;
  /**
   * Epoch milliseconds, as getDaysLeft subtracts it from Date.parse. The screen passes its loading
   * time, not the clock.
   */
  now: number;
  textOf(texts: BilingualText): string;
  styles: AchievementStyles;
}

/** One achievement, or a series with its highest tier won and the way to the next. */
export function AchievementCard({ group, now, textOf, styles }: AchievementCardProps) {
  const { t } = useI18n();
  const { colors } = useTheme().theme;
  // With tiers 1 and 2 won and tier 3 at 40 of 100, shown is tier 2 but progress is tier 3's, so
  // the name and the bar can belong to different tiers.
  const { shown, isUnlocked, progress } = getStanding(group);
  const { rarity, rarityPercent, xpReward } = shown;
  // Undefined for common and unrated achievements, which leaves the badge out.
  const badgeColor = rarity && rarity !== 'common' ? RARITY_COLORS[rarity] : undefined;
  // A series shows no countdown, even if one of its tiers has an end.
  const daysLeft = group.type === 'single' ? getDaysLeft(shown, now) : null;
  // ProgressBar gets a share from 0 to 1: a percent of 140 is cut to 100 and drawn as 1, while the
  // counts beside it are printed uncut.
  return (
    <View style={styles.card}>
      <View style={styles.badges}>
        {daysLeft === null ? null : (
          <Text style={[styles.badge, styles.countdown]}>
            {daysLeft <= 1
              ? t('achievement.endingSoon')
              : t('achievement.daysLeft', { days: daysLeft })}
          </Text>
        )}
        {rarity && badgeColor ? (
          <Text
            style={[
              styles.badge,
              styles.rarity,
              { color: getLettersOn(badgeColor, colors), backgroundColor: badgeColor },
            ]}
          >
            {textOf(RARITY_LABELS[rarity])}
          </Text>
        ) : null}
      </View>
      <View style={[styles.plate, isUnlocked && styles.wonPlate]}>
        <Icon
          name={toIconName(shown.icon, 'emoji-events')}
          size={28}
          color={isUnlocked ? colors.primary : colors.text.disabled}
        />
      </View>
      {group.type === 'series' ? (
        <View style={styles.tiers} aria-hidden>
          {group.items.map(({ id, unlocked }) => (
            <View key={id} style={[styles.tier, unlocked && styles.wonTier]} />
          ))}
        </View>
      ) : null}
      <Text style={[styles.name, !isUnlocked && styles.lockedName]} numberOfLines={2}>
        {textOf(shown.name)}
      </Text>
      <Text style={styles.description} numberOfLines={2}>
        {textOf(shown.description)}
      </Text>
      {progress ? (
        <View style={styles.progress}>
          <ProgressBar progress={Math.min(progress.percent, 100) / 100} height={4} />
          <Text style={styles.note}>{`${progress.current}/${progress.target}`}</Text>
        </View>
      ) : null}
      {isUnlocked && xpReward > 0 ? <Text style={styles.xp}>{`+${xpReward} XP`}</Text> : null}
      {isUnlocked && rarityPercent ? (
        <Text style={styles.note}>
          {t('achievement.rarityPercent', { percent: rarityPercent.toFixed(1) })}
        </Text>
      ) : null}
    </View>
  );
}
