import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { makeMutable } from 'react-native-reanimated';

import { renderScreen } from '../../../test/screens';

import { formatRecordingTime } from './RecordingTime';
import { VoiceRecordingModal } from './VoiceRecordingModal';
import { barScale } from './Waveform';

const durationShared = makeMutable(0);
const volumeHistoryShared = makeMutable<number[]>([]);
const onExitComplete = jest.fn();

function Overlay() {
  const [visible, setVisible] = useState(true);
  return (
    <>
      <Text onPress={() => setVisible(!visible)}>toggle</Text>
      <VoiceRecordingModal
        {...{ visible, durationShared, volumeHistoryShared, onExitComplete }}
        isInCancelZone={false}
      />
    </>
  );
}

it('tells when it has gone, unless it was shown again on its way out', async () => {
  jest.useFakeTimers();
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const isDrawn = () => screen.queryByText('松开 发送') !== null;
  const toggle = () => fireEvent.press(screen.getByText('toggle'));
  renderScreen(<Overlay />);
  await pass(300);
  expect(isDrawn()).toBe(true);
  toggle();
  await pass(100);
  toggle();
  await pass(300);
  expect([isDrawn(), onExitComplete.mock.calls.length]).toEqual([true, 0]);
  toggle();
  await pass(300);
  expect([isDrawn(), onExitComplete.mock.calls.length]).toEqual([false, 1]);
});

it('counts hours as minutes', () => {
  expect([0, 7, 65, 6000].map(formatRecordingTime)).toEqual(['00:00', '00:07', '01:05', '100:00']);
});

it('fills the bars from the left and then moves them on', () => {
  const levels = Array.from({ length: 50 }, (_, i) => i / 100);
  expect([barScale([1], 0), barScale([1], 1)]).toEqual([1, 0.15]);
  expect(barScale(levels, 0)).toBeCloseTo(0.15 + 0.85 * 0.3);
  expect(barScale(levels, 19)).toBeCloseTo(0.15 + 0.85 * 0.49);
});
