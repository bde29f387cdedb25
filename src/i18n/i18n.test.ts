/*
 * Checks the i18n object in use and then the text tables themselves. The first tests switch
 * languages, fill in values and look up keys; the later ones flatten both languages into pairs of
 * key and text and compare them, to catch missing, misnamed or unwritten texts. The i18n object is
 * shared by all tests, so each one leaves it in Chinese for the next.
 */
import * as englishTranslations from './en';
import { i18n } from './i18n';
import { languageOfTag } from './language';
import type { PlainTextKey } from './textTypes';
import * as chineseTranslations from './zh';

// The promise is returned, so the next test waits until the switch back is done.
afterEach(() => i18n.changeLanguage('zh-CN'));

test('the device language decides: English where it is English, else Chinese', () => {
  const tags = ['zh-Hans-CN', 'en', 'en-GB', 'zh-Hant-TW', 'fr-FR', ''];
  expect(tags.map(languageOfTag)).toEqual(['zh-CN', 'en', 'en', 'zh-CN', 'zh-CN', 'zh-CN']);
});

test('texts follow the language and take values as they are', async () => {
  // "$&" has a special meaning in a replacement string, and "{{name}}" looks like a placeholder;
  // both must come out of the value unchanged.
  expect(i18n.t('home.greeting', { name: '<Li> & $& {{name}}' })).toBe('你好，<Li> & $& {{name}}');
  await i18n.changeLanguage('en');
  expect(i18n.t('home.greeting', { name: 'Li' })).toBe('Hello, Li');
  // Only a count of 1 takes the singular; 0 is plural like 2.
  expect([0, 1, 2].map((count) => i18n.t('words.wordsToReview', { count }))).toEqual([
    '0 words to review',
    '1 word to review',
    '2 words to review',
  ]);
  // `in` reads another language without switching to it: English is still the current one here.
  expect(i18n.in('zh-CN')('common.confirm')).toBe('确认');
  expect(i18n.t('profile.statsMonthsShort')).toHaveLength(12);
});

test('of two switches the last one counts, however long the first takes', async () => {
  // The second switch begins while the first is under way, so a late arrival of the English texts
  // must not win.
  await Promise.all([i18n.changeLanguage('en'), i18n.changeLanguage('zh-CN')]);
  expect(i18n.language).toBe('zh-CN');
});

test('a key built from data falls back to what the caller names', () => {
  expect(i18n.lookup('common.scoreLevel.good', 'good')).toBe('不错');
  expect(i18n.lookup('common.scoreLevel.odd', 'odd')).toBe('odd');
  expect(i18n.lookup('nowhere', '')).toBe('');
});

test('the compiler knows keys and placeholders', () => {
  // The cast keeps both members of the union; without it the type would narrow to "good" and only
  // one key would be checked.
  const level = 'good' as 'good' | 'fine';
  const title: PlainTextKey = 'tabs.learn';
  const texts: string[] = [i18n.t(`common.scoreLevel.${level}`), i18n.t(title)];
  expect(texts).toEqual(['不错', '学习']);
  // @ts-expect-error -- no such key
  expect(i18n.t('tabs.nothing')).toBe('tabs.nothing');
  // @ts-expect-error -- its value is missing
  i18n.t('home.greeting');
  // @ts-expect-error -- another name than the text has
  i18n.t('home.greeting', { user: 'Li' });
});

/**
 * Names once each and sorted, so neither order nor repetition counts: "{{b}} {{a}} {{b}}" gives a
 * and b. String() joins a list of texts into one.
 */
const placeholders = (text: string | readonly string[]) =>
  [...new Set([...String(text).matchAll(/\{\{(\w+)\}\}/g)].map((match) => match[1]))].sort();

/**
 * Turns { tabs: { learn: 'Learn' } } into the pair "tabs.learn" and "Learn".
 */
const entries = (tables: object): [string, string | readonly string[]][] =>
  Object.entries(tables).flatMap(([family, table]) =>
    Object.entries(table as Record<string, string | readonly string[]>).map(
      ([key, text]): [string, string | readonly string[]] => [`${family}.${key}`, text],
    ),
  );

test('both languages have the same keys and placeholders', () => {
  const english = entries(englishTranslations);
  const chinese = entries(chineseTranslations);
  // Compares the order as well, which the next step relies on when it pairs texts by position.
  expect(english.map(([key]) => key)).toEqual(chinese.map(([key]) => key));
  const different = english.filter(
    ([, text], i) => String(placeholders(text)) !== String(placeholders(chinese[i]![1])),
  );
  // The Chinese text of this one also names what was searched for.
  expect(different.map(([key]) => key)).toEqual(['wordBook.searchMatchLetter']);
});

/** "back To Story" and "Back to story" both come down to the "backToStory" of `story.backToStory`. */
const bare = (text: string) => text.replace(/[\s_]/g, '').toLowerCase();

test('no text is only the name of its key', () => {
  const chinese = new Map(entries(chineseTranslations));
  // A text counts as unwritten only if both languages repeat the key. "Submit" under `submit` is
  // fine, since its Chinese text differs.
  const unwritten = entries(englishTranslations).filter(([key, english]) => {
    const name = bare(key.slice(key.lastIndexOf('.') + 1));
    return [english, chinese.get(key)].every((text) => bare(String(text)) === name);
  });
  expect(unwritten.map(([key]) => key)).toEqual([]);
});

/** How many texts each family needs at least; some keys are built from data, where no compiler looks. */
const NEEDED = `
  app 3, celebration 3, common 26, theme 22, language 11, textStyles 5, auth 70,
  accountSecurity 17, helpFeedback 63, tabs 6, home 100, learn 77, discover 42, conversation
  147, conversationList 31, practice 17, reading 35, intensiveReading 54, dictionary 10,
  profile 47, screen 5, profileEdit 36, imageCrop 6, imagePicker 12, datePicker 3, settings
  52, voiceRecord 13, words 113, review 18, diary 17, story 36, invite 21, achievement 14,
  listening 20, community 24, exam 23, learningPath 24, leaderboard 16, follow 13, userProfile
  9, pronunciationFeedback 15, assistant 13, wordStatus 6, exercise 130, dailyTask 18,
  phonemePractice 72, splash 4, translation 37, interpretation 39, version 5, aiChats 26,
  scenario 20, storyChapter 20, storyChat 17, companion 11, permissionRationale 7, classics
  33, dailyChallenge 38, wordHome 45, vocabTest 25, levelLearn 20, sentenceChallenge 13,
  librarySelect 7, wordBook 22, wordPractice 37, wordCard 12, wordRoot 14, wordSearch 4,
  studyStats 6, pronunciation 2`;

test('no family has lost a text', () => {
  const tables: Record<string, object> = chineseTranslations;
  // Reads pairs of name and number; a line break between the two does no harm, as with
  // "conversation" and 147.
  const needed = [...NEEDED.matchAll(/([a-z]\w*)\s+(\d+)/gi)].map(([, family, count]) => [
    family!,
    count!,
  ]);
  // Makes sure that the pattern has read the whole list; a family added to it raises this number.
  expect(needed).toHaveLength(70);
  const short = needed.filter(([family, count]) => {
    // A family that is gone counts as 0 texts. The numbers are minimums, so new texts need no
    // change here.
    return Object.keys(tables[family!] ?? {}).length < Number(count);
  });
  expect(short).toEqual([]);
});
