/*
 * Renders the word screens over a test database in a started session, presses their buttons by
 * accessible name and compares the words on screen. Audio and reminders are stubbed, while the
 * word service runs its real code unless a test spies on it. Before each test the database is
 * filled and the session started; afterwards the session is ended and the spies removed. Races are
 * staged by holding back one answer of the service, letting a newer one arrive, and then releasing
 * the old one.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import * as Reanimated from 'react-native-reanimated';

import { connectScreenSessions, renderScreen } from '../../../test/screens';

import { wait } from '@/async';
import { LayerHost } from '@/components/layers/LayerHost';
import { GlobalConfirm } from '@/components/overlays/GlobalConfirm';
import { addFavorite, type LocalWord, recordWrongAnswer, updateWordProgress } from '@/database';
import { createTestDatabase, wordId } from '@/database/testing/createTestDatabase';
import type { UserId } from '@/ids';
import { endSession, startSession } from '@/session';

import { WordBookScreen } from './book/WordBookScreen';
import { DifficultWordsScreen } from './difficult/DifficultWordsScreen';
import { FavoriteWordsScreen } from './favorites/FavoriteWordsScreen';
import { WordSearchScreen } from './search/WordSearchScreen';
import * as wordService from './service/wordService';

jest.mock('@/audio', () => ({
  useTTS: () => ({ isLoading: false, isPlaying: false, prepare() {}, stop() {} }),
}));
jest.mock('@/services/reminders', () => ({}));
// Copies, whose functions can be made to answer late.
jest.mock('react-native-reanimated', () => ({
  __esModule: true,
  ...jest.requireActual('react-native-reanimated'),
}));
jest.mock('./service/wordService', () => ({
  __esModule: true,
  ...jest.requireActual('./service/wordService'),
}));

const ANNA = 'anna' as UserId;
const Stack = createNativeStackNavigator();

/**
 * range(2, 'a') gives a01 and a02. The padding keeps alphabetical order equal to numerical order
 * and gives each word the shape that shownWords looks for.
 */
const range = (length: number, letter: string) =>
  Array.from({ length }, (_, i) => ({
    word: `${letter}${String(i + 1).padStart(2, '0')}`,
    tags: ['四级'],
  }));

beforeEach(async () => {
  connectScreenSessions();
  // With 20 words to a page, the 45 words of "a" need three pages and the 3 of "b" fit on one.
  await createTestDatabase([...range(45, 'a'), ...range(3, 'b')]);
  await startSession(ANNA);
});
afterEach(async () => {
  await endSession();
  jest.restoreAllMocks();
});

/**
 * The tag is the one that range gives its words, so the word book finds all 48. Waiting for the
 * first text lets a test begin with a loaded screen.
 */
async function open(view: ComponentType, firstText: string) {
  renderScreen(
    <NavigationContainer>
      <LayerHost>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Screen" component={view} initialParams={{ tag: '四级' }} />
        </Stack.Navigator>
        <GlobalConfirm />
      </LayerHost>
    </NavigationContainer>,
  );
  await screen.findByText(firstText);
}

/**
 * Gives answers still under way 50 ms to arrive, so that a test can show that nothing changes any
 * more.
 */
const settle = () => act(() => wait(50));
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Matches texts that are nothing but a letter and two digits, in the order they are drawn, so
 * headings and labels stay out.
 */
const shownWords = () => screen.queryAllByText(/^[ab]\d\d$/).map((text) => text.props.children);
/**
 * Both ends are included: words('a', 21, 40) builds a01 to a40 and drops the first 20.
 */
const words = (letter: string, from: number, to: number) =>
  range(to, letter)
    .slice(from - 1)
    .map(({ word }) => word);
const expectWords = (expected: string[]) => waitFor(() => expect(shownWords()).toEqual(expected));

/** Lets the next answer of an operation wait until the returned function is called. */
function holdNextAnswer(name: 'getWordsByLetter' | 'getFavoriteWordsPaged' | 'searchAllWords') {
  const service: Record<typeof name, (...args: never[]) => Promise<LocalWord[]>> = wordService;
  const read = service[name];
  let release = () => {};
  const held = new Promise<void>((resolve) => (release = resolve));
  // The real read is finished before the wait, so what arrives late is the answer as it stood when
  // asked. Only the next call is held. If the function was spied on before, `read` is that spy,
  // whose one-time replacement is used up by then, so the call goes through to the real function.
  jest.spyOn(service, name).mockImplementationOnce(async (...args) => {
    const answer = await read(...args);
    await held;
    return answer;
  });
  return async () => {
    release();
    await settle();
  };
}

describe('the word book', () => {
  it('shows the first page of the letter pressed last, whatever is answered last', async () => {
    await open(WordBookScreen, 'a01');
    press('下一页');
    await expectWords(words('a', 21, 40));
    const answerA = holdNextAnswer('getWordsByLetter');
    press('A');
    press('B');
    await expectWords(words('b', 1, 3));
    // The first page of "a" arrives only now, after "b" is on screen, and must not replace it.
    await answerA();
    expect(shownWords()).toEqual(words('b', 1, 3));
    expect(screen.getByText('共 3 个单词')).toBeVisible();
    // Pressing the chosen letter again lifts the filter: 45 + 3 = 48 words, from the first page
    // on.
    press('B');
    await expectWords(words('a', 1, 20));
    expect(screen.getByText('共 48 个单词')).toBeVisible();
  });

  it('calls learned words "learning", and marks chosen ones of several pages as mastered', async () => {
    await updateWordProgress(ANNA, wordId('a01'), { status: 'learned' }, null);
    await updateWordProgress(ANNA, wordId('a02'), { status: 'mastered' }, null);
    await open(WordBookScreen, 'a01');
    const choose = (filter: string) => fireEvent.press(screen.getByRole('tab', { name: filter }));
    choose('学习中');
    await expectWords(['a01']);
    choose('全部');
    await expectWords(words('a', 1, 20));

    press('多选');
    // a02 is mastered already, so it cannot be chosen for marking.
    expect(screen.getByRole('checkbox', { name: /^a02/ })).toBeDisabled();
    fireEvent.press(screen.getByRole('checkbox', { name: /^a01/ }));
    press('下一页');
    // The choice of a01 has to outlast the change of page, or the question would speak of 1 word
    // instead of 2.
    fireEvent.press(await screen.findByRole('checkbox', { name: /^a21/ }));
    press('标记为已掌握');
    screen.getByText('标记 2 个词为已掌握？');
    press('确认');
    // The checkboxes go away once the marking is done, which shows that choosing has ended.
    await waitFor(() => expect(screen.queryByRole('checkbox')).toBeNull());
    choose('已掌握');
    await expectWords(['a01', 'a02', 'a21']);
    choose('学习中');
    expect(await screen.findByText('共 0 个单词')).toBeVisible();
  });
});

it('finds a word however it is typed, and by its forms', async () => {
  // Takes the place of the 48 words with three that differ in kind: one with an inflected form,
  // one with a hyphen and a plain one.
  await createTestDatabase([
    { word: 'go', inflections: ['went'] },
    { word: 'ice-cream' },
    { word: 'apple' },
  ]);
  await open(WordSearchScreen, '输入单词开始搜索');
  for (const [typed, word] of [
    ['went', 'go'],
    ['ice cream', 'ice-cream'],
    ['apple，', 'apple'],
    ['ＡＰＰＬＥ', 'apple'],
  ] as const) {
    fireEvent.changeText(screen.getByLabelText('搜索单词...'), typed);
    expect(await screen.findByText(word)).toBeVisible();
  }
});

describe('the favourites', () => {
  it('go back a page with the last word of a page, and drop late pages', async () => {
    // The screen begins anew when it is given another function.
    jest.spyOn(wordService, 'getFavoriteWordsPaged');
    // 21 favourites make a full page, a21 down to a02, and a second page with a01 alone.
    for (const word of words('a', 1, 21)) {
      await addFavorite(wordId(word), ANNA, null);
      await wait(2); // The latest comes first.
    }
    await open(FavoriteWordsScreen, 'a21');
    const answerSecond = holdNextAnswer('getFavoriteWordsPaged');
    // The second page is asked for and left again before its answer comes; that answer must not
    // push the first page aside.
    press('下一页');
    press('上一页');
    await settle();
    await answerSecond();
    expect(shownWords()[0]).toBe('a21');

    press('下一页');
    await expectWords(['a01']);
    // Finds exactly one such button, since a01 is alone on its page. With it gone 20 words are
    // left, which fit on one page, so there is no next page to offer.
    press('取消收藏');
    await waitFor(() => expect(shownWords()[0]).toBe('a21'));
    expect(screen.queryByRole('button', { name: '下一页' })).toBeNull();
  });

  it('lose only one word to a double tap, which hits the next word that has moved up', async () => {
    for (const word of ['a01', 'a02', 'a03']) await addFavorite(wordId(word), ANNA, null);
    await open(FavoriteWordsScreen, 'a01');
    // Both buttons are looked up before the first press, and nothing is awaited between the
    // presses, as in a quick double tap.
    const stars = screen.getAllByRole('button', { name: '取消收藏' });
    fireEvent.press(stars[0]!);
    fireEvent.press(stars[1]!);
    await waitFor(() => expect(shownWords()).toHaveLength(2));
    await settle();
    expect(shownWords()).toHaveLength(2);
  });
});

describe('the difficult words', () => {
  it('keep the next word open after one was marked as mastered in its sheet', async () => {
    // Returns the end value at once but reports the end only after the real duration, so a closing
    // sheet still takes its time and can overlap with the next one.
    jest.spyOn(Reanimated, 'withTiming').mockImplementation(((
      to: number,
      { duration = 0 } = {},
      callback,
    ) => {
      setTimeout(() => callback?.(true), duration);
      return to;
    }) as typeof Reanimated.withTiming);
    for (const word of ['b01', 'b02']) await recordWrongAnswer(wordId(word), ANNA, null);
    await open(DifficultWordsScreen, 'b01');
    press(/^b01/);
    fireEvent.press(await screen.findByRole('button', { name: '标记为已掌握' }));
    press('确认');
    await expectWords(['b02']);
    press(/^b02/);
    const sheet = screen.getByLabelText('b02');
    // The sheet of b02 was looked up before the wait, so this checks that the very same one
    // outlives the end of the first.
    await act(() => wait(400)); // The first sheet would have left by now.
    expect(within(sheet).getByRole('heading', { name: 'b02' })).toBeVisible();
  });

  it('are read once for another order', async () => {
    for (const word of ['b02', 'b01']) await recordWrongAnswer(wordId(word), ANNA, null);
    const read = jest.spyOn(wordService, 'getDifficultWordsPaged');
    await open(DifficultWordsScreen, 'b01');
    fireEvent.press(screen.getByRole('radio', { name: '字母顺序' }));
    await expectWords(['b01', 'b02']);
    await settle();
    // One read for opening the screen and one for the new order; settling first gives a needless
    // third read the time to show up.
    expect(read).toHaveBeenCalledTimes(2);
  });
});

it('finds what was typed last, and never shows a word that begins otherwise', async () => {
  await open(WordSearchScreen, '输入单词开始搜索');
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('搜索单词...'), text);
  const answerA = holdNextAnswer('searchAllWords');
  type('a');
  // The search for "a" has to reach the service before the text changes, or the held answer would
  // be that of "b".
  await act(() => wait(350));
  // Blanks around the text and capitals make no difference: this finds b01 to b03.
  type(' B ');
  await expectWords(words('b', 1, 3));
  await answerA();
  expect(shownWords()).toEqual(words('b', 1, 3));
  type('b0');
  type('b02');
  // Checked without waiting: words already on screen that do not begin with the new text have to
  // go at once.
  expect(shownWords()).toEqual(['b02']);
  type('b02x');
  expect(await screen.findByText('没有找到匹配的单词')).toBeVisible();
  // Blanks alone count as nothing typed, so the opening hint is back at once.
  type('  ');
  expect(screen.getByText('输入单词开始搜索')).toBeVisible();
});
