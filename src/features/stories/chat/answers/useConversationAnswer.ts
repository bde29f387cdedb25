/*
 * Sends typed and spoken answers down the same path to the practice and keeps what the input bar
 * shows. A failed judgement brings the text back with a reason.
 */
import { useState } from 'react';

import { isAppError } from '@/api';
import { useVoiceInput } from '@/audio';
import { useI18n } from '@/i18n';
import { useCurrentUser } from '@/session';

import type { StoryPractice } from '../createStoryPractice';
import type { QuestionOf } from '../storyItems';
import { useListening } from './useListening';

/** An answer in the learner's own words, typed or spoken. */
export function useConversationAnswer(
  question: QuestionOf<'conversation'>,
  practice: StoryPractice,
) {
  const { t } = useI18n();
  const userId = useCurrentUser()?.id;
  const [text, setText] = useState('');
  const [isVoiceMode, setIsVoiceMode] = useState(false);
  const [failure, setFailure] = useState<string | null>(null);

  async function submit(answer: string, voiceUri?: string) {
    const trimmed = answer.trim();
    // Blank text, typed or recognized, is dropped before the field or the last failure is touched.
    if (!trimmed) return;
    setText('');
    setFailure(null);
    // A value comes back only on failure, so no value means there is nothing to restore.
    const failed = await practice.handleConversationSubmit(question, trimmed, voiceUri);
    if (!failed) return;
    // Nothing that was said is lost: it can be sent again as it is.
    setText(trimmed);
    // Back to typing, because the restored text is in the field. Sending it again passes no
    // recording.
    setIsVoiceMode(false);
    const isOffline = isAppError(failed.error) && failed.error.isNetworkError;
    setFailure(t(isOffline ? 'common.networkError' : 'pronunciation.assessFailed'));
  }

  const voiceInput = useVoiceInput({
    userId,
    onVoiceMessageSend: ({ text: spoken, filePath }) => void submit(spoken, filePath),
  });
  const { isInitializing, isRecording } = voiceInput.recording;
  // The modal and the connecting phase count too, so a line can't start just before the recording
  // does.
  useListening(practice, voiceInput.showVoiceModal || isInitializing || isRecording);
  return {
    failure,
    bar: {
      value: text,
      onChangeText: setText,
      onSend: () => void submit(text),
      isVoiceMode,
      onToggleMode: () => setIsVoiceMode(!isVoiceMode),
      voiceInput,
    },
  };
}
