/*
 * Shows the roots as a grid of two columns beneath a search field and a filter for lit and unlit
 * ones. useRootMap holds the query, the filter and the loaded data; this screen passes user input
 * back to its setters and looks up each card's progress by root id. Before the first result
 * arrives, a separate waiting view stands in for the whole page.
 */
import { ActivityIndicator, FlatList, View } from 'react-native';

import { SearchField } from '@/components/lists/SearchField';
import { Screen } from '@/components/Screen';
import { SegmentedControl } from '@/components/states/SegmentedControl';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { RootCard } from './RootCard';
import { createStyles } from './styles';
import { type RootFilter, useRootMap } from './useRootMap';

/**
 * The order must match the labels in RootMapScreen, as the control knows a segment by its index
 * alone: index 1 is 'lit' and shows the second label.
 */
const FILTERS: readonly RootFilter[] = ['all', 'lit', 'unlit'];

/** The roots that a library's words are made of; a root shines once all its words are learned. */
export function RootMapScreen() {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const map = useRootMap();
  const { loader, progressMap } = map;
  const labels = [t('wordRoot.filterAll'), t('wordRoot.filterLit'), t('wordRoot.filterUnlit')];
  const stats = [
    t('wordRoot.statsTotal', { count: map.totalRoots }),
    t('wordRoot.statsLit', { count: map.litCount }),
  ];
  // Applies just while there is no data at all. Later loads, such as those after a change of the
  // query, keep the normal page as long as data is held, so the search field stays mounted and the
  // learner can go on typing.
  if (!loader.data && loader.isLoading)
    return (
      <Screen title={t('wordRoot.title')}>
        <View style={styles.building}>
          <ActivityIndicator size="large" color={theme.colors.primary} />
          <Text style={styles.stats}>{t('wordRoot.buildingIndex')}</Text>
        </View>
      </Screen>
    );
  // The loader passed to Screen already carries the filtered roots, so the list needs no filtering
  // of its own. With "handled", a tap on a card while the keyboard is open reaches the card at
  // once.
  return (
    <Screen
      title={t('wordRoot.title')}
      top={
        <View style={styles.top}>
          <Text style={styles.stats}>{stats.join('  ')}</Text>
          <View style={styles.search}>
            <SearchField
              text={map.searchQuery}
              placeholder={t('wordRoot.searchPlaceholder')}
              onChangeText={map.setSearchQuery}
            />
          </View>
          <SegmentedControl
            segments={labels}
            activeIndex={FILTERS.indexOf(map.filterMode)}
            onChange={(index) => map.setFilterMode(FILTERS[index]!)}
            theme={theme}
          />
        </View>
      }
      loader={loader}
      empty={{ icon: 'account-tree', title: t('wordRoot.empty') }}
    >
      {(roots) => (
        <FlatList
          key={`${map.filterMode} ${map.searchQuery}`} // another selection begins at its top
          data={roots}
          keyExtractor={({ id }) => id}
          numColumns={2}
          columnWrapperStyle={styles.pair}
          contentContainerStyle={styles.grid}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          renderItem={({ item }) => (
            <RootCard
              root={item}
              progress={progressMap.get(item.id)}
              onPress={map.handleRootPress}
              theme={theme}
              styles={styles}
            />
          )}
        />
      )}
    </Screen>
  );
}
