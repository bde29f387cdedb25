/*
 * Checks the two ways in which an exam can fail to arrive: a failed request, which can be retried,
 * and a reply without a paper, which only lets the learner leave.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ENDPOINTS } from '@/api/endpoints';

import { serveScreens } from '../../../../test/openScreen';

import { ExamPracticeScreen } from './ExamPracticeScreen';

// Nothing sounds in an exam.
jest.mock('expo-audio', () => ({}));
// An empty module is enough, as long as nothing in it is used.
jest.mock('react-native-audio-api', () => ({}));

const app = serveScreens();
const open = () =>
  app.open({ ExamPractice: ExamPracticeScreen }, 'ExamPractice', { examTypeId: 'cet4' });
const tap = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

test('tries again when no paper came', async () => {
  // The fault meets the first request only, so the retry brings the paper.
  app.server.faults.add({ path: ENDPOINTS.EXAM_GENERATE, kind: 'status', status: 400 });
  open();
  await tap('重试');
  expect(await screen.findByRole('button', { name: '开始考试' })).toBeOnTheScreen();
});

test('says that there are no questions, and leaves', async () => {
  app.server.faults.add({ path: ENDPOINTS.EXAM_GENERATE, kind: 'unsuccessful' });
  open();
  expect(await screen.findByText('暂无题目')).toBeOnTheScreen();
  await tap('确认');
  // Awaited, because the route changes only after the press has been handled.
  await waitFor(() => expect(app.navigation.getCurrentRoute()?.name).toBe('Main'));
});
