/*
 * Drives invitation codes through the server's endpoints with two signed-in users: one hands out a
 * code, the other applies it, and the replies, the XP and the inviter's figures are checked. The
 * steps build on each other, as the refusals have to leave no trace before the one success.
 */
import { ENDPOINTS } from '@/api/endpoints';

import { createServer } from './createServer';
import { getXp } from './rewards';
import { signInTestUser } from './testing/testUser';

test('gives both sides their XP once, whatever the case of the code', async () => {
  const server = await createServer();
  const ann = await signInTestUser(server, '13800000001');
  const ben = await signInTestUser(server, '13800000002');
  const codeOf = async (user: typeof ann) =>
    (await user.send('GET', ENDPOINTS.INVITATION_CODE)).body.data.inviteCode as string;
  const apply = async (user: typeof ann, inviteCode: string) =>
    (await user.send('POST', ENDPOINTS.INVITATION_APPLY, { inviteCode })).body;
  const code = await codeOf(ann);
  expect(code).toMatch(/^[A-Z2-9]{6}$/);
  expect(await codeOf(ann)).toBe(code);

  // NOBODY has the length of a code but holds an O, which generated codes leave out, so it can't
  // match one by chance.
  expect(await apply(ben, 'NOBODY')).toMatchObject({ success: false, error: 'invalid_code' });
  expect(await apply(ann, code)).toMatchObject({ success: false, error: 'self_invite' });
  expect(await apply(ben, code.toLowerCase())).toMatchObject({
    success: true,
    achievementEvent: { xpGained: 100 },
  });
  // A second use is refused even though the first one was typed in small letters.
  expect(await apply(ben, code)).toMatchObject({ success: false, error: 'already_invited' });
  expect([ann, ben].map(({ id }) => getXp(server, id))).toEqual([100, 100]);
  const { data } = (await ann.send('GET', ENDPOINTS.INVITATION_STATS)).body;
  expect(data).toEqual({ totalInvited: 1, totalXpEarned: 100 });
  expect((await ann.send('GET', ENDPOINTS.INVITATION_LIST)).body.data).toMatchObject([
    { invitee: { nickname: server.accounts.byId(ben.id)!.nickname }, rewardGranted: true },
  ]);
  await server.close();
});
