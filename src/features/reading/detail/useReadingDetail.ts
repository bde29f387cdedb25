/*
 * Loads the article named by the route, reports the reading of it and gives the detail screen its
 * state and actions. Once the article is loaded, its id starts the reading time and a report that
 * it has been opened; both wait for that so that a failed load counts as no reading. Failed
 * reports never reach the screen.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { apiClient } from '@/api';
import type { FullArticle } from '@/api/reading';
import type { LearnedWordRef } from '@/chat';
import { useLearnedWords } from '@/chat/useLearnedWords';
import { useDataLoader } from '@/components/loaders/useDataLoader';
import { recordEncounter } from '@/database';
import { useI18n } from '@/i18n';
import { createLog } from '@/log';
import type { AppScreens } from '@/navigation/screens';
import type { AppNavigation } from '@/navigation/types';
import { useUserStore } from '@/session';

import { useReadingTime } from '../useReadingTime';

const log = createLog('ReadingDetail');

/**
 * Limits for the words to highlight. Defined out here so that each render passes the same object.
 */
const LATELY_LEARNED = { days: 30, mostWords: 50 };

export interface TranslatedParagraph {
  en: string;
  zh?: string;
}

/**
 * Paragraphs are parted by an empty line, and blank ones are dropped. Null or missing text gives
 * an empty list.
 */
const split = (text: string | null | undefined) =>
  (text ?? '').split('\n\n').filter((paragraph) => paragraph.trim() !== '');

/** The paragraphs with their translations, which stand at the same places. */
export function toParagraphs({ content, contentZh }: FullArticle): TranslatedParagraph[] {
  const translations = split(contentZh);
  // With two paragraphs and one translation, the second gets an undefined zh.
  return split(content).map((en, place) => ({ en, zh: translations[place] }));
}

/** An article to be read without sound and questions. */
export function useReadingDetail() {
  const { t } = useI18n();
  const navigation = useNavigation<AppNavigation>();
  const route = useRoute<RouteProp<AppScreens, 'ReadingDetail'>>();
  // The server can name this screen without an article.
  const params = route.params as AppScreens['ReadingDetail'] | undefined;
  // Route values can be of another type than text; a missing one becomes empty, which the loader
  // refuses.
  const articleId = String(params?.articleId ?? '');
  const userId = useUserStore((state) => state.userId);
  const [showTranslation, setShowTranslation] = useState(false);
  const learnedWords = useLearnedWords(userId, LATELY_LEARNED);

  const loader = useDataLoader(async () => {
    // Fails before any request is made, so the screen shows an error through the loader.
    if (!articleId) throw new Error(t('intensiveReading.loadError'));
    return apiClient.getArticleDetail(articleId);
  }, [articleId]);
  const { reload } = loader;
  useEffect(() => {
    void reload();
  }, [reload]);

  // Undefined until the article has loaded, which holds back both reports below.
  const openedId = loader.data ? articleId : undefined;
  useReadingTime(openedId);
  useEffect(() => {
    if (!openedId) return;
    const opening = { articleId: openedId, status: 'reading', readTime: 0 } as const;
    apiClient.updateReadingProgress(opening).catch(() => {}); // The next report tells as much.
  }, [openedId]);

  return {
    loader,
    learnedWords,
    showTranslation,
    toggleTranslation: () => setShowTranslation(!showTranslation),
    // Not awaited: a word that can't be recorded is logged and doesn't disturb the reading.
    noteEncounter({ wordId }: LearnedWordRef, paragraph: string) {
      recordEncounter(userId, wordId, 'reading', paragraph).catch((error: unknown) =>
        log.warn('The encounter was not kept:', error),
      );
    },
    // Catches its own failure, so callers needn't handle a rejection.
    async markComplete() {
      try {
        await apiClient.updateReadingProgress({ articleId, status: 'completed' });
      } catch (error) {
        // Ends here, so the learner stays on the article and can press again.
        return log.warn('The article was not marked as read:', error);
      }
      // The learner may have left meanwhile: going back would close another screen.
      if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
    },
  };
}
