/*
 * Shows a chat's menu in a sheet, with a switch for playing speech automatically and a row that
 * begins a new chat. It keeps no state: whether it is open and how the switch stands come from the
 * props, and each action is handed back to the owner.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/components/icons/Icon';
import { Sheet } from '@/components/Sheet';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { Toggle } from '@/components/Toggle';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

/**
 * The owner has to pass the changed value back in after onToggleAutoPlay, since nothing here
 * remembers it.
 */
interface ChatMenuModalProps {
  visible: boolean;
  autoPlayTTS: boolean;
  onClose(): void;
  onToggleAutoPlay(isOn: boolean): void;
  onNewChat(): void;
}

export function ChatMenuModal({
  visible,
  autoPlayTTS,
  onClose,
  onToggleAutoPlay,
  onNewChat,
}: ChatMenuModalProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  // The first row is a plain View, so only its switch reacts to a press, while the second is
  // pressable over its whole width. A press there calls onNewChat and nothing else; closing the
  // menu is up to the owner.
  return (
    <Sheet isOpen={visible} onClose={onClose} accessibilityLabel={t('companion.more')}>
      <View>
        <View style={styles.row}>
          <RowText
            icon="volume-up"
            label={t('companion.autoPlayTTS')}
            hint={t('companion.autoPlayTTSHint')}
          />
          <Toggle
            value={autoPlayTTS}
            onChange={onToggleAutoPlay}
            accessibilityLabel={t('companion.autoPlayTTS')}
          />
        </View>
        <View style={styles.divider} />
        <Tappable onPress={onNewChat} style={styles.row}>
          <RowText
            icon="chat-bubble-outline"
            label={t('companion.newChat')}
            hint={t('companion.newChatHint')}
          />
          <Icon name="chevron-right" size={20} color={theme.colors.text.tertiary} />
        </Tappable>
      </View>
    </Sheet>
  );
}

/**
 * Returns a fragment, so the icon and the texts become direct children of the row around them and
 * take part in its layout and gap. A View around both would need a flex of its own.
 */
function RowText({
  icon,
  label,
  hint,
}: {
  icon: IconName;
  label: string;
  hint: string;
}): ReactNode {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  return (
    <>
      <Icon name={icon} size={22} color={theme.colors.primary} />
      <View style={styles.texts}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.hint}>{hint}</Text>
      </View>
    </>
  );
}

/**
 * The texts take up the free width, which pushes the switch or the arrow to the right edge. The
 * row has a minimum height and not a fixed one, so a hint that wraps onto more lines makes it
 * taller. The divider is as thin as the device can draw.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    row: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: spacing.spacing[3] },
    texts: { flex: 1, gap: 2 },
    label: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.medium,
      color: colors.text.primary,
    },
    hint: { fontSize: typography.fontSize.xs, color: colors.text.secondary },
    divider: { height: StyleSheet.hairlineWidth, backgroundColor: colors.border.medium },
  });
