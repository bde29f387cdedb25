/*
 * Lays out the achievements page: the level, the count of those won, the filter chips and one
 * section per category. useAchievement supplies the data and the chosen filter; this screen sorts
 * the achievements into categories, groups each category by series and gives every group a card. A
 * tap on a chip goes back to the hook through setFilter.
 */
import { View } from 'react-native';

import { Chip } from '@/components/Chip';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { AchievementCard } from './AchievementCard';
import { CATEGORY_LABELS, CATEGORY_ORDER, FILTER_LABELS, groupBySeries } from './groups';
import { LevelCard } from './LevelCard';
import { createStyles } from './styles';
import { useAchievement } from './useAchievement';

/** The learner's level, and everything that can be achieved: what isn't won yet is grey. */
export function AchievementScreen() {
  const { t } = useI18n();
  const styles = createStyles(useTheme().theme);
  const { loader, achievements, textOf, ...view } = useAchievement();
  // The category is applied before the grouping, so a series spread over two categories would
  // appear as a group in each. An achievement whose category isn't in CATEGORY_ORDER isn't drawn,
  // and a category with nothing left loses its heading too.
  const sections = CATEGORY_ORDER.map((category) => ({
    category,
    groups: groupBySeries(achievements.filter((item) => item.category === category)),
  })).filter(({ groups }) => groups.length > 0);
  // The chips need at least two filters to appear. A series is keyed by its lowest tier, which
  // groupBySeries puts first; a series group has at least one item, so items[0] exists.
  return (
    <Screen title={t('achievement.title')} loader={loader} empty={null} scrolls>
      {({ level, loadedAt }) => (
        <>
          {level ? <LevelCard level={level} styles={styles} /> : null}
          <Text style={styles.count}>
            {t('achievement.progress', { unlocked: view.unlockedCount, total: view.totalCount })}
          </Text>
          {view.availableFilters.length > 1 ? (
            <View style={styles.filters}>
              {view.availableFilters.map((filter) => (
                <Chip
                  key={filter}
                  label={textOf(FILTER_LABELS[filter])}
                  isSelected={filter === view.filter}
                  onPress={() => view.setFilter(filter)}
                />
              ))}
            </View>
          ) : null}
          {sections.map(({ category, groups }) => (
            <View key={category} style={styles.section}>
              <Text style={styles.sectionTitle} role="heading">
                {textOf(CATEGORY_LABELS[category])}
              </Text>
              <View style={styles.grid}>
                {groups.map((group) => (
                  <AchievementCard
                    key={group.type === 'series' ? group.items[0]!.id : group.item.id}
                    group={group}
                    now={loadedAt}
                    textOf={textOf}
                    styles={styles}
                  />
                ))}
              </View>
            </View>
          ))}
        </>
      )}
    </Screen>
  );
}
