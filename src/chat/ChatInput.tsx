/*
 * Draws a button that changes the mode, then the pad or the text field, then the send button. It
 * holds no state of its own: text, mode and locks come in as props, and edits, focus and presses
 * go out through callbacks, so the host must feed each edit back as `value`. The pad merely
 * carries the handlers it is given; what holding it does is decided by whoever made them. The send
 * button stays beside the pad as well and goes by `value` there too.
 */
import { StyleSheet, View, type GestureResponderHandlers } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Text, TextInput } from '@/components/text';
import { useI18n } from '@/i18n';
import { perTheme, useTheme } from '@/theme';

import { Icon } from '@/components/icons/Icon';
import { IconNames } from '@/components/icons/IconNames';

interface ChatInputProps {
  value: string;
  onChangeText(text: string): void;
  /**
   * Called only while `canSend` holds, so the host gets no press for a blank text.
   */
  onSend?: () => void;
  /** Something can be typed, but not sent yet. */
  isSendDisabled?: boolean;
  /** Nothing can be typed or sent. */
  isLocked?: boolean;
  /**
   * Used when given, even if empty; only null or undefined brings the translated default.
   */
  placeholder?: string;
  /** Shows the pad to hold and talk in place of the text field. */
  isVoiceMode?: boolean;
  /** Left out where nobody can speak. */
  onToggleMode?: () => void;
  /** The `micPanHandlers` of `useVoiceInput`. */
  voicePanHandlers?: GestureResponderHandlers;
  /** On the pad. */
  holdToTalk?: string;
  /**
   * Fires for the text field alone; the pad takes no focus from here.
   */
  onFocus?: () => void;
}

/** The bar at the bottom of a chat. Its host owns the text: it also trims and empties it. */
export function ChatInput({
  value,
  onChangeText,
  onSend,
  isSendDisabled = false,
  isLocked = false,
  placeholder,
  isVoiceMode = false,
  onToggleMode,
  voicePanHandlers,
  holdToTalk,
  onFocus,
}: ChatInputProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  const { colors } = theme;
  // Trimming serves this check only and leaves `value` as typed: three spaces keep the button off,
  // ' hi ' turns it on. The two flags differ in reach, as `isSendDisabled` leaves the field open
  // for typing while `isLocked` closes it too. Neither has a say over the mode button or the pad.
  const canSend = value.trim() !== '' && !isSendDisabled && !isLocked;
  // Both the words on the pad and its name for screen readers, so the two can't drift apart.
  const padText = holdToTalk ?? t('voiceRecord.holdToTalk');
  // Serves three times: as the placeholder, as the field's accessible name and, while `value` is
  // empty, as the text that gives the field its height. A hint that wraps therefore makes the
  // empty field taller.
  const hint = placeholder ?? t('conversation.inputPlaceholder');
  return (
    <View style={styles.bar}>
      {onToggleMode ? (
        <Tappable
          aria-label={t(isVoiceMode ? 'conversation.typeInstead' : 'conversation.speakInstead')}
          onPress={onToggleMode}
          hitSlop={4}
          style={styles.button}
        >
          <Icon name={isVoiceMode ? 'keyboard' : IconNames.graphicEq} />
        </Tappable>
      ) : null}
      {isVoiceMode ? (
        <View {...voicePanHandlers} role="button" aria-label={padText} style={styles.pad}>
          <Text style={styles.padText}>{padText}</Text>
        </View>
      ) : (
        <View style={styles.field}>
          {/* Gives the field its height, which not every device adapts to the text by itself. */}
          <Text aria-hidden style={[styles.text, styles.measure]}>{`${value || hint} `}</Text>
          <TextInput
            value={value}
            onChangeText={onChangeText}
            onFocus={onFocus}
            editable={!isLocked}
            multiline
            maxLength={500}
            placeholder={hint}
            placeholderTextColor={colors.text.tertiary}
            aria-label={hint}
            style={[styles.text, styles.input]}
          />
        </View>
      )}
      <Tappable
        aria-label={t('conversation.send')}
        aria-disabled={!canSend}
        disabled={!canSend}
        onPress={onSend}
        hitSlop={4}
        style={[styles.button, canSend ? styles.ready : styles.waiting]}
      >
        <Icon
          name={IconNames.send}
          size={20}
          color={canSend ? colors.text.inverse : colors.text.secondary}
        />
      </Tappable>
    </View>
  );
}

/**
 * The unseen text and the input share `text`, because they must wrap at the same places for the
 * height to fit. One line takes 10 + 20 + 10 = 40, the least height of `field`; two take 60, and
 * three reach the limit of 80, after which the field stops growing. The input is laid over the
 * whole field and so adds no height itself.
 */
const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      gap: spacing.sm,
      paddingVertical: spacing.sm,
      paddingHorizontal: spacing.spacing[3],
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.border.medium,
      backgroundColor: colors.background.primary,
    },
    button: {
      width: 40,
      height: 40,
      borderRadius: 20,
      alignItems: 'center',
      justifyContent: 'center',
    },
    ready: { backgroundColor: colors.primary },
    waiting: { backgroundColor: colors.background.secondary },
    pad: {
      flex: 1,
      height: 40,
      borderRadius: 20,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.background.tertiary,
    },
    padText: {
      userSelect: 'none',
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.medium,
      color: colors.text.primary,
    },
    field: {
      flex: 1,
      minHeight: 40,
      maxHeight: 80,
      borderRadius: 20,
      overflow: 'hidden',
      backgroundColor: colors.background.tertiary,
    },
    text: {
      paddingVertical: 10,
      paddingHorizontal: 14,
      fontSize: typography.fontSize.base,
      lineHeight: 20,
      color: colors.text.primary,
    },
    measure: { opacity: 0 },
    input: {
      ...StyleSheet.absoluteFill,
      textAlignVertical: 'top',
      // The send button tells that the field is in use.
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
  }),
);
