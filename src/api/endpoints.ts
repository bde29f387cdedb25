/** Every path of the API server, relative to its origin. */
export const ENDPOINTS = {
  // Service
  HEALTH: '/health',
  SPEECH_ASR: '/api/asr/recognize',
  VERSION_CHECK: '/api/version/check',
  FEEDBACK: '/api/feedback',
  GREETING_DAILY: '/api/greeting/daily',
  UPLOAD_SINGLE: '/api/upload/single',

  // Authentication
  AUTH_TOKEN_REFRESH: '/api/auth/token/refresh',
  AUTH_TOKEN_VERIFY: '/api/auth/token/verify',
  AUTH_PHONE_SEND_CODE: '/api/auth/phone/send-code',
  AUTH_LOGIN_PHONE: '/api/auth/login/phone',
  AUTH_LOGIN_WECHAT: '/api/auth/login/wechat',
  AUTH_LOGIN_CARRIER: '/api/auth/login/carrier',

  // User account
  USER_PROFILE: '/api/user/profile',
  USER_BIND_PHONE: '/api/user/bindPhone',
  USER_BIND_PHONE_SEND_CODE: '/api/user/bindPhone/sendCode',
  USER_BIND_WECHAT: '/api/user/bindWechat',

  // Words
  WORDS_LEARN: '/api/words/learn',
  WORDS_DETAIL: '/api/words/detail',
  WORDS_DETAILS_BATCH: '/api/words/details/batch',
  WORDS_TAGS: '/api/words/tags/list',
  WORDS_TODAY: '/api/words/today',
  WORDS_PROGRESS_LEARNED: '/api/words/progress/learned',
  WORDS_PROGRESS_MASTERED: '/api/words/progress/mastered',
  WORDS_DOWNLOAD: '/api/words/download',
  WORDS_LOOKUP: '/api/words/lookup',
  WORDS_PRACTICES_BATCH: '/api/words/practices/batch',
  WORDS_SENTENCE_CHALLENGE: '/api/words/sentence-challenge',

  // Favourites
  WORDS_FAVORITES: '/api/words/favorites',
  WORDS_FAVORITES_COUNT: '/api/words/favorites/count',
  WORDS_FAVORITES_CHECK: '/api/words/favorites/check',

  // Difficult words
  WORDS_DIFFICULT: '/api/words/difficult',
  WORDS_DIFFICULT_COUNT: '/api/words/difficult/count',
  WORDS_DIFFICULT_WRONG: '/api/words/difficult/wrong',
  WORDS_DIFFICULT_CORRECT: '/api/words/difficult/correct',
  WORDS_DIFFICULT_REMOVE: '/api/words/difficult',
  WORDS_DIFFICULT_CLEAR: '/api/words/difficult/all',

  // Synchronisation and statistics
  WORD_PROGRESS_SYNC: '/api/words/progress/sync',
  FAVORITES_SYNC: '/api/words/favorites/sync',
  DIFFICULT_SYNC: '/api/words/difficult/sync',
  STATS_SYNC: '/api/stats/sync',
  STATS_PUSH: '/api/stats/push',
  STATS_EVENTS: '/api/stats/events',
  DAILY_STATS_SYNC: '/api/stats/daily-stats/sync',
  TODAY_EVENTS_SYNC: '/api/stats/today-events/sync',
  VOCABULARY_TESTS_SYNC: '/api/stats/vocabulary-tests/sync',
  VOCABULARY_TESTS_PUSH: '/api/stats/vocabulary-tests/push',
  PHONEME_PROGRESS_SYNC: '/api/phonemes/progress/sync',
  PHONEME_PROGRESS_PUSH: '/api/phonemes/progress/push',

  // Characters and speech
  CHARACTERS: '/api/characters',
  TTS_VOICES: '/api/tts/voices',
  TTS_SYNTHESIZE: '/api/tts/synthesize',
  TTS_TRANSLATE: '/api/tts/translate',
  PRONUNCIATION_ASSESS: '/api/pronunciation/assess',
  PRONUNCIATION_HEALTH: '/api/pronunciation/health',

  // Scenario conversation
  CHAT_SCENARIOS: '/api/chat/scenarios',
  CHAT_PREPARE: '/api/chat/prepare',
  CHAT_SESSIONS: '/api/chat/sessions',
  CHAT_WORD_EXPLANATION: '/api/chat/word/explanation',
  CHAT_TRANSLATE: '/api/chat/translate',
  STORY_SESSIONS: '/api/chat/story/sessions',

  // Companions
  COMPANION_MEM0_THREADS: '/api/companion-mem0/threads',

  // Assistant
  ASSISTANT_CHAT: '/api/assistant/chat',
  ASSISTANT_MESSAGES: '/api/assistant/messages',
  ASSISTANT_PUSHES: '/api/assistant/pushes',
  ASSISTANT_PUSHES_READ: '/api/assistant/pushes/read',
  ASSISTANT_MEMORY: '/api/assistant/memory',

  // Speaking diary
  DIARY_TOPIC: '/api/diary/topic',
  DIARY_CREATE: '/api/diary',
  DIARY_LIST: '/api/diary/list',
  DIARY_ANALYZE: '/api/diary/analyze',

  // Stories
  STORY_LIST: '/api/story/list',
  STORY_PROGRESS: '/api/story/progress',
  STORY_DETAIL: '/api/story',
  STORY_EPISODES: '/api/story/episodes',
  STORY_EVALUATE: '/api/story/evaluate',

  // Phonemes
  PHONEMES: '/api/phonemes',
  PHONEME_PRACTICE_DONE: '/api/phonemes/practice-done',

  // Grammar
  GRAMMAR_CATEGORIES: '/api/grammar/categories',
  GRAMMAR_POINTS: '/api/grammar/points',
  GRAMMAR_SUBMIT: '/api/grammar/practice/submit',
  GRAMMAR_LESSON_SUBMIT: '/api/grammar/lesson/submit',
  GRAMMAR_PROGRESS: '/api/grammar/progress',

  // Exercises
  EXERCISE_GENERATE: '/api/exercise/generate',
  EXERCISE_EXPLAIN: '/api/exercise/explain',

  // Reading
  READING_ARTICLES: '/api/reading/articles',
  READING_PROGRESS: '/api/reading/progress',
  READING_DAILY: '/api/reading/daily',
  ANNIE_LESSONS: '/api/annie/lessons',

  // Classics
  CLASSICS_BOOKS: '/api/classics/books',
  CLASSICS_BOOKS_DAILY: '/api/classics/books/daily',
  CLASSICS_PROGRESS_ALL: '/api/classics/progress',
  CLASSICS_PROGRESS_RECENT: '/api/classics/progress/recent',

  // Listening
  LISTENING_MATERIALS: '/api/listening/materials',
  LISTENING_PROGRESS: '/api/listening/progress',

  // Achievements and XP
  ACHIEVEMENT_LEVEL: '/api/achievement/level',
  ACHIEVEMENT_LIST: '/api/achievement/list',
  ACHIEVEMENT_XP: '/api/achievement/xp',
  ACHIEVEMENT_CHECK: '/api/achievement/check',
  ACHIEVEMENT_NOTIFICATIONS: '/api/achievement/notifications',
  ACHIEVEMENT_NOTIFICATIONS_READ: '/api/achievement/notifications/read',
  ACHIEVEMENT_DAILY_BONUS: '/api/achievement/daily-bonus',
  ACHIEVEMENT_SHOWCASE: '/api/achievement/showcase',
  ACHIEVEMENT_LEADERBOARD: '/api/achievement/leaderboard',

  // Daily challenge
  DAILY_CHALLENGE_TODAY: '/api/daily-challenge/today',
  DAILY_CHALLENGE_SUBMIT: '/api/daily-challenge/submit',
  DAILY_CHALLENGE_LEADERBOARD: '/api/daily-challenge/leaderboard',
  DAILY_CHALLENGE_MY_STATS: '/api/daily-challenge/my-stats',

  // Tasks
  TASKS_DAILY: '/api/tasks/daily',
  TASKS_CLAIM: '/api/tasks',
  TASKS_DAILY_BONUS: '/api/tasks/daily-bonus',

  // Leaderboard
  LEADERBOARD: '/api/leaderboard',
  LEADERBOARD_RANK: '/api/leaderboard/rank',

  // Learning path and exams
  LEARNING_PATH: '/api/learning-path',
  EXAM_TYPES: '/api/exam/types',
  EXAM_GENERATE: '/api/exam/generate',
  EXAM_SUBMIT: '/api/exam/submit',
  EXAM_RECORDS: '/api/exam/records',

  // Invitations
  INVITATION_CODE: '/api/invitation/code',
  INVITATION_APPLY: '/api/invitation/apply',
  INVITATION_LIST: '/api/invitation/list',
  INVITATION_STATS: '/api/invitation/stats',

  // Community
  COMMUNITY_POSTS: '/api/community/posts',

  // Follows
  FOLLOW: '/api/follow',
  FOLLOW_FOLLOWING: '/api/follow/following',
  FOLLOW_FOLLOWERS: '/api/follow/followers',
  FOLLOW_MUTUAL: '/api/follow/mutual',
  FOLLOW_SEARCH: '/api/follow/search',
} as const;

/**
 * The union of the names in ENDPOINTS, such as 'HEALTH', and not of the paths, such as '/health'.
 * It is derived from the object, so an added, renamed or removed entry changes it at once, and
 * code that still uses an old name no longer compiles. `ENDPOINTS[key]` leads from a name to its
 * path, but the way back is not unique: WORDS_DIFFICULT and WORDS_DIFFICULT_REMOVE share
 * '/api/words/difficult', so a path alone cannot tell which entry was meant.
 */
export type EndpointKey = keyof typeof ENDPOINTS;
