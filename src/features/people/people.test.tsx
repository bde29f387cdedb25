/*
 * Plays the people screens against a served app, from typing a search to following back and
 * switching lists. Other people are made by really signing up, so their follows exist on the
 * server before a screen opens. The expected texts are the Chinese ones, and requests and faults
 * are steered through app.server.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { serveScreens } from '../../../test/openScreen';

import { apiClient, ENDPOINTS } from '@/api';
import { wait } from '@/async';
import type { UserId } from '@/ids';
import { useAuthStore } from '@/session';

import { FollowListScreen } from './list/FollowListScreen';
import { UserProfileScreen } from './profile/UserProfileScreen';
import { UserSearchScreen } from './search/UserSearchScreen';

const VIEWS = {
  FollowList: FollowListScreen,
  UserProfile: UserProfileScreen,
  UserSearch: UserSearchScreen,
};
const app = serveScreens();
/**
 * Waits until the button appears, whereas pressTab needs its tab to be there already.
 */
const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', { name }));
const pressTab = (name: RegExp) => fireEvent.press(screen.getByRole('tab', { name }));

/**
 * Raised before each use, so the first person gets 13700000001 and no two share a number.
 */
let lastPhone = 13700000000;
/** Somebody else signs up, does something, and the learner of the test is back. */
async function addPerson(nickname: string, act?: () => Promise<unknown>): Promise<UserId> {
  // The learner is read before the logout, because the phone number is needed for the way back.
  const { loginWithPhone, logout, user } = useAuthStore.getState();
  await logout();
  await loginWithPhone(String(++lastPhone), '123456');
  await apiClient.updateUserProfile({ nickname });
  const { id } = useAuthStore.getState().user!;
  // Runs while the new person is signed in, so a follow made here is theirs.
  await act?.();
  await logout();
  await loginWithPhone(user!.phone!, '123456');
  return id;
}

test('finds somebody while typing, follows back, and the profile knows it', async () => {
  await addPerson('Ann Lee', () => apiClient.followUser(app.userId));
  app.open(VIEWS, 'UserSearch');
  const field = screen.getByLabelText('搜索用户昵称');
  // Forgets earlier requests, so the count below covers the typing alone.
  app.server.requests.clear();
  // Blank, a single letter, then a name with spaces around it: the three changes together may
  // cause one search only.
  for (const text of ['  ', 'x', ' ann l ']) fireEvent.changeText(field, text);
  await press('回关');
  await screen.findByRole('button', { name: '互相关注' });
  expect(app.server.requests.list(ENDPOINTS.FOLLOW_SEARCH)).toHaveLength(1);

  fireEvent.changeText(field, 'nobody');
  await screen.findByText('未找到相关用户');
  fireEvent.changeText(field, '');
  // Asked without waiting: the message must vanish as soon as the field is empty.
  expect(screen.queryByText('未找到相关用户')).toBeNull();
  fireEvent.changeText(field, 'ann');
  fireEvent.press(await screen.findByText('Ann Lee'));
  await screen.findByText('学习统计');
  // Unfollows. Ann still follows the learner, so the button offers to follow back, and the next
  // press restores the mutual state.
  await press('互相关注');
  await press('回关');
  await screen.findByRole('button', { name: '互相关注' });
});

test('a late or failed list never shows under another tab', async () => {
  await apiClient.followUser(await addPerson('Ben'));
  await addPerson('Cem', () => apiClient.followUser(app.userId));
  const path = `${ENDPOINTS.FOLLOW}/${app.userId}`;
  // The first tab answers late and the second fails twice, so both faults overlap the change of
  // tab.
  app.server.faults.add({ path: `${path}/following`, kind: 'late', ms: 300 });
  app.server.faults.add({ path: `${path}/followers`, kind: 'status', status: 500, times: 2 });
  app.open(VIEWS, 'FollowList');
  // Long enough for the first request to be under way, too short for its answer.
  await act(() => wait(50));
  pressTab(/粉丝/);
  await press('重试');
  await screen.findByText('Cem');
  // By now the delayed answer is due; Ben belongs to the other tab and must not appear.
  await act(() => wait(300));
  expect(screen.queryByText('Ben')).toBeNull();
  pressTab(/互关/);
  await screen.findByText('还没有互关好友');
  pressTab(/^关注/);
  // Unfollows Ben, the only one in this list, which must then turn empty.
  await press('已关注');
  await screen.findByText('还没有关注任何人');
});

test("another person's list has the learner without a button, and no mutual tab", async () => {
  // Dan's single follow is the learner, so his profile counts 1 and his list holds just that row.
  const dan = await addPerson('Dan', () => apiClient.followUser(app.userId));
  app.open(VIEWS, 'UserProfile', { userId: dan });
  await press('1 关注');
  await screen.findByRole('button', { name: /学员/ });
  expect(screen.getAllByRole('tab')).toHaveLength(2);
  // The name is matched in full, so the row and the tab with its count don't disturb this check.
  expect(screen.queryByRole('button', { name: '关注' })).toBeNull();
});
