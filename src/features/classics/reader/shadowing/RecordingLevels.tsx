/*
 * Draws the latest 24 volumes of a recording as a waveform.
 */
import { useEffect } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { Waveform } from '@/components/voice/Waveform';
import { CLASSICS } from '@/data/classics';

const BARS = 24;
const SILENCE = Array<number>(BARS).fill(0);

/** How loud the learner was lately, the newest at the right. */
export function RecordingLevels({ volumes }: { volumes: readonly number[] }) {
  const history = useSharedValue<number[]>(SILENCE);
  // Zeros in front keep the array at 24 entries: 3 volumes give 21 zeros and then the 3, while 30
  // volumes lose their oldest 6.
  useEffect(() => history.set([...SILENCE, ...volumes].slice(-BARS)), [history, volumes]);
  return <Waveform history={history} bars={BARS} color={CLASSICS.accent} />;
}
