/*
 * Lets two learners, each in a browser of their own, find and follow each other. The nickname is
 * set through the server before the page opens, so the page starts with it. The order matters: Ben
 * follows first, and so Ann is offered to follow back.
 */
import { createProfile } from './profile';
import { signIn } from './signIn';
import { expect, type Page, test } from './test';

async function signInAs(page: Page, nickname: string) {
  const { user, tokens } = await signIn(page);
  await page.request.put('/api/user/profile', {
    data: { nickname },
    headers: { Authorization: `Bearer ${tokens.accessToken}` },
  });
  await page.goto('/');
  return user;
}

async function findAndOpen(page: Page, nickname: string) {
  await page.getByRole('button', { name: /^发现用户/ }).click();
  await page.getByLabel('搜索用户昵称').fill(nickname);
  await page.getByRole('button', { name: nickname }).click();
}

test('two learners find and follow each other', async ({ page }, { project }) => {
  // The time in base 36 makes the names new in each run, so a search does not find learners left
  // by earlier ones.
  const mark = Date.now().toString(36);
  const [ann, ben] = [`Ann ${mark}`, `Ben ${mark}`];
  await signInAs(page, ann);
  // The launch options are nested in the project's settings but are expected on the same level as
  // the others, so they are taken out and spread.
  const { launchOptions, ...options } = project.use;
  const { context, close } = await createProfile({ ...options, ...launchOptions });
  const other = await context.newPage();
  await signInAs(other, ben);

  await findAndOpen(other, ann);
  await other.getByRole('button', { name: '关注', exact: true }).click();
  await expect(other.getByRole('button', { name: '已关注' })).toBeVisible();
  await expect(page.getByText(new RegExp(ben))).toBeVisible(); // she is told

  await findAndOpen(page, ben);
  await page.getByRole('button', { name: '回关' }).click();
  await expect(page.getByRole('button', { name: '互相关注' })).toBeVisible();
  await page.getByRole('button', { name: '1 粉丝' }).click();
  await expect(page.getByRole('button', { name: ann })).toBeVisible();
  await close();
});
