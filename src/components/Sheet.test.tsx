import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { renderScreen } from '../../test/screens';

import { Button } from './Button';
import { LayerHost } from './layers/LayerHost';
import { Sheet } from './Sheet';
import { Text } from './text';

jest.mock('@/audio', () => ({}));
let pressBack: () => boolean;
jest.mock('@/platform/backButton/backButton', () => ({
  backButton: {
    onPress(listener: () => boolean) {
      pressBack = listener;
      return () => undefined;
    },
  },
}));

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('keeps its content until it has left, and stays when it is opened again on its way out', async () => {
  const onClosed = jest.fn();
  function Host() {
    const [word, setWord] = useState<string | null>(null);
    return (
      <>
        <Button label="open" onPress={() => setWord('ink')} />
        <Sheet
          isOpen={word !== null}
          onClose={() => setWord(null)}
          onClosed={onClosed}
          title="Word"
        >
          <Text>{word}</Text>
        </Sheet>
      </>
    );
  }
  renderScreen(
    <LayerHost>
      <Host />
    </LayerHost>,
  );
  await pass(0);
  press('open');
  await pass(500);
  act(() => void pressBack());
  await pass(100);
  expect(screen.getByText('ink')).toBeOnTheScreen();
  press('open');
  await pass(1000);
  expect(screen.getByText('ink')).toBeOnTheScreen();
  expect(onClosed).not.toHaveBeenCalled();

  act(() => void pressBack());
  await pass(1000);
  expect(screen.queryByText('ink')).toBeNull();
  expect(onClosed).toHaveBeenCalledTimes(1);
});
