import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import type { Chapter, LevelNode } from './levelNodes';
import { LevelStop } from './LevelStop';
import { findRow, getDip, getRowLayout, type PathRow, toRows } from './pathRows';
import type { MapStyles } from './styles';
import { Trail } from './Trail';

/** So few rows are drawn at once that a slow phone doesn't stand still meanwhile. */
const FIRST_ROWS = 4;
const ROWS_AT_ONCE = 2;

interface LevelPathProps {
  chapters: readonly Chapter[];
  /** The list begins with this level in view. */
  nextLevelIndex: number;
  libraryColor: string;
  onLevelPress(node: LevelNode): void;
  styles: MapStyles;
}

/** Chapters of levels, five in a row. Rows have fixed heights, so that a path of any length opens at once. */
export function LevelPath({ chapters, styles, ...path }: LevelPathProps) {
  const { t } = useI18n();
  const { theme } = useTheme();
  /** Out of sight nothing moves. */
  const isInView = useIsFocused();
  const rows = toRows(chapters);
  const [firstRow] = useState(() => findRow(rows, path.nextLevelIndex));

  function renderRow(row: PathRow) {
    if (!('nodes' in row))
      return (
        <View style={styles.chapter}>
          <Icon name="book" size={20} color={path.libraryColor} />
          <Text role="heading" style={styles.chapterTitle}>
            {t('levelLearn.chapterTitle', { chapter: row.chapterIndex + 1 })}
          </Text>
        </View>
      );
    return (
      <View
        style={[styles.row, row.isReversed && styles.reversed, !row.leadsDown && styles.lastRow]}
      >
        <Trail row={row} color={path.libraryColor} theme={theme} />
        {row.nodes.map((node, place) => (
          <LevelStop
            key={node.level.id}
            node={node}
            isNext={node.level.levelIndex === path.nextLevelIndex}
            isInView={isInView}
            dip={getDip(place)}
            libraryColor={path.libraryColor}
            onPress={path.onLevelPress}
            theme={theme}
            styles={styles}
          />
        ))}
      </View>
    );
  }

  return (
    <FlatList
      data={rows}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => renderRow(item)}
      getItemLayout={(_, index) => getRowLayout(rows, index)}
      initialScrollIndex={firstRow}
      initialNumToRender={FIRST_ROWS}
      maxToRenderPerBatch={ROWS_AT_ONCE}
      updateCellsBatchingPeriod={16}
      windowSize={5}
      contentContainerStyle={styles.list}
      showsVerticalScrollIndicator={false}
    />
  );
}
