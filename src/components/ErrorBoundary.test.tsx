import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';

import { renderScreen } from '../../test/screens';

import { ErrorBoundary } from './ErrorBoundary';

it('says what went wrong and builds everything anew on request', async () => {
  const log = jest.spyOn(console, 'error').mockReturnValue();
  const failures = [new Error('No such page'), new Error('')];
  const onRetry = jest.fn();
  const onStart = jest.fn();
  const Start = () => {
    useEffect(onStart, []);
    return null;
  };
  const Screen = () => {
    if (failures[0]) throw failures[0];
    return <Text>Reading</Text>;
  };
  renderScreen(
    <ErrorBoundary onRetry={onRetry}>
      <Start />
      <Screen />
    </ErrorBoundary>,
  );
  const retry = () =>
    act(async () => fireEvent.press(screen.getByRole('button', { name: '重试' })));
  expect(screen.getByText('No such page')).toBeOnTheScreen();
  expect(log).toHaveBeenCalledWith(
    '[ErrorBoundary] Uncaught error:',
    failures.shift(),
    expect.any(String),
  );
  await retry();
  expect(screen.getByText('应用遇到未知错误')).toBeOnTheScreen();
  failures.shift();
  await retry();
  expect(screen.getByText('Reading')).toBeOnTheScreen();
  expect([onRetry.mock.calls.length, onStart.mock.calls.length]).toEqual([2, 1]);
});
