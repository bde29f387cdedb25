import type { Page } from '@playwright/test';

import { getWrittenPractices } from '../server/content/wordPractices';
import { placeSentences } from '../tools/words/placeSentences';
import { readDictionary, type WordWithSentences } from '../tools/words/readDictionary';

const pieces = (page: Page) => page.locator('[role=button][aria-pressed]:visible');
const checkSpelling = (page: Page) => page.getByRole('button', { name: '检查拼写' });

/** Puts a word, or what is missing of it, together from the pieces on the page. */
export async function spellWord(page: Page, word: string) {
  for (const at of findPlaces(word, await pieces(page).allInnerTexts()))
    await pieces(page).nth(at).click();
  await checkSpelling(page).click();
}

/** Knows the answers to a review's questions about these words. */
export function createReviewer(words: readonly string[]) {
  const entries = readDictionary(new Set(words.map((word) => word.toLowerCase())));

  /** A written question says whether the word is used rightly; its other kind asks for the word. */
  const writtenAbout = (entry: WordWithSentences, text: string) =>
    getWrittenPractices(entry, Math.random).find(
      (item) => 'sentenceCn' in item && text.includes(item.sentenceCn),
    );

  /** Options that are right for this word, whatever is asked. */
  const rightAnswers = ({ word, meaningCn, meanings, collocations }: WordWithSentences) =>
    new Set([
      word,
      meaningCn,
      ...meanings.map(({ cn }) => cn.split('；').slice(0, 2).join('；')),
      ...collocations.map(({ pattern }) => pattern),
    ]);

  function findAskedWord(text: string): WordWithSentences {
    const isAsked = (entry: WordWithSentences) =>
      placeSentences(entry)
        .flatMap(({ sentence }) => sentence ?? [])
        .concat(entry.sentences)
        .some(({ en, cn }) => text.includes(cn) || text.includes(en)) ||
      !!writtenAbout(entry, text);
    const found = entries.find(isAsked);
    if (!found) throw new Error(`No word for this question:\n${text}`);
    return found;
  }

  return {
    /** Answers the question on the page; wrongly when it is about `unknownWord` and its meaning. */
    async answer(page: Page, unknownWord: string) {
      const text = await page.locator('body').innerText();
      const entry = findAskedWord(text);
      if (await checkSpelling(page).isVisible()) {
        const isGiven = text.includes('补全翻译') && entry.word.length > 2;
        return spellWord(page, entry.word.slice(isGiven ? 1 : 0));
      }
      const written = writtenAbout(entry, text);
      const right =
        written?.type === 'usage_judge'
          ? new Set([written.isCorrect ? '正确' : '错误'])
          : rightAnswers(entry);
      const isUnknown = entry.word === unknownWord && text.includes('选出正确的释义');
      for (const option of await page.getByRole('button').all()) {
        // Without its pictogram, which is a letter too.
        const name = (await option.innerText()).replace(/\p{Private_Use}/gu, '').trim();
        if (!name || ['上一题', '下一题'].includes(name)) continue;
        if (right.has(name) !== isUnknown) return option.click();
      }
      throw new Error(`No answer to this question:\n${text}`);
    },
  };
}

/** The places of the pieces that make up the word. */
function findPlaces(word: string, texts: readonly string[]): number[] {
  const extend = (places: number[]): number[] | null => {
    const spelled = places.map((at) => texts[at]).join('');
    if (spelled === word) return places;
    if (!word.startsWith(spelled)) return null;
    for (const at of texts.keys()) {
      const longer = places.includes(at) ? null : extend([...places, at]);
      if (longer) return longer;
    }
    return null;
  };
  const places = extend([]);
  if (!places) throw new Error(`"${word}" can't be made of ${texts.join()}`);
  return places;
}
