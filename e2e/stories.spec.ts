/*
 * Plays the first episode of a story with answers taken from its script. `speakBriefly` replaces
 * the stories' sounds by one short word, and `playEpisode` answers well or badly as it is told.
 * One test breaks two sounds and checks the order of the lines; the other cuts the connection and
 * checks that the best result is kept, on the page and on the server.
 */
import type { ApiResponse, StoryProgress } from '@/api';

import { MIA } from '../server/content/stories/mia';
import { isSpoken } from '../server/content/stories/types';
import { getSoundPath } from '../server/stories/sounds';

import { createMicrophone } from './microphone';
import { steer } from './server';
import { signIn } from './signIn';
import { expect, type Page, test } from './test';

const EPISODE = MIA.chapters[0]!.episodes[0]!;
const PROGRESS = '/api/story/progress';
const { script, points } = EPISODE;
/**
 * Keeps the pairs of speaker and text that `getSoundPath` takes.
 */
const spoken = script.filter(isSpoken).map(([speaker, text]) => [speaker, text] as const);
const lines = spoken.map(([, text]) => text);
const sentence = script.flatMap((line) => ('sentence' in line ? line.sentence : []))[0]!;

/**
 * Created while the module loads, as `test.use` needs its browser arguments; the recording is made
 * later, in `beforeAll`.
 */
const microphone = createMicrophone(sentence);
test.use({
  browserArgs: microphone.browserArgs,
  expectedErrors: [/ERR_FAILED|ERR_EMPTY_RESPONSE|播放音频失败|网络请求无响应/],
});
test.beforeAll(() => microphone.record());

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * `line` counts the spoken lines alone, not the questions between them.
 */
const soundOf = (line: number) => `**${getSoundPath('mia-1', ...spoken[line]!)}`;

/** Lets every line take half a second: a test needn't listen to them. */
async function speakBriefly(page: Page) {
  // `page.request` doesn't pass through `page.route`, so this fetches the real sound.
  const word = await page.request.get(getSoundPath('mia-1', 'narrator', points[0]![1]));
  const body = await word.body();
  await page.route('**/sounds/stories/**', (route) =>
    route.fulfill({ contentType: 'audio/mpeg', body }),
  );
}

async function openStory(page: Page) {
  await page.goto('/');
  await page.getByRole('button', { name: /AI 剧情/ }).click();
  await page.getByText(MIA.title).click();
}

async function startEpisode(page: Page) {
  await page.getByText(EPISODE.title[0]).click();
  await button(page, 'Start Story').click();
}

/** Answers every question; the first option in the script is the right one. */
async function playEpisode(page: Page, isGood = true) {
  for (const line of script) {
    if (isSpoken(line)) continue;
    if (line.type === 'conversation') {
      await page.getByPlaceholder('输入消息...').fill(isGood ? line.expected : 'I like tea.');
      await button(page, '发送').click();
    } else if (line.type === 'pronunciation') {
      // The microphone says the same sentence in a good run and a bad one, so `isGood` changes
      // nothing here.
      await button(page, 'Tap to start reading').click();
      await page.waitForTimeout(5000); // the sentence, and the silence before it
      await button(page, 'Tap again to stop').click();
    } else {
      await button(page, line.options[isGood ? 0 : 1]!).click();
      await button(page, 'Check').click();
    }
  }
  await expect(button(page, '查看结果')).toBeVisible();
}

test('every line appears once and in its order, also past a broken and a silent sound', async ({
  page,
}) => {
  await signIn(page);
  // Must come before the two routes below: Playwright asks the newest matching route first, so
  // these win over the general one for their lines.
  await speakBriefly(page);
  await page.route(soundOf(1), (route) => route.abort());
  await page.route(soundOf(3), () => {}); // never answered
  await openStory(page);
  await startEpisode(page);
  await expect(page.getByText(lines[0]!)).toBeVisible();
  // Left after the first line and started again: anything that lives on from the first run would
  // make a line appear twice.
  await button(page, '关闭').click();
  await startEpisode(page);
  await playEpisode(page);
  const shown = await page.locator('body').innerText();
  // A line found exactly once splits the text into two parts. Missing, it leaves one, and twice,
  // it makes three; both become -1. This needs lines of which none is part of another.
  const places = lines.map((line) => (shown.split(line).length === 2 ? shown.indexOf(line) : -1));
  expect(places).not.toContain(-1);
  expect(places).toEqual([...places].sort((a, b) => a - b));
});

test('stars arrive although the connection broke, and a worse run takes none away', async ({
  page,
}) => {
  test.slow(); // two whole episodes
  const { user, tokens } = await signIn(page);
  await speakBriefly(page);
  await openStory(page);
  await startEpisode(page);
  // Limited to this user and to POST, so tests running at the same time and the reading of
  // progress are spared.
  await steer(page).addFault({ path: PROGRESS, method: 'POST', kind: 'cut', userId: user.id });
  await playEpisode(page);
  await button(page, '查看结果').click();
  await expect(page.getByRole('img', { name: '3 ★' })).toBeVisible();
  await expect(page.getByText('总计：4/4 正确')).toBeVisible();

  // Loads the page anew, so the stars must have outlived the last one.
  await openStory(page);
  const stars = page.getByRole('img', { name: '3/3' });
  await expect(stars).toBeVisible();
  await startEpisode(page);
  await playEpisode(page, false);
  await button(page, '查看结果').click();
  await expect(page.getByRole('img', { name: '1 ★' })).toBeVisible();
  await button(page, '返回章节列表').click();
  await expect(stars).toBeVisible();
  await expect(async () => {
    const reply = await page.request.get(PROGRESS, {
      headers: { authorization: `Bearer ${tokens.accessToken}` },
    });
    const { data } = (await reply.json()) as ApiResponse<StoryProgress>;
    // The list has to hold exactly this one entry: the second run neither lowers the stars nor
    // adds an entry of its own.
    expect(data?.mia).toMatchObject([{ episodeId: 'mia-1', stars: 3 }]);
  }).toPass();
});
