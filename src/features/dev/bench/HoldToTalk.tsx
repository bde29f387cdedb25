/*
 * Shows the voice input at work: holding the button records, and the message that is sent replaces
 * the button's label. One useVoiceInput call drives both halves, giving the pan handlers to the
 * button and the recording's live values, visibility and cancel zone to the modal. The modal
 * reports back when its exit is complete.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useVoiceInput, type VoiceMessage } from '@/audio';
import { Text } from '@/components/text';
import { VoiceRecordingModal } from '@/components/voice/VoiceRecordingModal';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

/** Stands below the other services, where a chat has it. */
export function HoldToTalk() {
  const { t } = useI18n();
  const { colors, spacing } = useTheme().theme;
  // Null until a message is sent; a text "Hello" of 1500 then reads "Hello (1500 ms)", until the
  // next message replaces it.
  const [message, setMessage] = useState<VoiceMessage | null>(null);
  const voice = useVoiceInput({ onVoiceMessageSend: setMessage });
  return (
    <>
      <View
        {...voice.micPanHandlers}
        role="button"
        aria-label={t('voiceRecord.holdToTalk')}
        style={[styles.button, { padding: spacing.md, backgroundColor: colors.card }]}
      >
        <Text style={{ color: colors.text.primary }}>
          {message ? `${message.text} (${message.duration} ms)` : t('voiceRecord.holdToTalk')}
        </Text>
      </View>
      <VoiceRecordingModal
        visible={voice.showVoiceModal}
        durationShared={voice.recording.durationShared}
        volumeHistoryShared={voice.recording.volumeHistoryShared}
        isInCancelZone={voice.isInCancelZone}
        isInitializing={voice.recording.isInitializing}
        onExitComplete={voice.onVoiceModalExitComplete}
      />
    </>
  );
}

/**
 * In a browser a long press would otherwise select the label.
 */
const styles = StyleSheet.create({ button: { alignItems: 'center', userSelect: 'none' } });
