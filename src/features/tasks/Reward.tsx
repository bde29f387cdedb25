import { View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/text';

import type { TaskStyles } from './styles';

interface RewardProps {
  xp: string;
  /** In place of the button. */
  state: string | undefined;
  /** The button's text, once there is something to claim. */
  claim: string | undefined;
  isClaiming: boolean;
  onClaim(): void;
  styles: TaskStyles;
}

/** What a task is worth, and the way to get it. */
export const Reward = ({ xp, state, claim, isClaiming, onClaim, styles }: RewardProps) => (
  <View style={styles.reward}>
    <Text style={styles.xp}>{xp}</Text>
    {state ? (
      <Text style={styles.state}>{state}</Text>
    ) : claim ? (
      <Button size="small" label={claim} isBusy={isClaiming} onPress={onClaim} />
    ) : null}
  </View>
);
