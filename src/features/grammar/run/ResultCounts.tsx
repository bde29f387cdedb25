import { View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import type { GrammarPracticeResult } from './result';
import type { ResultStyles } from './resultStyles';

interface ResultCountsProps {
  result: GrammarPracticeResult;
  isUnsaved: boolean;
  styles: ResultStyles;
}

export function ResultCounts({ result, isUnsaved, styles }: ResultCountsProps) {
  const { t } = useI18n();
  return (
    <>
      <View style={styles.counts}>
        <View style={styles.count}>
          <Text style={[styles.number, styles.right]}>{result.correctCount}</Text>
          <Text style={styles.label}>{t('learn.correctCount')}</Text>
        </View>
        <View style={styles.count}>
          <Text style={[styles.number, styles.wrong]}>{result.incorrectCount}</Text>
          <Text style={styles.label}>{t('learn.incorrectCount')}</Text>
        </View>
      </View>
      {isUnsaved ? (
        <Text style={styles.label} role="status">
          {t('learn.resultNotSaved')}
        </Text>
      ) : null}
    </>
  );
}
