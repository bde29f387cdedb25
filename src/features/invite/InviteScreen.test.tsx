/*
 * Runs the invitation screen against the test server, with faults added for the current user to
 * bring about refusals. The checks cover what the learner sees, the messages waiting in the toast
 * store and the request that was sent.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { serveScreens } from '../../../test/openScreen';

import { ENDPOINTS } from '@/api/endpoints';
import { useToastStore } from '@/stores/toastStore';

import { InviteScreen } from './InviteScreen';

const app = serveScreens();
/**
 * Gathers messages from both places and the queue, dropping empty slots. Comparing the whole list
 * therefore also catches a second message about the same failure.
 */
const getToasts = () => {
  const { current, queue } = useToastStore.getState();
  return [current.top, current.bottom, ...queue].flatMap((toast) => toast?.message ?? []);
};

test('neither copies nor shares a code that has not come', async () => {
  const path = ENDPOINTS.INVITATION_CODE;
  app.server.faults.add({ path, kind: 'unsuccessful', userId: app.userId });
  app.open({ Invite: InviteScreen }, 'Invite');
  expect(await screen.findByRole('button', { name: '复制' })).toBeDisabled();
  expect(screen.getByRole('button', { name: '分享' })).toBeDisabled();
});

test.each([
  ['an unknown code', null, '无效的邀请码'],
  ['a refusal by status', { kind: 'status', status: 400 } as const, '使用失败，请重试'],
])('says once what is wrong with %s, and keeps it', async (_, fault, message) => {
  if (fault)
    app.server.faults.add({ path: ENDPOINTS.INVITATION_APPLY, userId: app.userId, ...fault });
  app.open({ Invite: InviteScreen }, 'Invite');
  const field = await screen.findByPlaceholderText('输入6位邀请码');
  // The spaces show that the field keeps what was typed while the request carries the trimmed
  // 'NONE'.
  fireEvent.changeText(field, ' NONE ');
  fireEvent.press(screen.getByRole('button', { name: '确认' }));
  await waitFor(() => expect(getToasts()).toEqual([message]));
  expect(field.props.value).toBe(' NONE ');
  expect(app.server.requests.list(ENDPOINTS.INVITATION_APPLY).at(-1)).toMatchObject({
    body: { inviteCode: 'NONE' },
  });
});
