/*
 * Lets the learner type a reply towards a goal, with model answers on request. The draft and the
 * state of the hints live in this component, while completion lives in play.stepResults. Sending
 * records a result under the step id, and that result replaces the input, the send button and the
 * hints with a done message.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { Icon } from '@/components/icons/Icon';
import { IconNames } from '@/components/icons/IconNames';
import { Tappable } from '@/components/Tappable';
import { Text, TextInput } from '@/components/text';

import type { StepPropsOf } from './stepProps';

/**
 * A fixed score for a sent reply, whatever it says. With all questions right and 85 for reading
 * aloud, the chapter comes to 88 and two stars; without a step to read aloud it comes to 93 and
 * three.
 */
const SENT = 80;

export function ConversationStepView({ step, play, styles, theme }: StepPropsOf<'conversation'>) {
  const { t } = play;
  const [text, setText] = useState('');
  const [hasHints, setHasHints] = useState(false);
  // Spaces and line breaks alone count as blank and keep the send button disabled.
  const isBlank = text.trim() === '';
  // The test is for a result, not for its score, so even a score of 0 would show the step as done.
  // Hints serve as their own keys and so must differ within a step.
  return (
    <View style={styles.task}>
      <Text style={styles.label}>{t('scenario.conversationGoal')}</Text>
      <Text style={styles.prompt}>{step.goal}</Text>
      <Text style={styles.small}>{step.goalZh}</Text>
      {play.stepResults[step.id] ? (
        <Text style={styles.done}>{t('scenario.conversationDone')}</Text>
      ) : (
        <>
          <View style={styles.inputRow}>
            <TextInput
              value={text}
              onChangeText={setText}
              placeholder={t('scenario.typeHere')}
              placeholderTextColor={theme.colors.text.tertiary}
              aria-label={t('scenario.typeHere')}
              multiline
              style={styles.input}
            />
            <Tappable
              aria-label={t('conversation.send')}
              disabled={isBlank}
              onPress={() => play.handleConversationComplete(step.id, SENT)}
              style={[styles.send, isBlank && styles.sendDisabled]}
            >
              <Icon name={IconNames.send} size={20} color={theme.colors.onDark} />
            </Tappable>
          </View>
          <Button
            label={t(hasHints ? 'scenario.hideHints' : 'scenario.showHints')}
            look="quiet"
            size="small"
            onPress={() => setHasHints(!hasHints)}
            style={styles.hintToggle}
          />
          {hasHints
            ? step.hints.map((hint) => (
                <Text key={hint} style={styles.text}>
                  {`💡 ${hint}`}
                </Text>
              ))
            : null}
        </>
      )}
    </View>
  );
}
