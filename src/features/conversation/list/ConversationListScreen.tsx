/*
 * Shows the stored conversations as a list that refreshes by pulling and loads more near its end,
 * with an edit mode for deleting several at once. Sessions, selection and loading state come from
 * useConversationList; the component itself keeps just two measured heights. Edit mode changes the
 * title, the header button, the footer bar and what a press on a row does. Rows get their
 * callbacks from here and hold no selection of their own.
 */
import { useState } from 'react';
import { FlatList, RefreshControl, View } from 'react-native';

import { Button } from '@/components/Button';
import { Screen } from '@/components/Screen';
import { EmptyView } from '@/components/states/EmptyView';
import { LoadingView } from '@/components/states/LoadingView';
import { Text } from '@/components/text';
import type { ChatSessionSummary } from '@/database/conversations';
import { useVoices } from '@/stores/appSelectors';
import { useTheme } from '@/theme';

import { SessionItem } from './SessionItem';
import { createStyles } from './styles';
import { useConversationList } from './useConversationList';

export function ConversationListScreen() {
  const list = useConversationList();
  const { t, isEditMode, selectedIds } = list;
  const { theme } = useTheme();
  const { voiceAvatars } = useVoices();
  // Made once per render here and handed to the rows, so that they need not build their own.
  const styles = createStyles(theme);
  const [contentHeight, setContentHeight] = useState(0);
  const [viewHeight, setViewHeight] = useState(0);
  // Both heights start at 0, so this is false until the list has been measured. Content of 900 in
  // a view of 700 scrolls; content of 500 does not.
  const isScrollable = contentHeight > viewHeight;
  // At 0 the delete button is disabled and its label has no number; at 3 the label ends in "(3)".
  const chosen = selectedIds.size;

  // Outside edit mode the plain title; inside it, the number chosen, or a request to select while
  // nothing is.
  const title = !isEditMode
    ? t('conversationList.title')
    : chosen > 0
      ? t('conversationList.selectedCount', { count: chosen })
      : t('conversationList.selectItems');
  // One press has two meanings: in edit mode it toggles the selection, otherwise it opens the
  // conversation. The row being opened is recognised by comparing its id with loadingSession.
  const renderItem = ({ item }: { item: ChatSessionSummary }) => {
    const { sessionId, voiceId } = item;
    return (
      <SessionItem
        item={item}
        isLoading={list.loadingSession === sessionId}
        isEditMode={isEditMode}
        isSelected={selectedIds.has(sessionId)}
        avatarUrl={voiceId ? voiceAvatars[voiceId] : undefined}
        onPress={() =>
          isEditMode ? list.toggleSelect(sessionId) : void list.handleSessionPress(item)
        }
        onDelete={(closeRow) => list.handleDeleteSession(sessionId, closeRow)}
        styles={styles}
      />
    );
  };
  // The closing note appears only under a list long enough to scroll. A short list fits on the
  // screen, and its end is plain to see.
  const end = list.loadingMore ? (
    <LoadingView size="small" />
  ) : isScrollable && !list.hasMore ? (
    <Text style={styles.footer}>{t('conversationList.noMore')}</Text>
  ) : null;

  // In edit mode the back action leaves that mode instead of the screen, and the header button
  // selects or deselects all. FlatList draws its header above the empty view as well, so a
  // conversation can be started from an empty list.
  return (
    <Screen
      title={title}
      onBack={isEditMode ? list.exitEditMode : undefined}
      right={
        list.loader.data?.length ? (
          <Button
            look="quiet"
            size="small"
            label={
              isEditMode
                ? t(list.areAllSelected ? 'common.deselectAll' : 'common.selectAll')
                : t('common.edit')
            }
            onPress={isEditMode ? list.toggleSelectAll : list.enterEditMode}
          />
        ) : null
      }
      footer={
        isEditMode ? (
          <View style={styles.bar}>
            <Button
              look="secondary"
              label={t('common.cancel')}
              onPress={list.exitEditMode}
              style={styles.barButton}
            />
            <Button
              look="danger"
              icon="delete"
              label={chosen > 0 ? `${t('common.delete')} (${chosen})` : t('common.delete')}
              isDisabled={chosen === 0}
              isBusy={list.isDeleting}
              onPress={list.handleBatchDelete}
              style={styles.barButton}
            />
          </View>
        ) : null
      }
      loader={list.loader}
      empty={null}
    >
      {(sessions) => (
        <FlatList
          data={sessions}
          keyExtractor={({ sessionId }) => sessionId}
          renderItem={renderItem}
          ListHeaderComponent={
            <Button
              icon="add"
              label={t('conversationList.startNew')}
              onPress={() => void list.handleStartNewConversation()}
              style={styles.start}
            />
          }
          ListEmptyComponent={
            <EmptyView
              icon="chat"
              title={t('conversationList.empty')}
              message={t('conversationList.emptyHint')}
            />
          }
          ListFooterComponent={end}
          refreshControl={
            <RefreshControl
              refreshing={list.refreshing}
              onRefresh={() => void list.handleRefresh()}
            />
          }
          onEndReached={() => void list.loadMore()}
          onEndReachedThreshold={0.3}
          onContentSizeChange={(_width, height) => setContentHeight(height)}
          onLayout={({ nativeEvent }) => setViewHeight(nativeEvent.layout.height)}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        />
      )}
    </Screen>
  );
}
