/*
 * Holds the English texts of the help and feedback page as one flat table, whose type is derived
 * from the Chinese table of the same name. The Chinese module is imported for its type only, so
 * loading this one does not load the Chinese texts. Dots inside a key merely group related texts;
 * no nested objects stand behind them. The support address comes from the config and is put into
 * its answer when the module is loaded, so a caller has no value to pass for it.
 */
import { config } from '../../config';

import type { SameKeys } from '../textTypes';
import type * as zh from '../zh/help';

/**
 * Each question under `faq.` ends in "q" and has its answer under the same name ending in "a"; the
 * numbers have gaps, so they are names and not a count. Limits and facts are written out as plain
 * words and follow no constant: the 5 screenshots stand in both imageHint and errors.maxImages,
 * and have to be changed together. Answers also quote labels of the app, such as "Me → App
 * Settings", which must match the tab and screen names in shell.ts. The table has 63 texts, just
 * the minimum that i18n.test.ts asks of the Chinese family.
 */
export const helpFeedback: SameKeys<typeof zh.helpFeedback> = {
  title: 'Help & Feedback',
  faqTitle: 'FAQ',
  feedbackTitle: 'Feedback',
  feedbackPlaceholder:
    'Please describe the issue or suggestion in detail. We read every feedback carefully...',
  submit: 'Submit',
  submitSuccess: "Thank you for your feedback. We'll process it soon.",
  submitFailed: 'Submit failed. Please try again later.',
  addImage: 'Add Image',
  imageHint: 'Up to 5 screenshots (optional)',
  contactTitle: 'Contact Us',
  emailSupport: 'Email Support',
  emailSubject: 'Quillory App Feedback',
  'faqGroups.gettingStarted': 'Getting Started',
  'faqGroups.words': 'Vocabulary',
  'faqGroups.pronunciation': 'Pronunciation',
  'faqGroups.grammar': 'Grammar',
  'faqGroups.aiChat': 'AI Assistant',
  'faqGroups.accountSettings': 'Account & Settings',
  'faq.gs1q': 'How often are new articles added to Featured Foreign Press?',
  'faq.gs1a':
    'New picks arrive every day. You\'ll find them at the top of the Reading tab, and "View All" opens every earlier article.',
  'faq.gs3q': 'How is my daily streak counted?',
  'faq.gs3a':
    'Any day on which you learn or review words, practice pronunciation or study grammar counts. Miss a whole day and the streak starts over; today still has until midnight, Beijing time.',
  'faq.w1q': 'How accurate is the vocabulary test, and how long does it take?',
  'faq.w1a':
    'It takes about 5 minutes. The questions adapt to your answers, and the result shows a range that your real vocabulary lies in with 95% confidence. For a fair result, choose "Don\'t know" rather than guess.',
  'faq.w2q': 'How do I switch to another word list?',
  'faq.w2a':
    'Learn tab → tap the swap icon on your library card → choose a library → Switch to this.',
  'faq.w3q': 'Which learning modes are there for new words?',
  'faq.w3a':
    'Three. Smart starts with the words that match your level, Random shuffles the library, and A–Z goes through it alphabetically. Choose one when you tap Learn New.',
  'faq.w4q': 'When should I learn new words, and when should I review?',
  'faq.w4a':
    'If the Review card shows words, do those first: a few minutes at the right moment save you from relearning them. Then take on new ones.',
  'faq.w5q': 'How do I save a word to my favorites?',
  'faq.w5a':
    'Open the word and tap the star. Your saved words are under Learn tab → Toolbox → Favorites.',
  'faq.w6q': "What's the difference between favorites and difficult words?",
  'faq.w6a':
    'Favorites are the words you pick yourself. Hard Words, next to them in the toolbox, fills itself with the ones you answer wrongly and lets a word go after three correct answers in a row.',
  'faq.w7q': 'Will I lose my progress if I switch word lists?',
  'faq.w7a':
    'No. Progress belongs to each word, not to the list, so words you already know also count in the new library.',
  'faq.p1q': 'How do I earn pronunciation stars?',
  'faq.p1a':
    'Each sound has up to five stars. Practice it regularly and score well, and its mastery level rises, along with the stars.',
  'faq.p2q': 'What do I need for pronunciation practice?',
  'faq.p2a':
    "An internet connection, permission to use the microphone, and a reasonably quiet place. Hold the phone about a hand's width from your mouth.",
  'faq.g1q': 'How many grammar topics are there?',
  'faq.g1a':
    '69 topics in 19 units, arranged in 5 levels from the basics to advanced. Start at the top, or jump to whatever you need.',
  'faq.g2q': "What's the difference between a grammar lesson and grammar exercises?",
  'faq.g2a':
    "A lesson explains the rule first and then checks it with questions. Exercises go straight to the questions, ideal for refreshing what you've learned.",
  'faq.ai2q': 'Are my AI chats saved?',
  'faq.ai2a':
    'Yes, automatically. Open a conversation again to pick up where you left off. You can delete a scenario conversation whenever you like, and clear a character\'s chat with "New Chat".',
  'faq.as1q': 'How do I switch between Chinese and English?',
  'faq.as1a': 'Me → App Settings → App Language. "Follow System" uses your phone\'s language.',
  'faq.as2q': 'How do I switch between dark and light mode?',
  'faq.as2a': 'Me → App Settings → Theme Mode. "Follow System" changes together with your phone.',
  'faq.as3q': 'How do I bind my phone number?',
  'faq.as3a': 'Me → Account Security → Phone Number, then enter the verification code we text you.',
  'faq.as4q': 'Does my learning data sync across devices?',
  'faq.as4a':
    "Yes. Sign in with the same account and your words, favorites and progress come along. What you learn offline syncs the next time you're online.",
  'faq.as5q': 'How do I contact support?',
  'faq.as5a': `Use the feedback form on this page, or write to ${config.feedbackEmail}. We read every message.`,
  'feedbackTypes.bug': 'Bug Report',
  'feedbackTypes.feature': 'Feature Request',
  'feedbackTypes.other': 'Other',
  'errors.contentRequired': 'Please enter feedback content',
  'errors.contentTooShort': 'Feedback must be at least 10 characters',
  'errors.maxImages': 'Maximum 5 images allowed',
  'errors.uploadFailed': 'Failed to upload image',
};
