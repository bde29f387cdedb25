import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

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

function OverallCard({ styles, ...progress }: Progress & { styles: HomeStyles }) {
  const { t } = useI18n();
  const percent = toPercent(progress);
  return (
    <LinearGradient
      colors={['#7C5CFC', '#6366F1']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.overall}
    >
      <Text style={styles.overallTitle} role="heading">
        {t('learn.grammarLearning')}
      </Text>
      <Text style={styles.overallText}>{t('learn.grammarLearnedCount', { ...progress })}</Text>
      <View style={styles.barRow}>
        <Bar percent={percent} height={8} color="#FFFFFF" trackColor="#FFFFFF40" />
        <Text style={styles.overallPercent}>{`${percent}%`}</Text>
      </View>
    </LinearGradient>
  );
}
