/*
 * Draws the daily challenge by the phase that useDailyChallenge holds: the lobby, the run or the
 * result. The switch on state.phase also narrows the type, so run can be read only while playing
 * and rank only with a result.
 */
import { useTheme } from '@/theme';

import { ChallengeLobby } from './ChallengeLobby';
import { ChallengeResult } from './ChallengeResult';
import { ChallengeRunView } from './ChallengeRunView';
import { createStyles } from './styles';
import { useDailyChallenge } from './useDailyChallenge';

export function DailyChallengeScreen() {
  const styles = createStyles(useTheme().theme);
  const { state, lobby, handleStartChallenge, handleBack } = useDailyChallenge();
  switch (state.phase) {
    case 'lobby':
      return <ChallengeLobby lobby={lobby} onStart={handleStartChallenge} styles={styles} />;
    case 'playing':
      return <ChallengeRunView run={state.run} onBack={handleBack} styles={styles} />;
    case 'result':
      return <ChallengeResult result={state.result} rank={state.rank} onBack={handleBack} />;
  }
}
