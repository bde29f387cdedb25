/*
 * Checks that two quick presses on the button that completes an article leave the detail screen
 * just once.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { serveScreens } from '../../../../test/openScreen';

import { apiClient } from '@/api';

import { ReadingDetailScreen } from './ReadingDetailScreen';

const app = serveScreens();

it('closes only itself when the article is marked as read twice', async () => {
  const { data: page } = await apiClient.getArticles();
  const { id } = page!.articles[0]!;
  app.open({ ReadingDetail: ReadingDetailScreen }, 'ReadingDetail', { articleId: id });
  const report = jest.spyOn(apiClient, 'updateReadingProgress');
  const button = await screen.findByRole('button', { name: '标记完成' });
  // Forgets calls made so far, such as the report that the article was opened, so that the count
  // below covers the presses alone.
  report.mockClear();
  fireEvent.press(button);
  fireEvent.press(button);
  expect(report).toHaveBeenCalledTimes(2);
  // Both requests must have ended before the route says anything about a second step back.
  await act(() => Promise.all(report.mock.results.map(({ value }) => value as Promise<unknown>)));
  await waitFor(() => expect(app.navigation.getCurrentRoute()?.name).toBe('Main'));
  const { data } = await apiClient.getReadingProgress();
  expect(data).toMatchObject([{ articleId: id, status: 'completed' }]);
});
