/*
 * Describes the entrances to the app's screens as constant data, sorted into titled groups. Each
 * entrance names its target screen, an icon and two translation keys, so the words are looked up
 * by whoever draws the card and follow the language. The types tie the table to the navigation: a
 * screen that is renamed, or begins to require parameters, turns its entry here into a type error.
 */
import type { PlainTextKey } from '@/i18n';
import type { AppScreens, ScreenName } from '@/navigation/screens';

/**
 * Names of the screens that can be opened without parameters. The mapped type keeps a name if its
 * parameters may be undefined and otherwise puts `never`, and indexing by `ScreenName` gathers the
 * results into a union, where `never` vanishes. A screen typed `undefined` or `{ id: string } |
 * undefined` stays, while one typed `{ id: string }` drops out.
 */
type OpenableScreen = {
  [Name in ScreenName]: undefined extends AppScreens[Name] ? Name : never;
}[ScreenName];

/**
 * One card. `title` and `text` are keys to be translated, not words to show as they are.
 */
export interface WayIn {
  /**
   * Limited to screens that need no parameters, since an entrance has none to pass along.
   */
  screen: OpenableScreen;
  /**
   * Typed as a plain string, so a misspelt icon name isn't caught here by the compiler.
   */
  icon: string;
  title: PlainTextKey;
  text: PlainTextKey;
}

/** The entrances of everything that no other control opens. A card shows once its screen exists. */
export const WAYS_IN: readonly { title: PlainTextKey; ways: readonly WayIn[] }[] = [
  {
    title: 'discover.groupLearn',
    ways: [
      {
        screen: 'ClassicsHome',
        icon: 'auto-stories',
        title: 'discover.classicsTitle',
        text: 'discover.classicsDesc',
      },
      {
        screen: 'ListeningList',
        icon: 'headphones',
        title: 'discover.listeningTitle',
        text: 'discover.listeningDesc',
      },
      {
        screen: 'ExerciseHome',
        icon: 'extension',
        title: 'discover.exerciseTitle',
        text: 'discover.exerciseDesc',
      },
      {
        screen: 'ExamList',
        icon: 'quiz',
        title: 'discover.examTitle',
        text: 'discover.examDesc',
      },
      {
        screen: 'SentenceChallenge',
        icon: 'edit-note',
        title: 'discover.sentenceTitle',
        text: 'discover.sentenceDesc',
      },
    ],
  },
  {
    title: 'discover.groupTalk',
    ways: [
      {
        screen: 'StoryList',
        icon: 'theater-comedy',
        title: 'discover.storyTitle',
        text: 'discover.storyDesc',
      },
      {
        screen: 'ConversationList',
        icon: 'forum',
        title: 'discover.conversationTitle',
        text: 'discover.conversationDesc',
      },
      {
        screen: 'AssistantChat',
        icon: 'psychology',
        title: 'discover.assistantTitle',
        text: 'discover.assistantDesc',
      },
      {
        screen: 'SpeakingDiary',
        icon: 'record-voice-over',
        title: 'discover.diaryTitle',
        text: 'discover.diaryDesc',
      },
    ],
  },
  {
    title: 'discover.groupProgress',
    ways: [
      {
        screen: 'LearningPath',
        icon: 'route',
        title: 'discover.learningPathTitle',
        text: 'discover.learningPathDesc',
      },
      {
        screen: 'DailyChallenge',
        icon: 'bolt',
        title: 'discover.todayChallenge',
        text: 'discover.todayChallengeDesc',
      },
      {
        screen: 'DailyTask',
        icon: 'task-alt',
        title: 'discover.dailyTaskTitle',
        text: 'discover.dailyTaskDesc',
      },
      {
        screen: 'Achievement',
        icon: 'emoji-events',
        title: 'discover.achievementTitle',
        text: 'discover.achievementDesc',
      },
      {
        screen: 'Leaderboard',
        icon: 'leaderboard',
        title: 'discover.leaderboardTitle',
        text: 'discover.leaderboardDesc',
      },
      {
        screen: 'Community',
        icon: 'groups',
        title: 'discover.communityTitle',
        text: 'discover.communityDesc',
      },
      {
        screen: 'UserSearch',
        icon: 'person-search',
        title: 'discover.findUsersTitle',
        text: 'discover.findUsersDesc',
      },
      {
        screen: 'Invite',
        icon: 'card-giftcard',
        title: 'discover.inviteTitle',
        text: 'discover.inviteDesc',
      },
    ],
  },
];
