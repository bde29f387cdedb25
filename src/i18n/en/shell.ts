/*
 * Holds the English texts of the app's frame and of what many views share, one exported table for
 * each family. Each table takes its type from the Chinese table of the same name, imported as a
 * type only, so no Chinese text is loaded with it. Names in double braces are filled in by the
 * caller and have to be spelled as in the Chinese text.
 */
import type { SameKeys } from '../textTypes';
import type * as zh from '../zh/shell';

export const app: SameKeys<typeof zh.app> = {
  name: 'Quillory',
  subtitle: 'AI English Learning App',
  welcome: 'Welcome to Quillory',
};

/**
 * With level 7, "Lv.{{level}}" becomes "Lv.7".
 */
export const celebration: SameKeys<typeof zh.celebration> = {
  'levelUp.title': 'Level Up!',
  'levelUp.levelLabel': 'Lv.{{level}}',
  'levelUp.cta': 'Keep going',
};

/**
 * The endings after `scoreLevel.` are data: keys are built as `common.scoreLevel.${level}`, so
 * renaming one here also means changing the level values.
 */
export const common: SameKeys<typeof zh.common> = {
  confirm: 'Confirm',
  cancel: 'Cancel',
  back: 'Back',
  save: 'Save',
  edit: 'Edit',
  delete: 'Delete',
  copy: 'Copy',
  selectAll: 'Select All',
  deselectAll: 'Deselect All',
  loading: 'Loading...',
  error: 'Error',
  success: 'Success',
  retry: 'Retry',
  on: 'On',
  off: 'Off',
  tip: 'Tip',
  close: 'Close',
  viewPicture: 'View picture',
  somethingWentWrong: 'Something went wrong',
  unknownError: 'The app encountered an unknown error',
  serverError: 'Server is unavailable, please try again later',
  networkError: 'Network connection failed, please check your network settings',
  tooManyRequests: 'Too many requests, please try again later',
  'scoreLevel.excellent': 'Excellent',
  'scoreLevel.good': 'Good',
  'scoreLevel.fine': 'Fine',
  'scoreLevel.needsWork': 'Needs Work',
  'scoreLevel.keepTrying': 'Keep Trying',
};

/**
 * The help answers lead readers by these labels, such as "Learn tab" and "Me →", so a new label
 * needs a change in help.ts as well.
 */
export const tabs: SameKeys<typeof zh.tabs> = {
  learn: 'Learn',
  practice: 'Practice',
  reading: 'Reading',
  dictionary: 'Dictionary',
  profile: 'Me',
  aiChats: 'AI Chats',
};

export const screen: SameKeys<typeof zh.screen> = {
  appSettings: 'App Settings',
  profileEdit: 'Edit Profile',
  conversationSetup: 'New Conversation',
  conversationChat: 'Conversation',
  conversationSettings: 'Conversation Settings',
};

export const splash: SameKeys<typeof zh.splash> = {
  appNameChinese: 'Quillory',
  slogan: 'Quillory by your side, English made easy',
  subSlogan: 'AI English Learning App',
  footer: 'Powered by Orvane',
};

/**
 * en/index.ts takes up neither this family nor `restored`, so englishTranslations has no key such
 * as `elsewhere.title`.
 */
export const elsewhere: SameKeys<typeof zh.elsewhere> = {
  title: 'Quillory is open in another tab',
  message: 'You can learn in one tab at a time. That keeps your records safe.',
  useHere: 'Use it here',
};

export const restored: SameKeys<typeof zh.restored> = {
  title: 'Your records were repaired',
  message:
    'The data file on this phone was damaged. Everything that could still be read was kept, and your online learning records are being fetched. A little of what you did last may be missing.',
  confirm: 'OK',
};

/**
 * The "v" is part of the text, so the value is the bare number: "2.1.0" gives "Latest version:
 * v2.1.0".
 */
export const version: SameKeys<typeof zh.version> = {
  forceUpdateTitle: 'Important Update Required',
  optionalUpdateTitle: 'New Version Available',
  newVersion: 'Latest version: v{{version}}',
  updateNow: 'Update Now',
  later: 'Later',
};

/**
 * Camera, storage and microphone each have a title and a message of their own, and share the one
 * label `allow`.
 */
export const permissionRationale: SameKeys<typeof zh.permissionRationale> = {
  cameraTitle: 'Camera Permission',
  cameraMessage:
    'We need access to your camera to take a profile photo. You can disable this permission in system settings at any time.',
  storageTitle: 'Access Your Photo Library',
  storageMessage:
    'Allow Quillory to access your photo library so you can select a photo as your avatar.',
  micTitle: 'Microphone Permission',
  micMessage:
    'We need access to your microphone for voice recording, pronunciation assessment, and AI conversations. You can disable this permission in system settings at any time.',
  allow: 'Allow',
};

export const pronunciation: SameKeys<typeof zh.pronunciation> = {
  noSpeechDetected: "We couldn't hear you. Speak up and try again.",
  assessFailed: 'Assessment failed. Please try again.',
};

/**
 * Letting go either sends or cancels, so each outcome has its own text.
 */
export const voiceRecord: SameKeys<typeof zh.voiceRecord> = {
  holdToTalk: 'Hold to Talk',
  releaseToSend: 'Release to send',
  releaseToCancel: 'Release to cancel',
  slideUpToCancel: 'Slide up to cancel',
  tooShort: 'Recording too short',
  startFailed: 'Failed to start recording, please check microphone permission',
  stopFailed: 'Failed to stop recording',
  noText: 'No speech recognized',
  preparing: 'Preparing...',
  connecting: 'Connecting...',
  preparingHint: 'Please wait',
  showTranscript: 'Show Text',
  hideTranscript: 'Hide Text',
};
