import { memo } from 'react';
import { FlatList, View } from 'react-native';

import { EmptyView } from '@/components/states/EmptyView';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { SubtitleSegment } from '@/services/interpretationRecordService';
import { useTheme } from '@/theme';

import { createSubtitleStyles } from '../subtitleStyles';

/** What is being said, in both languages. It follows the speaker, unless the learner reads further up. */
export function SubtitleList({ segments }: { segments: readonly SubtitleSegment[] }) {
  const { t } = useI18n();
  const styles = createSubtitleStyles(useTheme().theme);
  if (segments.length === 0)
    return (
      <View style={styles.fill}>
        <EmptyView icon="translate" title={t('translation.interpretationHint')} />
      </View>
    );
  return (
    // Upside down: its beginning, which needs no scrolling to, is the newest subtitle.
    <FlatList
      inverted
      data={[...segments].reverse()}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <Subtitle segment={item} />}
      // Few rows at a time, so that drawing them never holds up the scrolling.
      initialNumToRender={8}
      maxToRenderPerBatch={2}
      updateCellsBatchingPeriod={16}
      windowSize={5}
      maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: 80 }}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.upsideDown}
    />
  );
}

interface SubtitleProps {
  segment: SubtitleSegment;
  /** Read afterwards: nothing is being said any more. */
  isRead?: boolean;
}

export const Subtitle = memo(function Subtitle({ segment, isRead = false }: SubtitleProps) {
  const styles = createSubtitleStyles(useTheme().theme);
  const { sourceText, translatedText } = segment;
  const isFinal = isRead || segment.isFinal;
  return (
    <View style={[styles.segment, !isFinal && styles.unfinished]}>
      {sourceText ? (
        <View style={styles.row}>
          <View style={styles.dot} />
          <Text selectable style={[styles.source, !isFinal && styles.spoken]}>
            {sourceText}
          </Text>
        </View>
      ) : null}
      {translatedText ? (
        <View style={styles.row}>
          <View style={[styles.dot, styles.translationDot]} />
          <Text selectable style={[styles.source, styles.translation]}>
            {translatedText}
          </Text>
        </View>
      ) : null}
    </View>
  );
});
