/*
 * Gathers the English text families from their modules into one object, in which the part of a key
 * before its first dot picks the family: `common.confirm` is `confirm` in `common`, and
 * `common.scoreLevel.good` is `scoreLevel.good` there. The declared type has the compiler compare
 * the collection with the shape expected of it.
 */
import type { UiStringTable } from '../textTypes';

import {
  app,
  celebration,
  common,
  permissionRationale,
  pronunciation,
  screen,
  splash,
  tabs,
  version,
  voiceRecord,
} from './shell';
import { discover, home } from './home';
import { accountSecurity, auth } from './auth';
import { datePicker, imageCrop, imagePicker, profile, profileEdit } from './profile';
import { language, settings, textStyles, theme } from './settings';
import { helpFeedback } from './help';
import {
  dictionary,
  librarySelect,
  wordBook,
  wordCard,
  wordHome,
  wordRoot,
  wordSearch,
  wordStatus,
  words,
} from './words';
import { levelLearn, review, sentenceChallenge, vocabTest, wordPractice } from './wordPractice';
import { learn } from './grammar';
import { phonemePractice, practice, pronunciationFeedback } from './pronunciation';
import { exercise } from './exercise';
import {
  aiChats,
  assistant,
  companion,
  conversation,
  conversationList,
  diary,
} from './conversation';
import { interpretation, translation } from './translation';
import { classics, intensiveReading, listening, reading } from './reading';
import { scenario, story, storyChapter, storyChat } from './stories';
import {
  achievement,
  dailyChallenge,
  dailyTask,
  exam,
  invite,
  learningPath,
  studyStats,
} from './engagement';
import { community, follow, leaderboard, userProfile } from './community';

/**
 * The shorthand names are the family names, so renaming an import here also renames the beginning
 * of all its keys. A family's name does not tell its module: `pronunciation` comes from ./shell,
 * while ./pronunciation supplies `practice`, `phonemePractice` and `pronunciationFeedback`. A new
 * family takes both an import and an entry here.
 */
export const englishTranslations: UiStringTable = {
  app,
  celebration,
  common,
  theme,
  language,
  textStyles,
  auth,
  accountSecurity,
  helpFeedback,
  tabs,
  home,
  learn,
  discover,
  conversation,
  conversationList,
  practice,
  reading,
  intensiveReading,
  dictionary,
  profile,
  screen,
  profileEdit,
  imageCrop,
  imagePicker,
  datePicker,
  settings,
  voiceRecord,
  words,
  review,
  diary,
  story,
  invite,
  achievement,
  listening,
  community,
  exam,
  learningPath,
  leaderboard,
  follow,
  userProfile,
  pronunciationFeedback,
  assistant,
  wordStatus,
  exercise,
  dailyTask,
  phonemePractice,
  splash,
  translation,
  interpretation,
  version,
  aiChats,
  scenario,
  storyChapter,
  storyChat,
  companion,
  permissionRationale,
  classics,
  dailyChallenge,
  wordHome,
  vocabTest,
  levelLearn,
  sentenceChallenge,
  librarySelect,
  wordBook,
  wordPractice,
  wordCard,
  wordRoot,
  wordSearch,
  studyStats,
  pronunciation,
};
