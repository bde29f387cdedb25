/*
 * Shows one grammar point of an open unit: a status mark, its two names, then stars or a score.
 * The status picks both mark and colour; without a finished status the row falls back to a dot and
 * the tertiary text colour.
 */
import { View } from 'react-native';

import type { GrammarPointProgress } from '@/api/grammar';
import { Icon } from '@/components/icons/Icon';
import { Stars } from '@/components/Stars';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { GRAMMAR_STATUS_COLORS } from '@/data/colors';
import type { GrammarPoint } from '@/data/grammarCatalogue';
import type { Theme } from '@/theme';

import type { HomeStyles } from './styles';

interface PointRowProps {
  point: GrammarPoint;
  /** Missing until the server has told it. */
  progress: GrammarPointProgress | undefined;
  isLast: boolean;
  onPress(): void;
  styles: HomeStyles;
  theme: Theme;
}

const STATUS_ICONS = { practiced: 'edit-note', mastered: 'check-circle' } as const;

/**
 * A missing status counts as unfinished, because its default is no key of STATUS_ICONS. As a type
 * guard this also lets the status index the icons and the colours.
 */
const isFinished = (status = ''): status is keyof typeof STATUS_ICONS => status in STATUS_ICONS;

export function PointRow({ point, progress, isLast, onPress, styles, theme }: PointRowProps) {
  const { text } = theme.colors;
  const status = progress?.status;
  // Used for the icon and the score. Stars win over a score; a rating of 0 falls through to the
  // score, and a score of 0 still shows, as only null and undefined are ruled out.
  const color = isFinished(status) ? GRAMMAR_STATUS_COLORS[status] : text.tertiary;
  return (
    <Tappable onPress={onPress} style={[styles.point, isLast && styles.lastPoint]}>
      <View style={styles.status}>
        {isFinished(status) ? (
          <Icon name={STATUS_ICONS[status]} size={18} color={color} />
        ) : (
          <View style={styles.dot} />
        )}
      </View>
      <View style={styles.names}>
        <Text style={styles.pointName}>{point.nameZh}</Text>
        <Text style={styles.pointNameEn}>{point.nameEn}</Text>
      </View>
      {progress?.starRating ? (
        <Stars rating={progress.starRating} size={14} theme={theme} />
      ) : progress?.practiceScore != null ? (
        <Text style={[styles.score, { color }]}>{`${progress.practiceScore}分`}</Text>
      ) : null}
      <Icon name="chevron-right" size={20} color={text.tertiary} />
    </Tappable>
  );
}
