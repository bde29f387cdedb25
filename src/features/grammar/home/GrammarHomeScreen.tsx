/*
 * Renders the grammar home page: a card with the overall progress, then each level with its units
 * as rows. The progress shown comes from one call of useGrammarHome, and the styles and theme made
 * at the top are handed down to the rows. A press in a row goes back to that hook, which changes
 * the open unit or navigates, so the rows hold no state.
 */
import { ScrollView, View } from 'react-native';

import { PracticeHeader } from '@/components/PracticeHeader';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { getTrackColor, useTheme } from '@/theme';

import { Bar } from './Bar';
import { type Progress, toPercent } from './progress';
import { createStyles, type HomeStyles } from './styles';
import { UnitRow } from './UnitRow';
import { useGrammarHome } from './useGrammarHome';

/** The way through the grammar: levels, their units, and how far the learner has come. */
export function GrammarHomeScreen() {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const home = useGrammarHome();
  // Each level is sure to have an entry in levelProgress, since both are built from the same
  // catalogue levels; that is what the non-null assertion rests on. A unit without an entry in
  // progressMap counts as 0 learned.
  return (
    <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      <OverallCard learned={home.learnedCount} total={home.totalPoints} styles={styles} />
      {home.levels.map(({ level, nameZh, color, units }) => (
        <View key={level}>
          <View style={styles.levelHeader}>
            <View style={[styles.levelBadge, { backgroundColor: color }]}>
              <Text style={styles.levelBadgeText}>{`Lv.${level}`}</Text>
            </View>
            <Text style={styles.levelName} role="heading">
              {nameZh}
            </Text>
            <Text style={styles.percent}>{`${toPercent(home.levelProgress.get(level)!)}%`}</Text>
          </View>
          {units.map((unit, index) => (
            <UnitRow
              key={unit.code}
              unit={unit}
              learned={home.progressMap.get(unit.code) ?? 0}
              isFirst={index === 0}
              isLast={index === units.length - 1}
              isOpen={unit.code === home.expandedUnit}
              pointStatusMap={home.pointStatusMap}
              onToggle={home.toggleUnit}
              onPointPress={home.handlePointPress}
              styles={styles}
              theme={theme}
            />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The props other than styles form a Progress, which goes both to toPercent and, as values, to the
 * text: 30 learned of 120 give 25%.
 */
function OverallCard({ styles, ...progress }: Progress & { styles: HomeStyles }) {
  const { t } = useI18n();
  const { colors } = useTheme().theme;
  const percent = toPercent(progress);
  return (
    <PracticeHeader
      title={t('learn.grammarLearning')}
      text={t('learn.grammarLearnedCount', { ...progress })}
    >
      <Bar percent={percent} height={8} color={colors.primary} trackColor={getTrackColor(colors)} />
      <Text style={styles.overallPercent}>{`${percent}%`}</Text>
    </PracticeHeader>
  );
}
