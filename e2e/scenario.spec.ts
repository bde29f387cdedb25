/*
 * Plays one chapter with the answers from its own data: `steps` joins the steps of its scenes,
 * `answer` does what a step asks for, and the loop then moves on to the summary.
 */
import { getChapter, type ScenarioStep } from '@/features/scenario/data';

import { signIn } from './signIn';
import { expect, type Page, test } from './test';

const chapter = getChapter('mia_school_ch1')!;
const steps = chapter.scenes.flatMap((scene) => scene.steps);

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** What the learner has to do before the next step comes, done right. */
async function answer(page: Page, step: ScenarioStep) {
  // Step types not named here need no answer; the loop just presses 继续.
  if (step.type === 'read_aloud') await button(page, '完成').click();
  if (step.type === 'choice' || step.type === 'listening')
    await button(page, step.options.find(({ id }) => id === step.correctOptionId)!.text).click();
  if (step.type === 'conversation') {
    // An empty message can't be sent. The first hint then serves as the reply.
    await expect(page.getByRole('button', { name: '发送' })).toBeDisabled();
    await page.getByPlaceholder('输入你的回答...').fill(step.hints[0]!);
    await button(page, '发送').click();
  }
}

test('the scenario plays from the tab of the chats to its figures and two stars', async ({
  page,
}) => {
  await signIn(page);
  await page.goto('/');
  await page.getByRole('tab', { name: /AI 对话/ }).click();
  await page.getByRole('button', { name: new RegExp(chapter.titleZh) }).click();
  for (const step of steps) {
    await answer(page, step);
    // Compares the step objects themselves, so just the last step leads to the summary, even if
    // two steps look alike.
    await button(page, step === steps.at(-1) ? '查看总结' : '继续').click();
  }
  await expect(page.getByRole('img', { name: '2 ★' })).toBeVisible();
  for (const figure of ['100理解力', '80表达力', '85发音'])
    await expect(page.getByText(figure)).toBeVisible();
  await button(page, '返回').click();
  await expect(page.getByRole('tab', { name: /AI 对话/ })).toBeVisible();
});
