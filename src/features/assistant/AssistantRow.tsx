/*
 * Draws one message of the conversation, with a time above it if the list asks for one and buttons
 * below it for the actions it carries. Each action from the server goes through `toPress`, which
 * turns it into a handler or turns it down. Only those with a handler become buttons, so a button
 * never stands there without effect.
 */
import { memo } from 'react';
import { View } from 'react-native';

import type { AssistantAction, AssistantMessage } from '@/api/companion';
import { CopyableText, TimeSeparator } from '@/chat';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { canOpenServerRoute, openServerRoute } from '@/navigation/handle';
import { QUICK_ACTION_PROMPTS } from '@/stores/assistantStore';

import { AssistantAvatar } from './AssistantAvatar';
import type { createStyles } from './styles';

interface AssistantRowProps {
  message: AssistantMessage;
  /** Stands above the message. */
  timeText: string | null;
  /**
   * Takes the action's type; its promise isn't awaited here, so failures have to be dealt with by
   * the caller.
   */
  onQuickAction(type: string): Promise<void>;
  styles: ReturnType<typeof createStyles>;
}

/** One message; under the assistant's own stands what can be done next. */
export const AssistantRow = memo(function AssistantRow({
  message,
  timeText,
  onQuickAction,
  styles,
}: AssistantRowProps) {
  const { role, content, metadata } = message;
  const isUser = role === 'user';

  /** Nothing for what this version of the application doesn't know or hasn't got. */
  function toPress({ type, route, actionType }: AssistantAction) {
    if (type === 'navigate' && route && canOpenServerRoute(route))
      return () => openServerRoute(route);
    // `hasOwn` looks at the table's own keys only. A plain `in` would also accept inherited names
    // such as `toString`.
    if (type === 'quick_action' && actionType && Object.hasOwn(QUICK_ACTION_PROMPTS, actionType))
      return () => void onQuickAction(actionType);
    return null;
  }
  // Filters and maps in one pass, since an empty array adds nothing: of two actions with one
  // unknown, one button is left. The learner's own messages get none, whatever their metadata
  // holds.
  const actions = (isUser ? [] : (metadata?.actions ?? [])).flatMap((action) => {
    const onPress = toPress(action);
    return onPress ? [{ label: action.label, onPress }] : [];
  });

  return (
    <View style={styles.item}>
      {timeText === null ? null : <TimeSeparator timeText={timeText} />}
      <View style={[styles.row, isUser && styles.userRow]}>
        {isUser ? null : <AssistantAvatar size={36} />}
        <View style={[styles.bubble, isUser && styles.userBubble]}>
          <CopyableText text={content} style={[styles.text, isUser && styles.userText]} />
        </View>
      </View>
      {actions.length > 0 ? (
        <View style={styles.actions}>
          {actions.map(({ label, onPress }) => (
            <Tappable key={label} onPress={onPress} style={styles.action}>
              <Text style={styles.actionText}>{label}</Text>
            </Tappable>
          ))}
        </View>
      ) : null}
    </View>
  );
});
