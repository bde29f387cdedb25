import { View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { LevelResult } from '@/navigation/records';
import type { Theme } from '@/theme';

import type { SummaryStyles } from './styles';

interface RunStatisticsProps {
  result: LevelResult;
  theme: Theme;
  styles: SummaryStyles;
}

/** How each part of the run went. */
export function RunStatistics({ result, theme: { colors }, styles }: RunStatisticsProps) {
  const { t } = useI18n();
  const { learnedCount, skippedCount } = result;
  const rows = [
    {
      icon: 'visibility',
      color: colors.primary,
      label: t('words.recognize'),
      value: `${learnedCount}/${learnedCount + skippedCount}`,
      note: skippedCount === 0 ? '✅' : '',
    },
    {
      icon: 'psychology',
      color: colors.warning,
      label: t('words.understand'),
      ...showShare(result.stage2Correct, result.stage2Total),
    },
    {
      icon: 'edit-note',
      color: colors.success,
      label: t('words.apply'),
      ...showShare(result.stage3Correct, result.stage3Total),
    },
  ] as const;
  return (
    <View style={styles.panel}>
      {rows.map(({ icon, color, label, value, note }, place) => (
        <View key={icon} style={[styles.row, place > 0 && styles.divided]}>
          <Icon name={icon} size={22} color={color} />
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.value}>{value}</Text>
          {note ? <Text style={styles.note}>{note}</Text> : null}
        </View>
      ))}
    </View>
  );
}

const showShare = (correct: number, total: number) =>
  total > 0
    ? { value: `${correct}/${total}`, note: `${Math.round((correct / total) * 100)}%` }
    : { value: '-', note: '' };
