/*
 * Lists the exams, each with the learner's best score, and opens the practice for the one that is
 * pressed. The query result serves as the screen's loader, and the rows are drawn from its data.
 */
import { useNavigation } from '@react-navigation/native';

import { RowPanel } from '@/components/ListRow';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { AppNavigation } from '@/navigation/types';
import { useExamList } from '@/session/queries/examQueries';
import { useTheme } from '@/theme';

import { ExamRow } from './ExamRow';
import { createStyles } from './styles';

export function ExamListScreen() {
  const { t } = useI18n();
  const navigation = useNavigation<AppNavigation>();
  const styles = createStyles(useTheme().theme);
  const exams = useExamList();
  // Types and scores arrive apart and are joined by exam id; an exam without stats gets an
  // undefined score, which the row leaves out. Only the id travels to the practice screen.
  return (
    <Screen
      title={t('exam.title')}
      top={<Text style={styles.subtitle}>{t('exam.subtitle')}</Text>}
      loader={exams}
      scrolls
      empty={null}
    >
      {({ types, stats }) => (
        <RowPanel>
          {types.map((exam) => (
            <ExamRow
              key={exam.id}
              exam={exam}
              bestScore={stats[exam.id]?.bestScore}
              onPress={() => navigation.navigate('ExamPractice', { examTypeId: exam.id })}
              styles={styles}
            />
          ))}
        </RowPanel>
      )}
    </Screen>
  );
}
