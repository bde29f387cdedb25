import { Icon } from '@/components/icons/Icon';
import { useTheme } from '@/theme';

/** The sign of a chosen or unchosen row; the row itself is the control. */
export function CheckBox({ isChecked, isLocked }: { isChecked: boolean; isLocked?: boolean }) {
  const { primary, text } = useTheme().theme.colors;
  return (
    <Icon
      name={isChecked ? 'check-box' : 'check-box-outline-blank'}
      size={22}
      color={isChecked && !isLocked ? primary : text.disabled}
    />
  );
}
