/*
 * Loads the topic and the past entries together, keeps the draft and sends it. A saved answer is
 * held beside the loaded list and merged into it, so it appears without another load.
 */
import { useEffect, useState } from 'react';

import { apiClient, type DiaryEntry, getErrorMessage, isRetryableError } from '@/api';
import { unwrapReply } from '@/api/unwrapReply';
import { useDataLoader } from '@/components/loaders/useDataLoader';
import { useI18n } from '@/i18n';
import { getLocalDateString } from '@/localDate';
import { toast } from '@/stores/toastStore';

export type DiaryTab = 'today' | 'history';

/** A topic a day, answered in writing, and what was written before. */
export function useSpeakingDiary() {
  const { t } = useI18n();
  const [activeTab, setActiveTab] = useState<DiaryTab>('today');
  const [userText, setUserText] = useState('');
  const [isSubmitting, setIsSubmitting] = useState(false);
  /** Written since the list was loaded. */
  const [written, setWritten] = useState<DiaryEntry | null>(null);
  const { reload, ...loaded } = useDataLoader(async () => {
    const [topic, diaries] = await Promise.all([
      apiClient.getDailyTopic(),
      apiClient.getDiaryList(),
    ]);
    // The day is noted with the data, so today's entry is sought by the date of the load, not of
    // the render.
    return {
      topic: unwrapReply(topic),
      diaries: unwrapReply(diaries) ?? [],
      today: getLocalDateString(),
    };
  });
  useEffect(() => {
    void reload();
  }, [reload]);

  const { data } = loaded;
  // The new entry comes first, and a loaded copy with the same id is dropped, so a reload cannot
  // show it twice.
  const diaries = [
    ...(written ? [written] : []),
    ...(data?.diaries ?? []).filter(({ id }) => id !== written?.id),
  ];

  async function handleSubmit() {
    const text = userText.trim();
    // Blank drafts and presses before the topic is there do nothing.
    if (!text || !data) return;
    const { topic, topicZh } = data.topic;
    setIsSubmitting(true);
    try {
      const reply = await apiClient.createDiary({
        topic,
        topicZh,
        userText: text,
        eventDate: getLocalDateString(),
      });
      // Success without an entry counts as failure too, since there would be nothing to show.
      if (!reply.success || !reply.data) throw new Error(t('diary.submitFailed'));
      setWritten(reply.data);
      toast.bottom.success(t('diary.submittedDesc'));
    } catch (error) {
      // The learner has heard of the others already.
      if (!isRetryableError(error))
        toast.bottom.error(getErrorMessage(error) || t('diary.submitFailed'));
    }
    // Reached after success and failure alike, as the catch does not rethrow; the draft is kept
    // for another try.
    setIsSubmitting(false);
  }

  return {
    t,
    loader: { ...loaded, reload },
    activeTab,
    setActiveTab,
    diaries,
    todayDiary: written ?? diaries.find(({ eventDate }) => eventDate === data?.today),
    userText,
    setUserText,
    isSubmitting,
    handleSubmit,
  };
}
