/*
 * Lists what a learner can do with a word, as steps that run against the application's own stores
 * and services. An action is given the loaded application, the user and a word id, and takes of
 * these what it needs. The texts that the actions send carry the word id, by which the checks
 * later tell whose they are and which chat they belong to.
 */
import type { UserId, WordId } from '@/ids';

import type { WordList } from './Journal';
import type { App } from './Phone';

/** The learner sees the reason and may try again. */
const refused = () => undefined;

/** Something that a learner does with a word. */
interface Action {
  name: string;
  /**
   * Left out where neither list is concerned; "all difficult" goes beyond the word that was given.
   */
  touches?: WordList | 'all difficult';
  run(app: App, userId: UserId, wordId: WordId): Promise<unknown>;
}

/**
 * Needs a session. `Phone.use` sees to that by acting only while somebody is signed in.
 */
export const storeOf = (app: App) => app.tryGetSession()!.userStore.getState();

async function startConversation(app: App, userId: UserId): Promise<string> {
  const { session_id: sessionId } = await app.createChatSession({
    user_id: userId,
    session_title: '',
    prepared_system_prompt: '',
    scenario: 'At the market',
    ai_role: 'seller',
    difficulty_level: 'cet4',
    english_variant: 'british',
    conversation_style: 'casual',
    enable_tips: true,
  });
  // The settings of the request again, under the names that the database uses and with the flag as
  // a number.
  const session = {
    sessionId,
    userId,
    scenario: 'At the market',
    aiRole: 'seller',
    difficultyLevel: 'cet4',
    englishVariant: 'british',
    conversationStyle: 'casual',
    enableTips: 1,
    voiceId: null,
    voiceName: null,
    predefinedScenarioId: null,
  };
  // The server gives the id, so a refused request throws before anything is saved here.
  await app.saveNewSession(session, null);
  return sessionId;
}

const GRAMMAR_LESSON = {
  pointId: 'grammar-simple_past',
  isMastered: true,
  result: { score: 90, totalCount: 10, correctCount: 9, starRating: 5 },
};

const LEVEL_RESULT = {
  learnedCount: 10,
  skippedCount: 0,
  stage2Correct: 8,
  stage2Total: 10,
  stage3Correct: 9,
  stage3Total: 10,
  comboMax: 5,
  wrongWordIds: [],
};

export const ACTIONS: readonly Action[] = [
  { name: 'learns', run: (app, _, wordId) => storeOf(app).learnWord(wordId) },
  {
    name: 'masters',
    touches: 'difficult',
    run: (app, _, wordId) => storeOf(app).masterWord(wordId),
  },
  { name: 'skips', touches: 'difficult', run: (app, _, wordId) => storeOf(app).skipWord(wordId) },
  { name: 'likes', touches: 'favorite', run: (app, _, wordId) => storeOf(app).addFavorite(wordId) },
  {
    name: 'unlikes',
    touches: 'favorite',
    run: (app, _, wordId) => storeOf(app).removeFavorite(wordId),
  },
  {
    name: 'gets wrong',
    touches: 'difficult',
    run: (app, _, wordId) => storeOf(app).recordWrongAnswer(wordId),
  },
  {
    name: 'gets right',
    touches: 'difficult',
    run: (app, _, wordId) => storeOf(app).recordCorrectAnswer(wordId),
  },
  {
    name: 'drops from the difficult words',
    touches: 'difficult',
    run: (app, _, wordId) => storeOf(app).removeDifficultWords([wordId]),
  },
  {
    name: 'clears the difficult words, not only',
    touches: 'all difficult',
    // Takes no word, because it empties the whole list.
    run: (app) => storeOf(app).clearAllDifficultWords(),
  },
  {
    name: 'tells Mia and doesn’t wait for an answer, but asks Alex about',
    async run(app, _, wordId) {
      const { initThread, sendMessage } = app.tryGetSession()!.companionStore.getState();
      await initThread('mia');
      const answer = sendMessage('mia', `I know ${wordId}.`);
      await initThread('alex');
      // Both answers belong to the action, which ends after them.
      await Promise.all([answer, sendMessage('alex', `What is ${wordId}?`)]);
    },
  },
  {
    name: 'talks in a conversation about',
    async run(app, userId, wordId) {
      const { sendMessage } = app.tryGetSession()!.messageStore.getState();
      const sessionId = await startConversation(app, userId).catch(refused);
      // A refused start gives undefined, and there is no conversation to talk in.
      if (!sessionId) return;
      // One after the other. With the session's id in it a text is unique, so the checks can take
      // a second copy for a doubled message.
      for (const text of [`How much is ${wordId}?`, `I take ${wordId}.`])
        await sendMessage(sessionId, userId, `${text} ${sessionId}`); // never said twice
    },
  },
  {
    name: 'asks the assistant about',
    // `findStrayMessages` knows the learner's own questions by the name at the start of the word
    // id.
    run: (app, _, wordId) =>
      app
        .tryGetSession()!
        .assistantStore.getState()
        .sendMessage(`What does ${wordId} mean?`)
        .catch(refused),
  },
  {
    name: 'finishes the level of',
    // The word id serves as the tag, so `readKept` lists the experience under the learner's own
    // word.
    run: (app, userId, tag) => app.finishRun(userId, { tag, levelIndex: 0, result: LEVEL_RESULT }),
  },
  {
    name: 'writes a sentence with',
    async run(app, userId, wordId) {
      // The sentence is the same each time for one word; `readKept` counts the rows by sentence.
      await app.saveSentenceChallenge(userId, wordId, `I like ${wordId}.`);
      await app.recordEncounter(userId, wordId, 'reading');
    },
  },
  {
    name: 'has a grammar lesson with',
    // The point's id is the same for all words; the code tells them apart.
    run: (app, userId, wordId) =>
      app.saveGrammarResult(userId, 'grammar_lesson', { ...GRAMMAR_LESSON, pointCode: wordId }),
  },
];

/** The level tells whose it is. */
export const takeTest = (app: App, level: string) =>
  storeOf(app).saveVocabularyTestResult({
    estimatedVocabulary: 4200,
    theta: 0,
    standardError: 0.2,
    confidenceInterval: { lower: 4000, upper: 4400 },
    totalQuestions: 65,
    totalCorrect: 40,
    accuracy: 0.6,
    vocabularyLevel: level,
    levelDescription: '',
    testDuration: 1000,
    responseHistory: [],
  });
