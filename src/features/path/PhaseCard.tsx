/*
 * Draws the card at the top of the learning path: phase and level, progress within the phase, and
 * a row of figures. All values come from the path it is given. The phase is checked first, because
 * it selects both the icon and the translated name.
 */
import { View } from 'react-native';

import type { LearningPathData } from '@/api/exams';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { type PlainTextKey, useI18n } from '@/i18n';
import { ProgressBar } from '@/quiz';
import { useTheme } from '@/theme';

import type { PathStyles } from './styles';

/**
 * The Record type makes the compiler ask for an icon for each declared phase. The same table
 * serves at run time as the list of known phases.
 */
const GLYPHS: Record<LearningPathData['phase'], IconName> = {
  beginner: 'child-care',
  elementary: 'school',
  intermediate: 'trending-up',
  upper_intermediate: 'auto-awesome',
  advanced: 'military-tech',
};

/**
 * The phaseProgress value is read as a percentage: 45 gives the bar 0.45 and the text 45%.
 */
export function PhaseCard({ path, styles }: { path: LearningPathData; styles: PathStyles }) {
  const { t } = useI18n();
  const { theme } = useTheme();
  // A later server may know more phases.
  const phase = path.phase in GLYPHS ? path.phase : 'beginner';
  // The order here is the order on the card. The text keys are also the React keys, so none may
  // occur twice.
  const figures: [PlainTextKey, number][] = [
    ['learningPath.totalLearned', path.totalLearned],
    ['learningPath.totalMastered', path.totalMastered],
    ['learningPath.streakDays', path.streakDays],
  ];
  // A missing or zero estimate adds no box, which leaves three figures instead of four.
  if (path.estimatedVocabulary) figures.push(['learningPath.vocabulary', path.estimatedVocabulary]);
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Icon name={GLYPHS[phase]} size={28} color={theme.colors.primary} />
        <View style={styles.grow}>
          <Text style={styles.label}>{t('learningPath.currentPhase')}</Text>
          <Text style={styles.phase} role="heading">
            {t(`learningPath.phase.${phase}`)}
          </Text>
        </View>
        <Text style={styles.level}>{`Lv.${path.level}`}</Text>
      </View>
      <View style={styles.row}>
        <View style={styles.grow}>
          <ProgressBar progress={path.phaseProgress / 100} />
        </View>
        <Text style={styles.percent}>{`${path.phaseProgress}%`}</Text>
      </View>
      <View style={styles.figures}>
        {figures.map(([label, value], index) => (
          <View key={label} style={[styles.figureBox, index > 0 && styles.divider]}>
            <Text style={styles.figure}>{value}</Text>
            <Text style={styles.figureLabel} numberOfLines={2}>
              {t(label)}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}
