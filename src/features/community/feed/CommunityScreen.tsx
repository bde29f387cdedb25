/*
 * Shows the community feed under a row of tabs, with a button for a new post in the header and
 * another in the empty state. The state and the handlers come from one useCommunity call, which
 * the list and the compose panel share, so a post published in the panel can refresh this list.
 */
import { RefreshControl, View } from 'react-native';

import type { CommunityPost } from '@/api/community';
import { Button } from '@/components/Button';
import { Chip } from '@/components/Chip';
import { HeaderButton } from '@/components/HeaderButton';
import { LongList } from '@/components/longList/LongList';
import { ListEnd } from '@/components/lists/ListEnd';
import { Screen } from '@/components/Screen';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { TAB_KEYS } from '../postTypes';
import { createStyles } from '../styles';
import { ComposePanel } from './ComposePanel';
import { PostRow } from './PostRow';
import { useCommunity } from './useCommunity';

/**
 * Stands outside the component, so the list gets the same function on each render.
 */
const idOf = ({ id }: CommunityPost) => id;

/** What learners share, ask and note down. */
export function CommunityScreen() {
  const { t } = useI18n();
  const { theme } = useTheme();
  const { primary } = theme.colors;
  const styles = createStyles(theme);
  const community = useCommunity();
  const { posts, activeTab, setActiveTab } = community;
  // Used by both buttons for a new post; it opens the panel with whatever text is still in the
  // draft.
  const openCompose = () => community.setShowCompose(true);
  // The row gets handlers that take a post or an id, so no closure is needed for each post here.
  const renderRow = (post: CommunityPost) => (
    <PostRow
      post={post}
      onOpen={community.handlePostPress}
      onOpenAuthor={community.handleAuthorPress}
      onLike={community.handleLike}
      styles={styles}
    />
  );
  // The chips follow activeTab, but the list's key follows shownTab. After a tap from "all" to
  // "note" the chip changes at once, while the old list keeps its place until the new posts are
  // there; then the key changes and a fresh list is mounted. The panel is placed beside Screen and
  // not among its children, so it doesn't depend on the feed having posts.
  return (
    <>
      <Screen
        title={t('community.title')}
        right={
          <HeaderButton
            icon="edit"
            label={t('community.newPost')}
            color={primary}
            onPress={openCompose}
          />
        }
        top={
          <View style={styles.tabs}>
            {TAB_KEYS.map((tab) => (
              <Chip
                key={tab}
                label={t(`community.tab.${tab}`)}
                isSelected={tab === activeTab}
                onPress={() => setActiveTab(tab)}
              />
            ))}
          </View>
        }
        loader={posts.loader}
        empty={{
          icon: 'forum',
          title: t('community.noPosts'),
          action: <Button icon="edit" label={t('community.newPost')} onPress={openCompose} />,
        }}
      >
        {(items) => (
          <LongList
            key={community.shownTab} // another tab begins at its top
            ref={community.list}
            rows={items}
            keyOf={idOf}
            renderRow={renderRow}
            footer={<ListEnd {...posts.more} />}
            refreshControl={
              <RefreshControl
                refreshing={community.isRefreshing}
                onRefresh={community.handleRefresh}
                colors={[primary]}
                progressBackgroundColor={theme.colors.card}
              />
            }
            onNearEnd={posts.loadMore}
          />
        )}
      </Screen>
      <ComposePanel community={community} styles={styles} />
    </>
  );
}
