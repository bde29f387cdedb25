import { Pressable, StyleSheet } from 'react-native';

import { Icon, type IconName } from '@/components/icons/Icon';

interface HeaderButtonProps {
  icon: IconName;
  label: string;
  onPress(): void;
  color?: string;
}

export const HeaderButton = ({ icon, label, onPress, color }: HeaderButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Icon name={icon} size={24} color={color} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: { width: 44, height: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
