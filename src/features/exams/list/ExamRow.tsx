/*
 * Draws one exam as a list row: a tinted tile with its icon, the name and description in the
 * learner's language, and the figures below.
 */
import { View } from 'react-native';

import type { ExamType } from '@/api/exams';
import { Icon } from '@/components/icons/Icon';
import { ListRow } from '@/components/ListRow';
import { Text } from '@/components/text';
import { EXAM_TYPE_COLORS } from '@/data/colors';
import { useI18n } from '@/i18n';
import { toTextShade, useTheme, useThemeMode } from '@/theme';

import { localizeExam } from '../localizeExam';
import { EXAM_GLYPHS } from './examGlyphs';
import type { ExamListStyles } from './styles';

interface ExamRowProps {
  exam: ExamType;
  /**
   * Undefined hides the best score; a 0 is a real result and shows as 0%.
   */
  bestScore: number | undefined;
  onPress(): void;
  styles: ExamListStyles;
}

export function ExamRow({ exam, bestScore, onPress, styles }: ExamRowProps) {
  const { t, effectiveLanguage } = useI18n();
  const mode = useThemeMode();
  const { primary } = useTheme().theme.colors;
  const { id, questionCount, timeLimit } = exam;
  // An id unknown to the colour table gets the theme's primary colour, and one without a glyph the
  // quiz icon, so a new exam still has a full row. The tile appends 20 to the colour as a
  // hexadecimal alpha, 32 of 255 or about 13%, which needs the form #rrggbb.
  const color = EXAM_TYPE_COLORS[id] ?? primary;
  const { name, description } = localizeExam(exam, effectiveLanguage);
  return (
    <ListRow
      picture={
        <View style={[styles.tile, { backgroundColor: `${color}20` }]}>
          <Icon name={EXAM_GLYPHS[id] ?? 'quiz'} size={28} color={color} />
        </View>
      }
      title={name}
      text={description}
      below={
        <View style={styles.figures}>
          <Text style={styles.size}>
            {`${questionCount} ${t('exam.questions')} · ${timeLimit} ${t('exam.minutes')}`}
          </Text>
          {bestScore === undefined ? null : (
            <Text style={[styles.best, { color: toTextShade(color, mode) }]}>
              {`${t('exam.best')}: ${bestScore}%`}
            </Text>
          )}
        </View>
      }
      onPress={onPress}
    />
  );
}
