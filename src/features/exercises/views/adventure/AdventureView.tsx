/*
 * Draws an adventure from top to bottom: the scenario, the objectives with those reached ticked
 * off, the conversation, and then either the input or a closing panel. `useAdventure` holds the
 * conversation and decides what is reached; the view only shows its state and passes typing and
 * sending back. The closing panel waits for `isAnswered`, which comes from the parent after the
 * hook has called `onAnswer`, so the input remains for a moment after the last objective is
 * ticked.
 */
import { StyleSheet, View } from 'react-native';

import { ChatInput } from '@/chat';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { QuestionFrame } from '@/quiz';
import type { Theme } from '@/theme';

import { Bubble } from '../Bubble';
import type { ExerciseViewProps } from '../exerciseViewProps';
import { useAdventure } from './useAdventure';

/** A typed conversation with a character, towards a few objectives. */
export function AdventureView({
  question,
  isAnswered,
  onAnswer,
  styles,
  theme,
}: ExerciseViewProps<'adventure'>) {
  const { t } = useI18n();
  const { scenarioTitle, scenarioDescription, character, objectives } = question;
  const adventure = useAdventure({ adventure: question, isAnswered, onAnswer });
  // `reached` holds positions in `objectives`, not their texts, so the list below must keep the
  // order of the question.
  const { reached, isSending } = adventure;
  const own = createOwnStyles(theme);
  // Messages are only ever added at the end, which is why their position can serve as key. The
  // "..." bubble isn't one of them: it stands for the awaited reply and never gets into the
  // history that is sent. The count in the closing panel is the size of the set; after an ending
  // without the server it is also full, as every position was added.
  return (
    <QuestionFrame task={scenarioTitle} styles={styles}>
      <Text style={own.description}>{scenarioDescription}</Text>
      <View style={own.objectives}>
        <Text style={own.heading}>{t('exercise.adventure.objectives')}</Text>
        {objectives.map((objective, at) => (
          <Objective key={objective} text={objective} isReached={reached.has(at)} theme={theme} />
        ))}
      </View>
      <View style={own.chat}>
        {adventure.messages.map(({ role, text }, at) => (
          <Bubble
            key={at}
            isLearner={role === 'user'}
            speaker={role === 'ai' ? character : undefined}
            text={text}
            theme={theme}
          />
        ))}
        {isSending ? <Bubble isLearner={false} text="..." theme={theme} /> : null}
      </View>
      {isAnswered ? (
        <View style={own.end}>
          <Icon name="emoji-events" size={48} color={theme.colors.warning} />
          <Text style={own.endTitle}>{t('exercise.adventure.complete')}</Text>
          <Text style={own.description}>
            {t('exercise.adventure.completedCount', {
              done: reached.size,
              total: objectives.length,
            })}
          </Text>
        </View>
      ) : (
        <View style={own.input}>
          <ChatInput
            value={adventure.input}
            onChangeText={adventure.setInput}
            onSend={() => void adventure.handleSend()}
            isLocked={isSending}
            placeholder="Type your response in English..."
          />
        </View>
      )}
    </QuestionFrame>
  );
}

interface ObjectiveProps {
  text: string;
  /**
   * Comes from the conversation alone; a tap on the row changes nothing.
   */
  isReached: boolean;
  theme: Theme;
}

/**
 * The row is one element to a screen reader, a checkbox named by the objective, so icon and text
 * aren't read separately. The tests count reached objectives by this role and its checked state.
 */
function Objective({ text, isReached, theme }: ObjectiveProps) {
  const own = createOwnStyles(theme);
  // Renamed because `text` is already the objective's wording.
  const { success, text: texts } = theme.colors;
  return (
    <View
      accessible
      role="checkbox"
      aria-checked={isReached}
      aria-label={text}
      style={own.objective}
    >
      <Icon
        name={isReached ? 'check-circle' : 'radio-button-unchecked'}
        size={20}
        color={isReached ? success : texts.disabled}
      />
      <Text style={[own.objectiveText, isReached && own.reached]}>{text}</Text>
    </View>
  );
}

const createOwnStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    description: { ...typography.textStyles.caption, color: colors.text.secondary },
    objectives: {
      gap: spacing.sm,
      padding: spacing.md,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.background.secondary,
    },
    heading: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    objective: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    objectiveText: { ...typography.textStyles.body, flex: 1, color: colors.text.primary },
    reached: { textDecorationLine: 'line-through', color: colors.success },
    chat: { flexGrow: 1, gap: spacing.spacing[3] },
    // Its buttons and the text above end in one line.
    input: { marginHorizontal: -spacing.spacing[3] },
    end: { alignItems: 'center', gap: spacing.xs, paddingVertical: spacing.md },
    endTitle: { ...typography.textStyles.h4, color: colors.text.primary },
  });
