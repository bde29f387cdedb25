import { MIA } from '../server/content/stories/mia';
import { isSpoken } from '../server/content/stories/types';
import { getSoundPath } from '../server/stories/sounds';

import { createMicrophone } from './microphone';
import { signIn } from './signIn';
import { expect, type Page, test } from './test';

const [{ title, script, points }] = MIA.chapters[0]!.episodes as [
  (typeof MIA.chapters)[0]['episodes'][0],
];
const spoken = script.filter(isSpoken).map(([speaker, text]) => [speaker, text] as const);
const lines = spoken.map(([, text]) => text);
const sentence = script.flatMap((line) => ('sentence' in line ? line.sentence : []))[0]!;

const microphone = createMicrophone(sentence);
test.use({
  browserArgs: microphone.browserArgs,
  expectedErrors: [/ERR_FAILED|播放音频失败/],
});
test.beforeAll(microphone.record);

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const soundOf = (line: number) => `**${getSoundPath('mia-1', ...spoken[line]!)}`;

async function startEpisode(page: Page) {
  await page.getByRole('button', { name: new RegExp(title[0]) }).click();
  await button(page, 'Start Story').click();
}

async function choose(page: Page, option: string) {
  await button(page, option).click();
  await button(page, 'Check').click();
}

test('an episode plays from the first page to its stars, past a broken and a silent sound', async ({
  page,
}) => {
  await signIn(page);
  // Spoken in half a second: the test needn't listen to every line.
  const word = await page.request.get(getSoundPath('mia-1', 'narrator', points[0]![1]));
  const body = await word.body();
  await page.route('**/sounds/stories/**', (route) =>
    route.fulfill({ contentType: 'audio/mpeg', body }),
  );
  await page.route(soundOf(1), (route) => route.abort());
  await page.route(soundOf(3), () => {}); // never answered
  await page.goto('/');
  await page.getByRole('button', { name: /AI 剧情/ }).click();
  await page.getByText(MIA.title).click();

  await startEpisode(page);
  await expect(page.getByText(lines[0]!)).toBeVisible();
  await button(page, '关闭').click();
  await startEpisode(page);
  const answer = page.getByPlaceholder('输入消息...');
  await answer.fill("I'm lost. I'm looking for Room 12.");
  await button(page, '发送').click();
  await expect(page.getByText(/^(Excellent|Good)!$/)).toBeVisible();

  await choose(page, 'The second door on the left');
  await choose(page, "Sorry I'm late. May I come in?");
  await button(page, 'Tap to start reading').click();
  await page.waitForTimeout(5000); // the sentence, and the silence before it
  await button(page, 'Tap again to stop').click();
  await expect(page.getByText(/^🎤/)).toBeVisible();
  await expect(button(page, '查看结果')).toBeVisible();

  const shown = await page.locator('body').innerText();
  const places = lines.map((line) => shown.split(line).length === 2 && shown.indexOf(line));
  expect(places).toEqual([...places].sort((a, b) => Number(a) - Number(b)));
  expect(places).not.toContain(false);

  await button(page, '查看结果').click();
  await expect(page.getByRole('img', { name: /[23] ★/ })).toBeVisible();
  await expect(page.getByText('总计：')).toContainText(/[34]\/4/);
  await button(page, '返回章节列表').click();
  await expect(page.getByText(title[0])).toBeVisible();
});
