import type { ComponentProps } from 'react';

import type { useVoiceInput } from '@/audio';

import { VoiceRecordingModal } from '@/components/voice/VoiceRecordingModal';
import { ChatInput } from './ChatInput';

interface SpokenChatInputProps extends Omit<ComponentProps<typeof ChatInput>, 'voicePanHandlers'> {
  voiceInput: ReturnType<typeof useVoiceInput>;
  /** Leaves only what covers the screen while somebody speaks. */
  isBarHidden?: boolean;
}

/** The bar of a chat where one can also speak, and what covers the screen meanwhile. */
export function SpokenChatInput({ voiceInput, isBarHidden = false, ...bar }: SpokenChatInputProps) {
  const { recording } = voiceInput;
  return (
    <>
      {isBarHidden ? null : <ChatInput {...bar} voicePanHandlers={voiceInput.micPanHandlers} />}
      <VoiceRecordingModal
        visible={voiceInput.showVoiceModal}
        durationShared={recording.durationShared}
        volumeHistoryShared={recording.volumeHistoryShared}
        isInitializing={recording.isInitializing}
        isInCancelZone={voiceInput.isInCancelZone}
        onExitComplete={voiceInput.onVoiceModalExitComplete}
      />
    </>
  );
}
