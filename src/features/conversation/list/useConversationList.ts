/*
 * Holds the state and the actions behind the list of conversations: paged loading, opening one,
 * starting another, and deleting singly or in a batch. Loaded rows live in one page object, which
 * the focus loader replaces, loadMore extends and remove filters. Both kinds of deletion ask for
 * confirmation, call the service, and touch the local rows after it has succeeded. Selection
 * belongs to edit mode and is emptied whenever that mode is switched.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { isRetryableError } from '@/api';
import { useFocusLoader } from '@/components/loaders/useFocusLoader';
import type { StoredChatMessage } from '@/database/chatMessages';
import type { ChatSessionSummary } from '@/database/conversations';
import { useI18n } from '@/i18n';
import { createLog } from '@/log';
import type { HistoryMessage } from '@/navigation/records';
import type { AppNavigation } from '@/navigation/types';
import {
  batchDeleteSessions,
  deleteSession,
  getMessages,
  getSessionCount,
  getSessionList,
} from '@/services/conversationService';
import { useCurrentUser } from '@/session';
import { confirm } from '@/stores/confirmStore';
import { toast } from '@/stores/toastStore';

const log = createLog('ConversationList');
const SESSION_PAGE_SIZE = 20;
const MAX_SESSIONS = 200;

interface Page {
  sessions: readonly ChatSessionSummary[];
  /** There may be others behind these. */
  hasMore: boolean;
}

/**
 * A full page is taken as a sign of more. With exactly 20 conversations the first page says
 * hasMore, the next request brings 0 rows, and 0 >= 20 then ends the paging.
 */
const toPage = (sessions: readonly ChatSessionSummary[]): Page => ({
  sessions,
  hasMore: sessions.length >= SESSION_PAGE_SIZE,
});

/**
 * Empty text becomes undefined through ||, but the numbers use ??, so that a score or a duration
 * of 0 is kept and just null is dropped.
 */
const toHistoryMessage = (message: StoredChatMessage): HistoryMessage => ({
  id: message.id,
  text: message.text,
  sender: message.sender,
  timestamp: message.timestamp,
  tips: message.tips || undefined,
  score: message.score ?? undefined,
  voiceUri: message.voiceUri || undefined,
  voiceDuration: message.voiceDuration ?? undefined,
  translation: message.translation || undefined,
});

/** The learner's conversations, the latest first: to go on with, to delete, or to begin another. */
export function useConversationList() {
  const { t } = useI18n();
  const navigation = useNavigation<AppNavigation>();
  const userId = useCurrentUser()?.id;
  const [page, setPage] = useState<Page>();
  const [refreshing, setRefreshing] = useState(false);
  const [loadingMore, setLoadingMore] = useState(false);
  const [loadingSession, setLoadingSession] = useState<string | null>(null);
  const [isEditMode, setIsEditMode] = useState(false);
  const [selectedIds, setSelectedIds] = useState<ReadonlySet<string>>(new Set());
  const [isDeleting, setIsDeleting] = useState(false);

  // Each load starts again from offset 0 and replaces the page, including rows that loadMore had
  // added. Without a user the page is empty and hasMore is false.
  const loader = useFocusLoader(async () => {
    setPage(toPage(userId ? await getSessionList(userId, SESSION_PAGE_SIZE, 0) : []));
  }, [userId]);

  async function loadMore() {
    if (!userId || loadingMore || !page?.hasMore) return;
    setLoadingMore(true);
    try {
      // The offset is the number of rows held now. After 3 of 40 rows are removed it is 37, which
      // keeps step with a stored list that has become shorter by the same 3.
      const next = toPage(await getSessionList(userId, SESSION_PAGE_SIZE, page.sessions.length));
      // If the list has changed meanwhile, these rows no longer follow its last one.
      setPage((current) =>
        current === page ? { ...next, sessions: [...page.sessions, ...next.sessions] } : current,
      );
    } catch (error) {
      log.error('加载更多会话失败:', error);
    }
    setLoadingMore(false);
  }

  async function handleSessionPress({
    lastMessage,
    createdAt,
    updatedAt,
    ...sessionInfo
  }: ChatSessionSummary) {
    // One session opens at a time: while loadingSession is set, further presses are ignored, so
    // two quick taps don't navigate twice.
    if (!userId || loadingSession) return;
    const { sessionId } = sessionInfo;
    setLoadingSession(sessionId);
    try {
      // The messages are fetched before navigating, so a failure leaves the learner on the list
      // with a toast. The session info handed on lacks the last message and the two dates, which
      // the parameter list has split off.
      const historyMessages = (await getMessages(sessionId)).map(toHistoryMessage);
      navigation.navigate('ConversationChat', { sessionId, historyMessages, sessionInfo });
    } catch (error) {
      log.error('加载会话历史失败:', error);
      toast.bottom.error(t('conversationList.loadError'));
    }
    setLoadingSession(null);
  }

  async function handleStartNewConversation() {
    if (!userId) return;
    try {
      const count = await getSessionCount(userId);
      // At 199 conversations another may be set up, at 200 a toast stops the learner. If the count
      // itself fails, the error is logged and the setup opens all the same.
      if (count >= MAX_SESSIONS) {
        toast.bottom.error(t('conversationList.limitReachedMessage', { count: MAX_SESSIONS }));
        return;
      }
    } catch (error) {
      log.error('检查会话数量失败:', error);
    }
    navigation.navigate('ConversationSetup');
  }

  // Drops deleted rows locally, without waiting for a new load. When more rows may exist and fewer
  // than one page would remain, the list is loaded again: 20 rows less 1 gives 19 and reloads, 40
  // less 3 gives 37 and doesn't.
  async function remove(ids: ReadonlySet<string>) {
    setPage(
      (current) =>
        current && {
          ...current,
          sessions: current.sessions.filter(({ sessionId }) => !ids.has(sessionId)),
        },
    );
    // Others may fill the gap.
    const isShort = page && page.sessions.length - ids.size < SESSION_PAGE_SIZE;
    if (page?.hasMore && isShort) await loader.reload();
  }

  function explainFailure(text: string, error: unknown) {
    log.error(text, error);
    // The learner has heard of the others already.
    if (!isRetryableError(error)) toast.bottom.error(t('conversationList.deleteError'));
  }

  const handleDeleteSession = (sessionId: string, closeRow: () => void) =>
    confirm({
      title: t('conversationList.deleteTitle'),
      message: t('conversationList.deleteMessage'),
      destructive: true,
      onCancel: closeRow,
      async onConfirm() {
        try {
          // The service goes first. If it throws, the row stays in the list and the success
          // message is skipped.
          await deleteSession(sessionId, userId);
          await remove(new Set([sessionId]));
          toast.bottom.success(t('conversationList.deleteSuccess'));
        } catch (error) {
          explainFailure('删除会话失败:', error);
        }
      },
    });

  function changeEditMode(isOn: boolean) {
    setIsEditMode(isOn);
    // Runs on entering and on leaving, so no selection survives from one round of editing to the
    // next.
    setSelectedIds(new Set());
  }

  function handleBatchDelete() {
    if (selectedIds.size === 0) return;
    confirm({
      title: t('conversationList.batchDeleteTitle'),
      message: t('conversationList.batchDeleteMessage', { count: selectedIds.size }),
      destructive: true,
      async onConfirm() {
        setIsDeleting(true);
        try {
          const count = await batchDeleteSessions([...selectedIds], userId);
          // Uses the selection as it was when the dialog was opened. Edit mode ends just after a
          // success; on failure the selection stays, so the learner can try again.
          await remove(selectedIds);
          changeEditMode(false);
          toast.bottom.success(t('conversationList.batchDeleteSuccess', { count }));
        } catch (error) {
          explainFailure('批量删除失败:', error);
        }
        setIsDeleting(false);
      },
    });
  }

  const sessions = page?.sessions ?? [];
  // Compares sizes, not ids. When loadMore brings further rows the sizes differ again, and
  // toggleSelectAll then selects the whole longer list.
  const areAllSelected = selectedIds.size === sessions.length;
  return {
    t,
    loader: { ...loader, data: page?.sessions },
    refreshing,
    async handleRefresh() {
      if (!userId) return;
      setRefreshing(true);
      await loader.reload();
      setRefreshing(false);
    },
    hasMore: page?.hasMore ?? false,
    loadingMore,
    loadMore,
    loadingSession,
    handleSessionPress,
    handleStartNewConversation,
    handleDeleteSession,
    isEditMode,
    enterEditMode: () => changeEditMode(true),
    exitEditMode: () => changeEditMode(false),
    selectedIds,
    areAllSelected,
    toggleSelect(sessionId: string) {
      // React needs a new set to notice the change, so the old one is copied. Set.delete returns
      // false when the id was absent, and that is the case in which it is added.
      const next = new Set(selectedIds);
      if (!next.delete(sessionId)) next.add(sessionId);
      setSelectedIds(next);
    },
    toggleSelectAll: () =>
      setSelectedIds(new Set(areAllSelected ? [] : sessions.map(({ sessionId }) => sessionId))),
    isDeleting,
    handleBatchDelete,
  };
}
