/*
 * Tests the community feed with real posts, with failing requests and with a long made-up list.
 * Two learners in separate browser profiles show that a post, a like and a comment reach the other
 * side. For scrolling, the requests for posts are answered within the test, so a thousand posts of
 * known order and differing height are there without the server. Pauses and empty places are then
 * measured while a finger flicks through them.
 */
import type { CommunityPost } from '@/api/community';
import { ENDPOINTS } from '@/api/endpoints';
import type { UserId } from '@/ids';

import { measureLongestTask } from './pageThread';
import { createProfile } from './profile';
import { steer } from './server';
import { signIn } from './signIn';
import { expect, type Page, test } from './test';

const FEED = '/?screen=Community';
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test('a learner writes a post, another likes and answers it, and the first sees both', async ({
  page,
}, { project }) => {
  // The time makes the text unique among the posts. Quotes and tags belong to it as plain
  // characters: if the page took the tags for markup, the text would not be found.
  const text = `How do you say "加油"? <b>${Date.now().toString(36)}</b>`;
  await signIn(page);
  await page.goto(FEED);
  await button(page, '发布帖子').tap();
  const form = page.getByRole('dialog', { name: '发布帖子' });
  await form.getByRole('button', { name: '提问' }).tap();
  // Seven characters with the spaces but four without them, so the limit of five must apply to the
  // trimmed text.
  await form.getByRole('textbox').fill('  four ');
  await form.getByRole('button', { name: '发布', exact: true }).tap();
  await expect(page.getByText('内容至少5个字符')).toBeVisible();
  await form.getByRole('textbox').fill(text);
  await form.getByRole('button', { name: '发布', exact: true }).tap();
  await expect(form).toBeHidden();

  // The second learner needs a profile of their own, or signing in would replace the first one's
  // session. The launch options are spread beside the others, as createProfile takes them in one
  // object.
  const { launchOptions, ...options } = project.use;
  const { context, close } = await createProfile({ ...options, ...launchOptions });
  const other = await context.newPage();
  await signIn(other);
  await other.goto(FEED);
  await other.getByText(text).tap();
  await button(other, '0 赞').tap();
  await expect(button(other, '1 赞')).toBeVisible();
  await other.getByLabel('写条评论...').fill(' Go for it! ');
  await button(other, '发送').tap();
  await expect(other.getByRole('heading', { name: '评论 (1)' })).toBeVisible();
  await expect(other.getByText('Go for it!', { exact: true })).toBeVisible();
  await close();

  await page.getByText(text).tap();
  await expect(page.getByText('Go for it!')).toBeVisible();
  await button(page, '返回').last().tap();
  const post = page.getByText(text);
  await expect(post).toBeVisible();
  // The post stood at 0 likes when the other learner opened it. The first learner's list has to
  // show the new counts without the test reloading it.
  await expect(button(page, '1 赞').first()).toBeVisible();
  await expect(button(page, '1 评论').first()).toBeVisible();
});

test.describe(() => {
  // The enclosing describe limits this setting to the one test inside.
  test.use({ expectedErrors: [/\b500\b/] });
  test('a tab that fails to load offers another try, and shows no posts of another', async ({
    page,
  }) => {
    const { user } = await signIn(page);
    await page.goto(FEED);
    // The first match is the tab, the second the label on a post, so posts have been loaded before
    // the fault is set.
    await expect(page.getByText('分享', { exact: true }).nth(1)).toBeVisible();
    const fault = { kind: 'status', status: 500, times: 2, userId: user.id };
    await steer(page).addFault({ path: ENDPOINTS.COMMUNITY_POSTS, ...fault });
    await page.getByRole('button', { name: '笔记', exact: true }).tap();
    await button(page, '重试').tap();
    await expect(button(page, /评论$/).first()).toBeVisible();
    await expect(button(page, '重试')).toBeHidden();
    // A second match would be the label of a question left over from the earlier tab.
    await expect(page.getByText('提问', { exact: true })).toHaveCount(1); // the tab itself
  });
});

const PAGES = 50;
/**
 * One short line, one that wraps and one with five lines, so that the heights of the posts differ
 * and the list can't rely on a fixed one.
 */
const TEXTS = [
  '今天背了二十个词。',
  'look forward to 后面为什么接 doing，不接 do？to 后面不是应该用动词原形吗？有没有人可以讲一讲？',
  'separate\ndefinitely\nnecessary\nembarrass\naccommodate',
];

/**
 * Everything follows from the place, so a post looks the same whenever it is requested. Place 8
 * gives a note with the third text, no tags and one like. Each post is 1,000 seconds older than
 * the one before.
 */
const createPost = (place: number): CommunityPost => ({
  id: `post${place}`,
  author: { id: 'somebody' as UserId, nickname: `Learner ${place}`, avatar: null },
  createdAt: new Date(Date.now() - place * 1e6).toISOString(),
  type: (['share', 'question', 'note'] as const)[place % 3]!,
  content: `${place} ${TEXTS[place % TEXTS.length]}`,
  tags: place % 2 ? ['单词', '语法'] : [],
  isLiked: false,
  likeCount: place % 7,
  commentCount: 0,
});

/** A thousand posts, for this page alone. */
const fillCommunity = (page: Page) =>
  page.route(`**${ENDPOINTS.COMMUNITY_POSTS}**`, async (route) => {
    const { pathname, searchParams } = new URL(route.request().url());
    // A path ending in "post12/comments" yields "12" and "/comments"; the path of the list matches
    // nothing and leaves both undefined. The place stays a string, so "0" still counts as present
    // in the choice below.
    const [, place, isAboutComments] = /post(\d+)(\/comments)?$/.exec(pathname) ?? [];
    const number = Number(searchParams.get('page'));
    // Pages count from 1: page 2 holds posts 20 to 39, and page 50 ends with 999 and reports that
    // no more follow.
    const posts = Array.from({ length: 20 }, (_, i) => createPost((number - 1) * 20 + i));
    const data = isAboutComments
      ? { comments: [] }
      : place
        ? createPost(Number(place))
        : { posts, hasMore: number < PAGES };
    await route.fulfill({ json: { success: true, data } });
  });

/** The part of the list that shows no post, in pixels; called again and again while it scrolls. */
function measureGap(): number {
  // The source of this function is sent to the browser as text, so it may use nothing from outside
  // itself. From the comment button, three parents up is the whole post.
  const posts = Array.from(document.querySelectorAll('[aria-label$=" 评论"]'))
    .map((comments) => comments.parentElement!.parentElement!.parentElement!)
    .map((post) => post.getBoundingClientRect())
    .sort((a, b) => a.top - b.top);
  // The list is taken to begin 20 pixels below the row of tabs.
  const top = document.querySelector('[aria-pressed]')!.getBoundingClientRect().bottom + 20;
  let end = top;
  let gap = 0;
  for (const post of posts) {
    if (post.bottom < top || post.top > innerHeight) continue;
    // One pixel between posts is forgiven: if one ends at 300, the next may start at 301, while a
    // start at 310 adds 9.
    gap += Math.max(0, post.top - end - 1);
    end = post.bottom;
  }
  // Adds what is empty below the last post. With no post in view, that is nearly the whole height.
  return gap + Math.max(0, innerHeight - end - 1);
}

test('flicks through a thousand posts without a pause or an empty place', async ({ page }) => {
  test.slow();
  await signIn(page);
  await fillCommunity(page);
  await page.goto(FEED);
  await expect(page.getByText(/^0 今天/)).toBeVisible();
  await page.mouse.move(200, 500);
  // Each round scrolls on by up to 20,000 pixels and looks briefly for the last post, since
  // further pages are loaded only on the way.
  await expect(async () => {
    await page.mouse.wheel(0, 20_000);
    await expect(page.getByText(/^999 /)).toBeVisible({ timeout: 100 });
  }).toPass({ intervals: [50] });

  const devTools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    devTools.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 195, y }] : [] });
  const flick = async () => {
    for (let time = 0; time < 5; time++) {
      await touch('touchStart', 250);
      // The finger moves down, from 250 to 700, so the list runs back towards the newer posts. It
      // is lifted without a rest, which leaves the list its momentum.
      for (let y = 325; y <= 700; y += 75) await touch('touchMove', y);
      await touch('touchEnd');
      await page.waitForTimeout(500);
    }
  };
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await expect(async () => {
    expect(await measureLongestTask(page, flick)).toBeLessThan(50);
  }).toPass({ timeout: 120_000 }); // A busy machine also computes more slowly, but not every time.

  // Passed as text so that the source of measureGap can be put in. From then on a gap is noted for
  // every frame, while the processor is still slowed down.
  await page.evaluate(`{
    const measureGap = ${measureGap.toString()};
    window.gaps = [];
    const note = () => { window.gaps.push(measureGap()); requestAnimationFrame(note); };
    note();
  }`);
  await flick();
  await page.waitForTimeout(2000); // until it has come to rest
  const gaps = await page.evaluate<number[]>('window.gaps');
  // More than 50 frames must have been noted, as a page that hardly draws would show few gaps.
  // Comparing both values at once shows both when it fails.
  expect([gaps.length > 50, Math.max(...gaps)]).toEqual([true, 0]);

  // Whoever comes back from a post is where they were.
  const number = await page.evaluate(() => {
    const texts = Array.from(document.querySelectorAll('[role=button] [dir=auto]'));
    // Only a post that starts between 30 and 70 percent of the height is chosen, clear of what
    // lies at the edges.
    const isMiddle = ({ top }: DOMRect) => top > innerHeight * 0.3 && top < innerHeight * 0.7;
    const post = texts.find(
      (text) => /^\d+ /.test(text.textContent) && isMiddle(text.getBoundingClientRect()),
    );
    return parseInt(post!.textContent, 10);
  });
  // The space after the number keeps 51 from matching 512.
  const post = page.getByText(new RegExp(`^${number} `));
  await post.tap();
  await expect(page.getByRole('heading', { name: '帖子详情' })).toBeVisible();
  await button(page, '返回').last().tap();
  await expect(post).toBeInViewport();
});
