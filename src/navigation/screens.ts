/*
 * Describes the stack's screens twice: as a type, for the compiler, and as a table of flags, for
 * questions asked at run time, when types are gone. `navigate` in handle.ts takes the parameters
 * it demands from `AppScreens`, while server routes and development addresses are looked up in
 * `OPENS_WITHOUT_PARAMS`. A new screen needs an entry in both, or the code does not compile.
 */
import type { WordId } from '@/ids';

import type {
  ConversationConfig,
  HistoryMessage,
  LevelResult,
  StoredSessionInfo,
  WelcomeMessage,
} from './records';

/**
 * Both forms are accepted, yet 7 and "7" are not equal under ===, so bring ids to one form before
 * comparing them.
 */
type Id = string | number;

/** Every screen of the stack with the parameters it is opened with. */
export type AppScreens = {
  /**
   * `undefined` stands for a screen without parameters; `navigate` then lets its second argument
   * be left out.
   */
  Main: undefined;
  AppSettings: undefined;
  ProfileEdit: undefined;
  ConversationList: undefined;
  ConversationSetup: undefined;
  ConversationLoading: { config: ConversationConfig };
  /**
   * Only the session id is certain; the screen has to cope with any of the others missing. Times
   * in the history and the welcome message are text, whereas `ChatMessage` holds a `Date`, so they
   * need converting before they are used as chat messages.
   */
  ConversationChat: {
    sessionId: string;
    config?: ConversationConfig;
    welcomeMessage?: WelcomeMessage;
    historyMessages?: readonly HistoryMessage[];
    sessionInfo?: StoredSessionInfo;
  };
  CompanionChat: {
    characterId: string;
    characterName: string;
    preloadedGreeting?: { id: string; text: string; translation: string; timestamp: string };
  };
  ConversationSettings: undefined;
  /**
   * The "| undefined" is what makes the parameters optional. Optional fields alone would not do:
   * `undefined` does not extend an object type, so `navigate` would demand at least {} and the
   * flag below would have to be false.
   */
  PhonemePractice: { phonemeSymbol?: string; categoryId?: string } | undefined;
  GrammarDetail: { pointCode: string; categoryCode?: string; pointId?: Id };
  GrammarPractice: { pointCode: string; pointId?: Id; categoryCode?: string };
  GrammarLesson: {
    pointCode: string;
    pointId?: Id;
    isFirstTime?: boolean;
    categoryCode?: string;
  };
  WordBook: { tag: string };
  WordSearch: undefined;
  LibrarySelect: undefined;
  FavoriteWords: undefined;
  DifficultWords: undefined;
  AccountSecurity: undefined;
  BindPhone: undefined;
  HelpFeedback: undefined;
  StudyStats: undefined;
  VocabularyTest: undefined;
  Practice: { tag?: string; source?: 'difficult' } | undefined;
  Learn: { tag: string; sortMode?: 'smart' | 'random' | 'alphabetical' };
  Translation: undefined;
  InterpretationRecords: undefined;
  /**
   * The id is text only. In a development address, one made of digits must stand in double quotes,
   * or it arrives as a number.
   */
  InterpretationRecordDetail: { recordId: string };
  StoryList: undefined;
  StoryDetail: {
    characterId: string;
    episodeId: string;
    title: string;
    titleZh: string;
    episodeNumber: number;
    imageUrl?: string | null;
  };
  SpeakingDiary: undefined;
  Achievement: undefined;
  Invite: undefined;
  ListeningList: undefined;
  ListeningPractice: { materialId: Id };
  ReadingList: undefined;
  ReadingDetail: { articleId: Id };
  IntensiveReading: { articleId: Id; initialStep?: number };
  ClassicsHome: undefined;
  ClassicsBookshelf: { level?: 'beginner' | 'intermediate' | 'advanced' } | undefined;
  ClassicsBookDetail: { slug: string };
  ClassicsReader: { slug: string; chapterNumber: number };
  Leaderboard: undefined;
  LearningPath: undefined;
  ExamList: undefined;
  ExamPractice: { examTypeId: Id };
  Community: undefined;
  CommunityDetail: { postId: Id };
  AssistantChat: undefined;
  LevelSummary: { tag: string; levelIndex: number; result: LevelResult; isBoss?: boolean };
  /**
   * The ids are branded, so a plain string array is refused here; this keeps user ids and other
   * texts out.
   */
  LevelLearn: { tag: string; levelIndex: number; wordIds?: WordId[] };
  /** Without a library: the one that the learner has chosen. */
  LevelMap: { tag?: string } | undefined;
  RootMap: { tag?: string } | undefined;
  RootDetail: { rootId: Id };
  /**
   * The three fields are independent to the compiler: a word may come without its id or its
   * meaning, and the screen may be opened with none of them.
   */
  SentenceChallenge: { wordId?: WordId; word?: string; meaningCn?: string } | undefined;
  DailyChallenge: undefined;
  DailyTask: undefined;
  ExerciseHome: undefined;
  ExerciseSession: { exerciseType: string };
  UserProfile: { userId: string };
  /**
   * Each field may be missing even when an object is passed, so a missing count must be told apart
   * from a count of 0.
   */
  FollowList:
    | {
        userId?: string;
        initialTab?: 'following' | 'followers' | 'mutual';
        nickname?: string;
        followingCount?: number;
        followerCount?: number;
      }
    | undefined;
  UserSearch: undefined;
  StoryChapter: { characterId: string };
  StoryChat: { characterId: string; episodeId: string };
  ScenarioPlay: { chapterId: string };
  /** Only with the development aids: speech, sound and pictures to try by hand. */
  SpeechBench: undefined;
  /** Only with the development aids: the shared views in both themes. */
  KitGallery: undefined;
  /** Only with the development aids: every kind of quiz question. */
  QuizGallery: undefined;
  /** Only with the development aids: a long chat with every kind of message. */
  ChatBench: { messages?: number } | undefined;
};

/**
 * A closed union of names. A name that arrives as plain text has to be found in
 * `OPENS_WITHOUT_PARAMS` before it is cast to this type, as the cast itself checks nothing.
 */
export type ScreenName = keyof AppScreens;

/** The tabs inside "Main", in their order. Their names are route names too. */
export const TAB_NAMES = ['Reading', 'Words', 'AIChats', 'Profile'] as const;
/**
 * Derived from the list, so a tab added there is known here too. Tabs are not keys of
 * `AppScreens`: `navigate` does not take "Words", and `canOpenServerRoute` answers false for it,
 * though `getCurrentRouteName` may return it.
 */
export type TabName = (typeof TAB_NAMES)[number];

/**
 * Gives the literal type true or false, not boolean, so a wrong flag is a compile error.
 * `LevelMap` admits `undefined` and must be true; `WordBook` requires a tag and must be false.
 */
type NeedsNoParams<Name extends ScreenName> = undefined extends AppScreens[Name] ? true : false;

/** Whether a screen opens without parameters; the compiler holds it in step with `AppScreens`. */
export const OPENS_WITHOUT_PARAMS: { [Name in ScreenName]: NeedsNoParams<Name> } = {
  Main: true,
  AppSettings: true,
  ProfileEdit: true,
  ConversationList: true,
  ConversationSetup: true,
  ConversationLoading: false,
  ConversationChat: false,
  CompanionChat: false,
  ConversationSettings: true,
  PhonemePractice: true,
  GrammarDetail: false,
  GrammarPractice: false,
  GrammarLesson: false,
  WordBook: false,
  WordSearch: true,
  LibrarySelect: true,
  FavoriteWords: true,
  DifficultWords: true,
  AccountSecurity: true,
  BindPhone: true,
  HelpFeedback: true,
  StudyStats: true,
  VocabularyTest: true,
  Practice: true,
  Learn: false,
  Translation: true,
  InterpretationRecords: true,
  InterpretationRecordDetail: false,
  StoryList: true,
  StoryDetail: false,
  SpeakingDiary: true,
  Achievement: true,
  Invite: true,
  ListeningList: true,
  ListeningPractice: false,
  ReadingList: true,
  ReadingDetail: false,
  IntensiveReading: false,
  ClassicsHome: true,
  ClassicsBookshelf: true,
  ClassicsBookDetail: false,
  ClassicsReader: false,
  Leaderboard: true,
  LearningPath: true,
  ExamList: true,
  ExamPractice: false,
  Community: true,
  CommunityDetail: false,
  AssistantChat: true,
  LevelSummary: false,
  LevelLearn: false,
  LevelMap: true,
  RootMap: true,
  RootDetail: false,
  SentenceChallenge: true,
  DailyChallenge: true,
  DailyTask: true,
  ExerciseHome: true,
  ExerciseSession: false,
  UserProfile: false,
  FollowList: true,
  UserSearch: true,
  StoryChapter: false,
  StoryChat: false,
  ScenarioPlay: false,
  SpeechBench: true,
  KitGallery: true,
  QuizGallery: true,
  ChatBench: true,
};
