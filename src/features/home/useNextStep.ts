/*
 * Picks the one step to offer the learner and returns its title, explanation and button. The
 * learning path is loaded through the focus loader after `afterPush`, then searched for a
 * recommendation whose route can be opened. With no data or no such route, a general invitation to
 * the word tab stands in, so the caller has a step to show in either case.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';

import { apiClient } from '@/api/apiClient';
import type { WayIn } from '@/components/defineFeature';
import { useFocusLoader } from '@/components/loaders/useFocusLoader';
import { type PlainTextKey, useI18n } from '@/i18n';
import { canOpenServerRoute, openServerRoute } from '@/navigation/handle';
import type { TabName } from '@/navigation/screens';
import { afterPush } from '@/session';

interface StepTexts {
  title: PlainTextKey;
  label: PlainTextKey;
}

/** By the type of the recommendation. */
const TEXTS: Partial<Record<string, StepTexts>> = {
  vocabulary_test: { title: 'vocabTest.title', label: 'vocabTest.startTest' },
  word_review: { title: 'home.reviewReminder', label: 'home.taskReview' },
  word_learn: { title: 'home.learnNew', label: 'home.startLearning' },
  reading: { title: 'home.reading', label: 'home.startReading' },
  pronunciation: { title: 'home.pronunciation', label: 'home.startLearning' },
  story: { title: 'home.interactiveStory', label: 'home.startStory' },
};

/** What the first page says to do next: the first recommendation that can be opened. */
export function useNextStep(waysIn: readonly WayIn[]) {
  const { t, effectiveLanguage } = useI18n();
  const navigation = useNavigation<NavigationProp<Record<TabName, undefined>>>();
  const { data } = useFocusLoader(() =>
    afterPush(() => apiClient.getLearningPath({ skipErrorToast: true })),
  );
  // The order of the reply decides between several openable recommendations. Those with routes
  // this app can't open are passed over, so a press doesn't lead nowhere.
  const next = data?.recommendations.find(({ targetRoute }) => canOpenServerRoute(targetRoute));
  if (!next)
    return {
      title: t('home.continueLearning'),
      text: t('home.wordLearning'),
      step: {
        label: t('home.startLearning'),
        onPress: () => navigation.navigate('Words'),
      },
    };
  // A type without texts of its own borrows the title of the entrance to the same screen: an
  // unlisted type aimed at `Invite` would be headed 'discover.inviteTitle' if that entrance is
  // among `waysIn`. Failing that, the general title is used.
  const { title, label } = TEXTS[next.type] ?? {
    title: waysIn.find(({ screen }) => screen === next.targetRoute)?.title ?? 'home.recommended',
    label: 'home.startLearning',
  };
  return {
    title: t(title),
    text: effectiveLanguage === 'zh-CN' ? next.reasonZh : next.reason,
    step: { label: t(label), onPress: () => openServerRoute(next.targetRoute) },
  };
}
