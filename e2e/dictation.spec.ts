/*
 * Works through the first listening text, from playback to the two scores in the list. Dictation
 * with one deliberate mistake comes first, comprehension second, and the row opened at the start
 * is read again at the end.
 */
import { LISTENING } from '../server/content/listening';

import { signIn } from './signIn';
import { expect, test } from './test';

test('a text is heard, written down and answered, and its scores stand in the list', async ({
  page,
}) => {
  const { titleZh, sentences, questions } = LISTENING[0]!;
  const press = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: true, disabled: false }).last().click();
  await signIn(page);
  await page.goto('/?screen=ListeningList');
  const row = page.getByRole('button', { name: titleZh! });
  await row.click();

  await press('1.5x');
  const player = page.getByRole('button', { name: '点击播放当前句子' });
  await player.click();
  await expect(player).toHaveAttribute('aria-pressed', 'true');
  // Turns false again without a click once the sentence has been played, so the test goes on after
  // the sound has ended.
  await expect(player).toHaveAttribute('aria-pressed', 'false');
  for (const [place, [en, zh]] of sentences.entries()) {
    // Sentence one is wrong on purpose; the others lack capitals, commas and full stops and must
    // still count as right.
    const heard = place === 0 ? 'Something else' : en.toLowerCase().replace(/[.,]/g, '');
    await page.getByPlaceholder('输入你听到的内容').fill(heard);
    await press('检查答案');
    await expect(page.getByRole('status')).toContainText(zh);
    await press(/^(下一句|完成)$/);
  }
  await expect(
    page.getByText(`共 ${sentences.length} 句，正确 ${sentences.length - 1} 句`),
  ).toBeVisible();

  await page.getByRole('tab', { name: '泛听理解' }).click();
  for (const { answer } of questions) await press(new RegExp(`^[A-D]. ${answer}$`));
  await press('提交答案');
  await expect(
    page.getByText(`共 ${questions.length} 题，答对 ${questions.length} 题`),
  ).toBeVisible();
  await press('返回');
  // One miss in seven sentences gives 6/7 = 85.7%, shown as 86%; a first text of another length
  // would need another figure.
  await expect(row).toContainText('86%');
  await expect(row).toContainText('100%');
});
