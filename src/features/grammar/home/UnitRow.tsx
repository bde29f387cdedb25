/*
 * Draws a unit in two columns: on the left a node with line pieces that join those of the
 * neighbouring rows, on the right a card with name, count and bar. Progress arrives as a plain
 * count, from which the row derives completeness, percentage, text and line colour. It keeps no
 * state: a press on the header reports the unit's code, and the parent answers with a new isOpen.
 * Only an open unit mounts its PointRows, each with its entry from pointStatusMap.
 */
import { View } from 'react-native';

import type { GrammarPointProgress } from '@/api/grammar';
import { Icon, toIconName } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import type { GrammarCategory, GrammarPoint } from '@/data/grammarCatalogue';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import { Bar } from './Bar';
import { PointRow } from './PointRow';
import { toPercent } from './progress';
import type { HomeStyles } from './styles';

interface UnitRowProps {
  unit: GrammarCategory;
  learned: number;
  isFirst: boolean;
  isLast: boolean;
  isOpen: boolean;
  /** Of the open unit. */
  pointStatusMap: ReadonlyMap<string, GrammarPointProgress>;
  onToggle(code: string): void;
  onPointPress(point: GrammarPoint, unit: GrammarCategory): void;
  styles: HomeStyles;
  theme: Theme;
}

/** A unit as a stop on the path of its level; open, it lists its points. */
export function UnitRow({
  unit,
  learned,
  isFirst,
  isLast,
  isOpen,
  pointStatusMap,
  onToggle,
  onPointPress,
  styles,
  theme,
}: UnitRowProps) {
  const { t } = useI18n();
  const { border, text } = theme.colors;
  const { code, color, points } = unit;
  const total = points.length;
  const isComplete = learned >= total;
  const percent = toPercent({ learned, total });
  // With 3 of 12 learned this reads 3 / 12 beside a percentage of 25; with none learned it is just
  // 12, the size of the unit.
  const count = learned > 0 ? `${learned} / ${total}` : `${total}`;
  // The suffix is a hexadecimal alpha, 0x40 of 0xFF or about a quarter, so the unit's colour has
  // to be written as six hex digits for the result to be a valid colour.
  const lineColor = isComplete ? `${color}40` : border.light;
  // At the ends of a level the piece gets no colour but is still laid out, so the node keeps its
  // place.
  const line = (isThere: boolean) => isThere && { backgroundColor: lineColor };
  return (
    <View style={styles.unitRow}>
      <View style={styles.path}>
        <View style={[styles.lineAbove, line(!isFirst)]} />
        <View style={[styles.node, isComplete && { backgroundColor: color, borderColor: color }]}>
          {isComplete ? <Icon name="check" size={12} color={text.inverse} /> : null}
        </View>
        <View style={[styles.lineBelow, line(!isLast)]} />
      </View>
      <View style={styles.unitCard}>
        <Tappable aria-expanded={isOpen} onPress={() => onToggle(code)} style={styles.unitHeader}>
          <View style={styles.unitTop}>
            <View style={[styles.unitIcon, { backgroundColor: `${color}15` }]}>
              <Icon name={toIconName(unit.icon, 'menu-book')} size={22} color={color} />
            </View>
            <View style={styles.names}>
              <Text style={styles.unitName}>{unit.nameZh}</Text>
              <Text style={styles.unitCount}>
                {`${count} ${t('learn.grammarPoints').trimStart()}`}
              </Text>
            </View>
            <Icon name={isOpen ? 'expand-less' : 'expand-more'} color={text.tertiary} />
          </View>
          <View style={styles.barRow}>
            <Bar
              percent={percent}
              height={4}
              color={color}
              trackColor={theme.colors.background.tertiary}
            />
            <Text style={styles.percent}>{`${percent}%`}</Text>
          </View>
        </Tappable>
        {isOpen
          ? points.map((point, index) => (
              <PointRow
                key={point.code}
                point={point}
                progress={pointStatusMap.get(point.code)}
                isLast={index === total - 1}
                onPress={() => onPointPress(point, unit)}
                styles={styles}
                theme={theme}
              />
            ))
          : null}
      </View>
    </View>
  );
}
