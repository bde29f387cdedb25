/*
 * Tests the chats with the companion characters: opening them, typing, speaking and reading back.
 * Held requests put answers into a chosen order, so that one can arrive while another character's
 * chat is open. Progress is mostly read from the number of translate buttons, one for each answer,
 * with the character's greeting counted as the first.
 */
import { isRecognizerInstalled } from '../server/speech/recognizer';

import { hold } from './hold';
import { createMicrophone } from './microphone';
import { steer } from './server';
import { signIn } from './signIn';
import { expect, type Page, test } from './test';

const THREADS = '/api/companion-mem0/threads';
const microphone = createMicrophone('I like to play football.');
test.use({ browserArgs: microphone.browserArgs });
test.beforeAll(() => microphone.record());

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page) => page.getByPlaceholder('输入消息...');

async function openChat(page: Page, character: string) {
  await page.getByRole('tab', { name: /AI 对话/ }).click();
  await button(page, character).click();
  await expect(page.getByRole('heading', { name: character })).toBeVisible();
}

async function say(page: Page, text: string) {
  await field(page).fill(text);
  await button(page, '发送').click();
  // Only a div counts, so a text area that still holds the text can't pass for the sent message.
  await expect(page.getByText(text, { exact: true }).and(page.locator('div'))).toBeVisible();
  await expect(field(page)).toHaveValue('');
}

/** From the oldest to the newest; every answer has a button to hear it. */
const countAnswers = (page: Page) => page.getByRole('button', { name: '翻译' });

test('an answer stays with its character, through a change of partner and a restart', async ({
  page,
}) => {
  await signIn(page);
  await page.goto('/');
  // The request must be held before the tap that sends it, or the connecting message might be gone
  // before it is seen.
  const openThread = await hold(page, `**${THREADS}`);
  await page.getByRole('tab', { name: /AI 对话/ }).click();
  await button(page, 'Mia').click();
  await expect(page.getByText('正在连接...')).toBeVisible();
  openThread();
  await expect(countAnswers(page)).toHaveCount(1);

  const answerAsMia = await hold(page, `**${THREADS}/mia/messages`);
  await say(page, 'My name is Lin.');
  await expect(page.getByText('正在输入...')).toBeVisible();
  await button(page, '返回').click();
  await openChat(page, 'Alex');
  await expect(countAnswers(page)).toHaveCount(1);
  // Listening starts before the answer is released. Awaiting it afterwards makes sure that Mia's
  // answer has reached the browser while Alex's chat is open.
  const answer = page.waitForResponse(`**${THREADS}/mia/messages`);
  answerAsMia();
  await answer;
  await say(page, 'Where are you?');
  // The greeting and Alex's own answer make two; a third would be Mia's in the wrong chat.
  await expect(countAnswers(page)).toHaveCount(2);
  await expect(page.getByText('My name is Lin.')).toBeHidden();

  await page.reload();
  await openChat(page, 'Mia');
  // Mia's answer, which arrived while her chat was closed, must be there after the reload.
  await expect(countAnswers(page)).toHaveCount(2);
  const question = await page.getByText('My name is Lin.').boundingBox();
  const reply = await countAnswers(page).first().boundingBox(); // the newest comes first
  // A larger y lies further down, so the answer stands below the question although it comes
  // earlier in the document.
  expect(reply!.y).toBeGreaterThan(question!.y);
});

test.describe(() => {
  test.use({ expectedErrors: [/初始化线程失败: Refused/] });
  test('a character who can not be asked opens no chat, and the next tap asks again', async ({
    page,
  }) => {
    const { user } = await signIn(page);
    await page.goto('/');
    // Bound to this learner, so that tests running alongside are not disturbed.
    await steer(page).addFault({ path: THREADS, kind: 'unsuccessful', userId: user.id });
    await page.getByRole('tab', { name: /AI 对话/ }).click();
    await button(page, 'Mia').click();
    await expect(page.getByText('加载失败')).toBeVisible();
    await expect(page.getByText('正在连接...')).toBeHidden();
    await expect(page.getByRole('heading', { name: 'AI 对话' })).toBeVisible();
    // The failed attempt must leave nothing behind that keeps a second tap from opening the chat.
    await button(page, 'Mia').click();
    await expect(countAnswers(page)).toHaveCount(1);
  });
});

test('a held button sends what was said; a new chat still knows the learner', async ({ page }) => {
  await signIn(page);
  await page.goto('/');
  await openChat(page, 'Emma');
  await expect(countAnswers(page)).toHaveCount(1);
  // This draft is not sent. It has to survive the change to voice and back, which is checked
  // below.
  await field(page).fill('Typed before');
  await button(page, '改用语音').click();
  await microphone.speak(page);
  const heard = isRecognizerInstalled() ? /play football/i : /I like to/;
  await expect(page.getByText(heard)).toBeVisible();
  await expect(countAnswers(page)).toHaveCount(2);
  await button(page, '改用键盘').click();
  await expect(field(page)).toHaveValue('Typed before');

  await say(page, 'My name is Lin.');
  // One greeting, one answer to the spoken sentence and one to the name.
  await expect(countAnswers(page)).toHaveCount(3);
  await button(page, '更多').click();
  await page.getByText('清空当前记录，重新开始').click();
  await button(page, '开启新聊天').last().click();
  await expect(page.getByText('说点什么吧，Emma 在等你')).toBeVisible();
  await button(page, '返回').click();
  await openChat(page, 'Emma');
  // The old messages were cleared, so the name can only come from what the character says in the
  // new chat.
  await expect(page.getByText(/Lin/)).toBeVisible();
});

test('a long chat opens at its end, and stays where the learner reads while answers come', async ({
  page,
}) => {
  await signIn(page);
  await page.goto('/?screen=ChatBench&messages=2000');
  const newest = page.getByText('We lost, but I don’t mind. (2000)');
  await expect(newest).toBeInViewport();
  await field(page).fill('Hello there');
  await button(page, '发送').click();
  await expect(page.getByText('正在输入...')).toBeInViewport();

  const devtools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y = 0) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : [{ x: 195, y }],
    });
  await touch('touchStart', 200);
  for (let y = 250; y <= 700; y += 50) await touch('touchMove', y);
  // The pause before lifting the finger takes away the momentum. A list still running would change
  // the position measured next.
  await page.waitForTimeout(100); // a finger at rest: the list doesn't run on
  await touch('touchEnd');
  const read = page.getByText('It was good, thank you.', { exact: false }).first();
  const before = await read.boundingBox();
  await expect(page.getByText('正在输入...')).toBeHidden();
  await expect(page.getByText('Really? Tell me more!')).toBeAttached();
  // The box must be the same to the pixel, although the typing sign has gone and an answer has
  // been added below. That answer is merely attached, since it may lie out of view.
  expect(await read.boundingBox()).toEqual(before);

  await field(page).fill('Back to the end');
  await button(page, '发送').click();
  // Sending a message of one's own, unlike receiving one, brings the list back to its end.
  await expect(page.getByText('Back to the end', { exact: true }).last()).toBeInViewport();
});
