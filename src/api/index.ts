export { apiClient, type ApiClient } from './apiClient';
export { checkReply } from './checkReply';
export { connectApi } from './connectApi';
export { ENDPOINTS, type EndpointKey } from './endpoints';
export {
  type AppError,
  getErrorMessage,
  isAppError,
  isRequestCancelled,
  isRetryableError,
  RefusedError,
  RequestCancelledError,
} from './errors';
export type { CreateForm, FormParts, LocalFile } from './form';
export type { ApiResponse, RequestMetadata } from './http';
export { buildQuery } from './paths';
export { syncToServer } from './syncToServer';
export { isInvalidTokenWsError, tokenManager, type TokenPair } from './tokenManager';

export type { CurrentUser, ProfileChanges, SignIn } from './account';
export type {
  Achievement,
  AchievementEvent,
  AchievementRarity,
  BilingualText,
} from './achievement';
export type {
  BookProgress,
  BookProgressReport,
  ChapterProgress,
  ClassicsBook,
  ClassicsChapter,
  ClassicsChapterSummary,
  ClassicsParagraph,
  RecentReading,
} from './classics';
export type {
  CommunityPost,
  FollowListItem,
  FollowPage,
  FollowStatus,
  PostComment,
  PostType,
  ShowcaseSlot,
  UserPublicProfile,
} from './community';
export type {
  AssistantAction,
  AssistantMessage,
  AssistantMetadata,
  AssistantPush,
  CompanionMessage,
  CompanionThread,
  DiaryEntry,
} from './companion';
export type {
  ConversationRequest,
  CreateChatRequest,
  PrepareChatRequest,
  ServerChatMessage,
  ServerScenario,
} from './conversation';
export type {
  ChallengeQuestion,
  ChallengeRankEntry,
  ChallengeStats,
  ChallengeSubmission,
  DailyBonusInfo,
  DailyTaskItem,
  DailyTaskList,
  TodayChallenge,
  XpAwardResult,
} from './dailyGoals';
export type {
  AchievementNotification,
  InvitationRecord,
  InvitationStats,
  LeaderboardEntry,
  LeaderboardPeriod,
  LeaderboardType,
  UserLevel,
  XpAction,
} from './engagement';
export type {
  ExamPaper,
  ExamQuestion,
  ExamSubmission,
  ExamType,
  ExamTypeStats,
  LearningPathData,
  PathRecommendation,
} from './exams';
export { ADVENTURE_RESPOND, type AdventureReply, type AdventureRequest } from './exercises';
export type {
  GrammarCategoryProgress,
  GrammarCommonError,
  GrammarExample,
  GrammarExplanation,
  GrammarExplanationReply,
  GrammarLesson,
  GrammarPointProgress,
  GrammarPracticeQuestion,
  GrammarQuestion,
  GrammarScore,
  GrammarSections,
  GrammarUsage,
  SmartTip,
} from './grammar';
export type {
  ListeningMaterial,
  ListeningMaterialDetail,
  ListeningProgress,
  ListeningQuizQuestion,
  ListeningResult,
  ListeningSentence,
} from './listening';
export type {
  ArticleFilters,
  ArticleMonth,
  ArticlePage,
  AudioTimestamp,
  ContentLevel,
  ExplanationTimestamp,
  FullArticle,
  IntensiveArticle,
  IntensiveParagraph,
  KeyVocabularyItem,
  QuizAnswer,
  ReadingArticle,
  ReadingProgress,
  ReadingQuizQuestion,
} from './reading';
export type { DailyGreeting, FeedbackReport, UploadedFile, VersionInfo } from './service';
export type {
  AssessedWord,
  AssessmentRequest,
  Character,
  PronunciationResult,
  SpeechRequest,
} from './speech';
export type {
  ConversationEvaluation,
  EpisodeConfig,
  EpisodeProgress,
  EvaluationRequest,
  LearningPoint,
  StoryAnswer,
  StoryEpisode,
  StoryLine,
  StoryLineChapter,
  StoryOption,
  StoryProgress,
  StoryQuestion,
  StoryScriptLine,
} from './stories';
export type {
  DailyCounts,
  LearningPushBody,
  ServerDailyStats,
  ServerDifficultWord,
  ServerFavorite,
  ServerWordProgress,
  SyncedEvent,
  SyncedPhonemeProgress,
  SyncedVocabularyTest,
  SyncPullPage,
  SyncPullReply,
  WordStatus,
} from './sync';
export type {
  AiWordLookup,
  SentenceEvaluation,
  WordCollocation,
  WordDetails,
  WordEtymology,
  WordExample,
  WordExplanationReply,
  WordExplanationRequest,
  WordInflection,
  WordMeaning,
  WordPractice,
} from './words';
