import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useDataLoader } from '@/components/loaders/useDataLoader';
import {
  feedbackEnterQuiz,
  preloadQuizSounds,
  type QuizQuestion,
  type SessionResult,
  useQuestionSession,
} from '@/quiz';
import type { WordWithProgress } from '@/database';
import { useI18n } from '@/i18n';
import type { WordId } from '@/ids';
import { createLatest } from '@/latest';
import { createLog } from '@/log';
import type { AppScreens } from '@/navigation/screens';
import type { AppNavigation } from '@/navigation/types';
import { useUserStore } from '@/session';

import { readLevel } from './readLevel';
import { prepareStage2, prepareStage3 } from './stageQuestions';
import { toLevelResult } from './toLevelResult';
import { useMarks } from './useMarks';

const log = createLog('LevelLearn');

const NO_QUESTIONS: readonly QuizQuestion[] = [];
const NO_WORDS: readonly WordWithProgress[] = [];

/** Cards, a page between, the first quiz, another page, the second quiz. */
export type Phase = 'recognition' | 'transition1' | 'understanding' | 'transition2' | 'application';

/** One run through a level. */
export function useLevelLearn() {
  const navigation = useNavigation<AppNavigation>();
  const { params } = useRoute<RouteProp<AppScreens, 'LevelLearn'>>();
  const { tag, levelIndex, wordIds } = params;
  const userId = useUserStore((state) => state.userId);
  const { t } = useI18n();

  const loader = useDataLoader(async () => {
    try {
      return await readLevel(userId, { tag, levelIndex, wordIds });
    } catch (error) {
      log.error('加载关卡单词失败:', error);
      throw error;
    }
  }, [userId, tag, levelIndex, wordIds]);
  const { data: level, reload } = loader;
  useEffect(() => void reload(), [reload]);

  const words = level?.words ?? NO_WORDS;
  const { learnedWordIds, skippedWordIds, processedCount, ...marking } = useMarks(words);
  const [currentIndex, setCurrentIndex] = useState(0);
  const isLastWord = currentIndex === words.length - 1;
  const learnedInOrder = words.flatMap(({ id }) => (learnedWordIds.includes(id) ? id : []));

  const [phase, setPhase] = useState<Phase>('recognition');
  const [stage2Questions, setStage2Questions] = useState(NO_QUESTIONS);
  const [stage3Questions, setStage3Questions] = useState(NO_QUESTIONS);
  const [stage2Result, setStage2Result] = useState<SessionResult>();
  const [preparation] = useState(createLatest);
  useEffect(() => preparation.cancel, [preparation]);

  function finish(stage2?: SessionResult, stage3?: SessionResult) {
    // Words chosen elsewhere belong to no level: whoever chose them shows what has become of them.
    if (wordIds) return navigation.goBack();
    const learnedCount = learnedWordIds.length;
    const skippedCount = learnedCount === 0 ? words.length : skippedWordIds.length;
    const result = toLevelResult({ learnedCount, skippedCount }, stage2, stage3);
    navigation.replace('LevelSummary', { tag, levelIndex, result });
  }

  /** A stage without questions is left out. */
  async function prepare(
    label: string,
    load: () => Promise<QuizQuestion[]>,
    show: (questions: readonly QuizQuestion[]) => void,
    goOn: () => void,
  ) {
    const attempt = preparation.begin();
    let questions = NO_QUESTIONS;
    try {
      questions = await load();
    } catch (error) {
      log.error(label, error);
    }
    if (!preparation.isCurrent(attempt)) return;
    if (questions.length > 0) show(questions);
    else goOn();
  }

  const startStage3 = (stage2?: SessionResult) =>
    prepare(
      '生成阶段三题目失败:',
      () => prepareStage3(userId, learnedInOrder, stage2?.wrongWordIds ?? []),
      setStage3Questions,
      () => finish(stage2),
    );

  const stage2Session = useQuestionSession({
    questions: stage2Questions,
    onComplete(result) {
      setStage2Result(result);
      setPhase('transition2');
      void startStage3(result);
    },
  });
  const stage3Session = useQuestionSession({
    questions: stage3Questions,
    onComplete: (result) => finish(stage2Result, result),
  });

  // Words chosen elsewhere come with a name of theirs, such as "root:spect".
  const levelTitle = wordIds
    ? tag.slice(tag.indexOf(':') + 1)
    : t('levelLearn.levelTitle', { level: levelIndex + 1 });
  const title = level?.isBoss ? '👾 BOSS' : levelTitle;

  const [favorites, setFavorites] = useState<ReadonlyMap<WordId, boolean>>(new Map());
  const favoritedIds = new Set(level?.favoritedIds);
  for (const [id, isFavorite] of favorites) {
    if (isFavorite) favoritedIds.add(id);
    else favoritedIds.delete(id);
  }

  return {
    ...marking,
    loader,
    title,
    phase,
    words,
    learnedWordIds,
    skippedWordIds,
    processedCount,
    currentIndex,
    setCurrentIndex,
    isLastWord,
    canContinue: processedCount === words.length,
    /** The next card without a choice, those passed by at the end; then the last, from which the run goes on. */
    getIndexAfterChoice(index: number): number {
      const isOpen = ({ id }: WordWithProgress, at: number) =>
        at !== index && !learnedWordIds.includes(id) && !skippedWordIds.includes(id);
      const next = words.findIndex((word, at) => at > index && isOpen(word, at));
      const passed = words.findIndex(isOpen);
      return [next, passed, words.length - 1].find((at) => at >= 0)!;
    },
    favoritedIds,
    handleFavoriteChange: (wordId: WordId, isFavorite: boolean) =>
      setFavorites((before) => new Map(before).set(wordId, isFavorite)),
    handleRecognitionComplete() {
      if (learnedWordIds.length === 0) return finish();
      setPhase('transition1');
      void prepare(
        '生成阶段二题目失败:',
        () => prepareStage2(userId, learnedInOrder),
        setStage2Questions,
        () => void startStage3(),
      );
    },
    stage2Questions,
    stage3Questions,
    stage2Result,
    stage2Session,
    stage3Session,
    handleStartStage2() {
      feedbackEnterQuiz();
      preloadQuizSounds();
      setPhase('understanding');
    },
    handleStartStage3() {
      feedbackEnterQuiz();
      preloadQuizSounds();
      setPhase('application');
    },
    handleClose: () => navigation.goBack(),
  };
}
