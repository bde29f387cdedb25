import {
  memo,
  type ReactElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useRef,
} from 'react';
import { type RefreshControlProps, ScrollView, View } from 'react-native';

import { containment } from '@/platform/containment/containment';

import { useDrawnRows } from './useDrawnRows';

export interface LongListHandle {
  scrollToTop(): void;
}

interface LongListProps<Row> {
  ref?: Ref<LongListHandle>;
  rows: readonly Row[];
  keyOf(row: Row): string;
  /** Stays the same as long as the rows look the same. */
  renderRow(row: Row): ReactNode;
  footer?: ReactNode;
  refreshControl?: ReactElement<RefreshControlProps>;
  /** Called again and again while the end is near. */
  onNearEnd(): void;
}

/** Until it is known how many there is room for. */
const FIRST_ROWS = 8;

/**
 * Any number of rows of any height, of which those around the view are drawn, in steps that never hold up the
 * scrolling. Rows added above leave the view where it is, unless it is at the top.
 */
export function LongList<Row>(props: LongListProps<Row>) {
  const { ref, rows, keyOf, renderRow, footer, refreshControl, onNearEnd } = props;
  const scroller = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({
    scrollToTop: () => scroller.current?.scrollTo({ y: 0, animated: false }),
  }));
  const keys = rows.map(keyOf);
  const { drawn, follow, measureRow } = useDrawnRows(keys, onNearEnd);
  const from = Math.max(0, keys.indexOf(drawn?.first ?? ''));
  const last = keys.indexOf(drawn?.last ?? '');
  return (
    <ScrollView
      ref={scroller}
      refreshControl={refreshControl}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
        // A browser calls it the beginning when another screen covers the list.
        if (layoutMeasurement.height > 0) follow({ offset: contentOffset.y });
      }}
      onLayout={({ nativeEvent }) => follow({ height: nativeEvent.layout.height })}
      onContentSizeChange={(_, contentHeight) => follow({ contentHeight })}
      maintainVisibleContentPosition={{ minIndexForVisible: 1, autoscrollToTopThreshold: 10 }}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      <View style={{ height: drawn?.above ?? 0 }} />
      {rows.slice(from, last < 0 ? from + FIRST_ROWS : last + 1).map((row, i) => (
        <MeasuredRow
          key={keys[from + i]}
          id={keys[from + i]!}
          row={row}
          renderRow={renderRow}
          onMeasure={measureRow}
        />
      ))}
      <View style={{ height: drawn?.below ?? 0 }} />
      {footer}
    </ScrollView>
  );
}

interface MeasuredRowProps<Row> extends Pick<LongListProps<Row>, 'renderRow'> {
  id: string;
  row: Row;
  onMeasure(id: string, height: number): void;
}

const MeasuredRow = memo(function MeasuredRow<Row>(props: MeasuredRowProps<Row>) {
  const { id, row, renderRow, onMeasure } = props;
  return (
    <View
      style={containment}
      onLayout={({ nativeEvent }) => onMeasure(id, nativeEvent.layout.height)}
    >
      {renderRow(row)}
    </View>
  );
}) as <Row>(props: MeasuredRowProps<Row>) => ReactNode;
