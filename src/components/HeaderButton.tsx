import { StyleSheet } from 'react-native';

import { Icon, type IconName } from '@/components/icons/Icon';

import { Tappable } from './Tappable';

interface HeaderButtonProps {
  icon: IconName;
  label: string;
  onPress(): void;
  color?: string;
}

export const HeaderButton = ({ icon, label, onPress, color }: HeaderButtonProps) => (
  <Tappable aria-label={label} onPress={onPress} style={styles.button}>
    <Icon name={icon} size={24} color={color} />
  </Tappable>
);

const styles = StyleSheet.create({
  button: { width: 44, height: 48, alignItems: 'center', justifyContent: 'center' },
});
