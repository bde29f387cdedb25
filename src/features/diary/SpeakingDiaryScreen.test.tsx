/*
 * Walks the diary through a failed load, a failed submission and a successful one, then opens it
 * afresh.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { serveUser } from '../../../test/serveUser';
import { readToasts, renderScreen } from '../../../test/screens';

import { ENDPOINTS } from '@/api';

import { SpeakingDiaryScreen } from './SpeakingDiaryScreen';

const served = serveUser();
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('the topic is answered in the end, and the corrected answer is kept', async () => {
  const { faults } = served.server;
  // Added before the screen is rendered, as the topic is requested on mounting.
  faults.add({ path: ENDPOINTS.DIARY_TOPIC, kind: 'unsuccessful' });
  const { unmount } = renderScreen(<SpeakingDiaryScreen />);
  await screen.findByRole('button', { name: '重试' });
  press('重试');

  fireEvent.changeText(await screen.findByLabelText('你的回答'), ' Yesterday I go home. ');
  // With an empty error the toast has to fall back on the app's own words.
  faults.add({ path: ENDPOINTS.DIARY_CREATE, kind: 'unsuccessful', error: '' });
  press('提交');
  // No longer busy means that the failed attempt is over and the button can be pressed again.
  await screen.findByRole('button', { name: '提交', busy: false });
  expect(readToasts()).toEqual(['bottom 提交失败']);
  press('提交');
  await screen.findByText('Yesterday I went home.');

  unmount();
  // A new mount has no local copy of the answer, so it must come from the served list.
  renderScreen(<SpeakingDiaryScreen />);
  await screen.findByText('Yesterday I went home.');
  fireEvent.press(screen.getByRole('tab', { name: '历史记录' }));
  expect(screen.getByText('Yesterday I go home.')).toBeOnTheScreen();
});
