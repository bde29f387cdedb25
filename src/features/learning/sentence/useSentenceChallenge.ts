/*
 * Finds a word for the learner, sends the sentence written with it to be scored, and keeps the
 * outcome. The word comes from the route or, failing that, from those learned lately. Submitting
 * moves the state from input to evaluating, then to result, or back to input with an error. The
 * reply is checked before XP is earned and the challenge saved.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { apiClient, getErrorMessage, type SentenceEvaluation } from '@/api';
import { useDataLoader } from '@/components/loaders/useDataLoader';
import {
  getRecentLearnedWords,
  getWordById,
  parseLocalWord,
  saveSentenceChallenge,
} from '@/database';
import type { UserId, WordId } from '@/ids';
import { createLog } from '@/log';
import type { AppScreens } from '@/navigation/screens';
import type { AppNavigation } from '@/navigation/types';
import { earnXp } from '@/services/earnXp';
import { useUserStore } from '@/session';

const log = createLog('SentenceChallenge');

const SHOWN_COLLOCATIONS = 3;
const LATEST_WORDS = 10;
/**
 * About a hundred years, so in practice the count of words is the limit and not their age.
 */
const EVER_DAYS = 36_500;

/** What the learner is to write with. */
export interface ChallengeWord {
  wordId: WordId;
  word: string;
  meaningCn: string;
  /** Patterns in which the word is often met. */
  collocations: readonly string[];
}

/**
 * The evaluation exists in the result phase alone and the error in the input phase alone, so
 * neither can be shown at the wrong time.
 */
type State =
  | { phase: 'input'; error: string | null }
  | { phase: 'evaluating' }
  | { phase: 'result'; evalResult: SentenceEvaluation };

/** One of the words learned last; null when there is none yet. */
async function pickLearnedWord(userId: UserId): Promise<WordId | null> {
  const latest = await getRecentLearnedWords(userId, EVER_DAYS, LATEST_WORDS);
  // With 10 words the index runs from 0 to 9. With none it is 0, which finds undefined and so
  // gives null.
  return latest[Math.floor(Math.random() * latest.length)]?.wordId ?? null;
}

/** What the dictionary doesn't hold is asked for as the caller named it. */
async function loadWord(
  wordId: WordId,
  { word = '', meaningCn = '' }: { word?: string; meaningCn?: string },
): Promise<ChallengeWord> {
  // A failed lookup is treated like an unknown word, so the challenge can still go on with what
  // the route brought along.
  const known = await getWordById(wordId).catch((error: unknown) => {
    log.warn('加载单词失败:', error);
    return null;
  });
  if (!known) return { wordId, word, meaningCn, collocations: [] };
  const { collocations } = parseLocalWord(known);
  return {
    wordId,
    word: known.word,
    meaningCn: known.meaningCn,
    collocations: collocations.slice(0, SHOWN_COLLOCATIONS).map(({ pattern }) => pattern),
  };
}

/** A refusal can come as an ordinary reply. */
type SentenceReply = SentenceEvaluation & { success?: boolean; error?: string };

async function evaluate(
  { wordId, word, meaningCn }: ChallengeWord,
  sentence: string,
): Promise<SentenceEvaluation> {
  const request = { word, wordId, meaningCn, sentence };
  const reply: SentenceReply = await apiClient.evaluateSentence(request);
  // The type is checked, not the truth of the value, because 0 is a valid score. A refusal without
  // a text makes an Error with an empty message, for which handleSubmit shows its own.
  if (reply.success === false || typeof reply.overallScore !== 'number')
    throw new Error(reply.error);
  return reply;
}

/** The learner writes a sentence with one word and has it scored. */
export function useSentenceChallenge() {
  const navigation = useNavigation<AppNavigation>();
  const params = useRoute<RouteProp<AppScreens, 'SentenceChallenge'>>().params ?? {};
  const userId = useUserStore((state) => state.userId);
  const libraryTag = useUserStore((state) => state.currentLibraryTag);
  const [state, setState] = useState<State>({ phase: 'input', error: null });
  const [inputText, setInputText] = useState('');

  const loader = useDataLoader(async () => {
    // A word named by the route goes first. Otherwise the choice is random, so a reload may bring
    // another word.
    const wordId = params.wordId ?? (await pickLearnedWord(userId));
    // Null passes through as it is and tells the screen that there is no word.
    return wordId && loadWord(wordId, params);
  }, [userId, params.wordId]);
  const { reload } = loader;
  useEffect(() => void reload(), [reload]);

  return {
    loader,
    state,
    inputText,
    setInputText,
    async handleSubmit(word: ChallengeWord) {
      const sentence = inputText.trim();
      // Guards the action itself, whatever the state of the button.
      if (!sentence) return;
      setState({ phase: 'evaluating' });
      try {
        const evalResult = await evaluate(word, sentence);
        // A refused or failed evaluation has thrown by now, so it earns nothing and isn't saved.
        const reward = earnXp(userId, 'sentence_done');
        await saveSentenceChallenge(userId, word.wordId, sentence, evalResult, reward);
        setState({ phase: 'result', evalResult });
      } catch (error) {
        log.error('评估失败:', error);
        // The input text isn't touched, so the learner can send the same sentence again.
        setState({ phase: 'input', error: getErrorMessage(error) || '评估失败，请稍后重试' });
      }
    },
    // Unlike a failure, a fresh start clears the text; the word stays the same.
    handleRetry() {
      setInputText('');
      setState({ phase: 'input', error: null });
    },
    // Without a current library there is nothing to learn from yet, so the learner chooses one
    // first.
    handleLearnWords: () =>
      libraryTag
        ? navigation.navigate('Learn', { tag: libraryTag })
        : navigation.navigate('LibrarySelect'),
    handleGoBack: () => navigation.goBack(),
  };
}
