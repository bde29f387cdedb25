/*
 * Shows the follow lists of one person as tabs over a single scrolling list. The route says whose
 * lists they are and which tab comes first; useFollowList turns that into tabs, pages and row
 * props. Screen handles loading and the empty state, and calls its child with the people loaded.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { FlatList, RefreshControl, View } from 'react-native';

import { ListEnd } from '@/components/lists/ListEnd';
import { Screen } from '@/components/Screen';
import { SegmentedControl } from '@/components/states/SegmentedControl';
import { type PlainTextKey, useI18n } from '@/i18n';
import type { UserId } from '@/ids';
import type { AppScreens } from '@/navigation/screens';
import type { FollowTab } from '@/session/queries/peopleQueries';
import { useTheme } from '@/theme';

import { PersonRow } from '../PersonRow';
import { createStyles } from '../styles';
import { usePersonName } from '@/components/usePersonName';
import { useFollowList } from './useFollowList';

/**
 * In visible lengths of the list: with 800 in view, more is loaded from 240 before the end.
 */
const END_THRESHOLD = 0.3;
const EMPTY: Record<FollowTab, PlainTextKey> = {
  following: 'follow.emptyFollowing',
  followers: 'follow.emptyFollowers',
  mutual: 'follow.emptyMutual',
};

/** Whom somebody follows, and who follows them. */
export function FollowListScreen() {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  // The screen can be opened without params, so they default to an empty object.
  const { params = {} } = useRoute<RouteProp<AppScreens, 'FollowList'>>();
  // These numbers come from the route and not from the loaded pages; one that is not passed shows
  // as 0.
  const { followingCount = 0, followerCount = 0 } = params;
  const list = useFollowList(params.userId as UserId | undefined, params.initialTab);
  const { tabs, activeTab, pages, getRow } = list;
  // Covers mutual as well, though that label is drawn only where tabs contains it.
  const labels: Record<FollowTab, string> = {
    following: `${t('follow.following')} ${followingCount}`,
    followers: `${t('follow.followers')} ${followerCount}`,
    mutual: t('follow.mutual'),
  };
  // The segmented control knows only indexes. Segments, active index and the tab chosen all go
  // through the same tabs array, which is why tabs[index] exists. The activeTab key mounts a new
  // FlatList for each tab, so no scroll position carries over from one to the next.
  return (
    <Screen
      title={usePersonName(params.nickname)}
      top={
        <View style={styles.tabs}>
          <SegmentedControl
            segments={tabs.map((tab) => labels[tab])}
            activeIndex={tabs.indexOf(activeTab)}
            onChange={(index) => list.switchTab(tabs[index]!)}
            theme={theme}
          />
        </View>
      }
      loader={pages.loader}
      empty={{ icon: 'people-outline', title: t(EMPTY[activeTab]) }}
    >
      {(people) => (
        <FlatList
          key={activeTab}
          data={people}
          keyExtractor={({ userId }) => userId}
          renderItem={({ item }) => <PersonRow {...getRow(item)} />}
          ListFooterComponent={<ListEnd {...pages.more} />}
          refreshControl={
            <RefreshControl
              refreshing={list.refreshing}
              onRefresh={list.onRefresh}
              colors={[theme.colors.primary]}
              progressBackgroundColor={theme.colors.card}
            />
          }
          onEndReached={pages.loadMore}
          onEndReachedThreshold={END_THRESHOLD}
          showsVerticalScrollIndicator={false}
        />
      )}
    </Screen>
  );
}
