/*
 * Shows the learner's level, title and XP, with a bar towards the next level unless the highest
 * one is reached.
 */
import { View } from 'react-native';

import type { UserLevel } from '@/api/engagement';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { ProgressBar } from '@/quiz';
import { useTheme } from '@/theme';

import type { AchievementStyles } from './styles';

export function LevelCard({ level, styles }: { level: UserLevel; styles: AchievementStyles }) {
  const { effectiveLanguage } = useI18n();
  // The bar's track appends 40 to control as hex alpha, 64 of 255 or about 25%, so control has to
  // be a six-digit hex colour.
  const { hero } = useTheme().theme.colors;
  // These two make up the bar; the line under the title prints level.xp instead.
  const { xpInCurrentLevel: xp, xpForNextLevel: length } = level;
  // 30 of 120 fills the bar to 0.25. More than the length is cut to 1, and a length of 0 counts as
  // full instead of being divided by.
  return (
    <View style={styles.level}>
      <View style={styles.levelHead}>
        <View style={styles.levelBadge}>
          <Text style={styles.levelNumber}>{level.level}</Text>
        </View>
        <View style={styles.levelTexts}>
          <Text style={styles.levelTitle} role="heading">
            {effectiveLanguage === 'zh-CN' ? level.title : level.titleEn}
          </Text>
          <Text style={styles.levelText}>{`Lv.${level.level} · ${level.xp} XP`}</Text>
        </View>
      </View>
      {level.isMaxLevel ? null : (
        <>
          <ProgressBar
            progress={length > 0 ? Math.min(xp / length, 1) : 1}
            color={hero.control}
            trackColor={`${hero.control}40`}
          />
          <Text style={[styles.levelText, styles.levelXp]}>{`${xp} / ${length} XP`}</Text>
        </>
      )}
    </View>
  );
}
