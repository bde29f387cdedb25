/*
 * Lists recommendations as rows to tap, in the order received, with no sorting here. Position
 * alone decides the emphasis: the first row gets a filled tile with a smaller, light icon. A tap
 * hands the row's targetRoute to the navigation.
 */
import { View } from 'react-native';

import type { PathRecommendation } from '@/api/exams';
import { Icon, type IconName } from '@/components/icons/Icon';
import { ListRow, RowPanel } from '@/components/ListRow';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { openServerRoute } from '@/navigation/handle';
import { useTheme } from '@/theme';

import type { PathStyles } from './styles';

/**
 * Partial, because a type may come that is not listed here; the lookup then gives undefined and
 * the row shows the light bulb.
 */
const GLYPHS: Partial<Record<string, IconName>> = {
  word_learn: 'menu-book',
  word_review: 'replay',
  conversation: 'chat',
  reading: 'article',
  listening: 'headphones',
  pronunciation: 'record-voice-over',
  story: 'auto-stories',
  diary: 'edit-note',
  vocabulary_test: 'quiz',
};

/** The most useful first, and marked so. */
export function Recommendations({
  items,
  styles,
}: {
  /**
   * The type and targetRoute form the row key together, so no two items may share both.
   */
  items: readonly PathRecommendation[];
  styles: PathStyles;
}) {
  // Only zh-CN selects reasonZh; every other language gets reason. A count that is missing or 0
  // leaves the second line of the row out.
  const { t, effectiveLanguage } = useI18n();
  const { colors } = useTheme().theme;
  return (
    <View style={styles.section}>
      <Text style={styles.sectionTitle} role="heading">
        {t('learningPath.recommendations')}
      </Text>
      <RowPanel>
        {items.map(({ type, reason, reasonZh, targetRoute, meta }, index) => (
          <ListRow
            key={`${type} ${targetRoute}`}
            picture={
              <View style={[styles.tile, index === 0 && styles.firstTile]}>
                <Icon
                  name={GLYPHS[type] ?? 'lightbulb'}
                  size={index === 0 ? 20 : 24}
                  color={index === 0 ? colors.onDark : colors.primary}
                />
              </View>
            }
            title={effectiveLanguage === 'zh-CN' ? reasonZh : reason}
            text={meta?.count ? `${meta.count} ${t('learningPath.items')}` : undefined}
            onPress={() => openServerRoute(targetRoute)}
          />
        ))}
      </RowPanel>
    </View>
  );
}
