import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/theme';

import { Icon, type IconName } from '../icons/Icon';
import { Bird, type BirdMood } from './Bird';

interface BirdWithSignProps {
  mood: BirdMood;
  /** What it is about. */
  icon: IconName;
  iconColor?: string;
}

/** The bird beside a small disc with a pictogram. */
export function BirdWithSign({ mood, icon, iconColor }: BirdWithSignProps) {
  const { colors } = useTheme().theme;
  return (
    <View>
      <Bird mood={mood} size={128} />
      <View
        style={[styles.sign, { backgroundColor: colors.card, borderColor: colors.border.medium }]}
      >
        <Icon name={icon} size={20} color={iconColor || colors.primary} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sign: {
    position: 'absolute',
    right: -8,
    bottom: 20,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 18,
  },
});
