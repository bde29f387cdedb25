/*
 * Chooses between a friendly empty view and an error view by the text of the message; both offer
 * to try again.
 */
import { Button } from '@/components/Button';
import { EmptyView } from '@/components/states/EmptyView';
import { ErrorView } from '@/components/states/ErrorView';
import { useI18n } from '@/i18n';

import { MESSAGES } from './createExerciseSession';

interface SessionMessageProps {
  message: string;
  onRetry(): void;
}

/** Stands in place of a question. Having no mistakes left is no failure. */
export function SessionMessage({ message, onRetry }: SessionMessageProps) {
  const { t } = useI18n();
  // Compares with the very texts in MESSAGES, so another message that is no failure has to be
  // added here, or it is shown as an error.
  return message === MESSAGES.noMistakes || message === MESSAGES.allReviewed ? (
    <EmptyView
      icon="task-alt"
      title={message}
      action={<Button look="secondary" label={t('exercise.retry')} onPress={onRetry} />}
    />
  ) : (
    <ErrorView message={message} onRetry={onRetry} />
  );
}
