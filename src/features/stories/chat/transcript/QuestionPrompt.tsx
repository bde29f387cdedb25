/*
 * Draws a question according to its kind, each time inside the same frame of an icon beside a
 * column of texts. Conversations show their goal and a hint that can be unfolded, pronunciations
 * the sentence to read, and the other kinds a prompt with its translation. Nothing is answered
 * here: the only thing a tap changes in this code is whether the hint is open.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import type { StoryQuestion } from '@/api/stories';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useTheme } from '@/theme';

import { createStyles } from './styles';
import { Translatable } from './Translatable';

/** What the learner is asked, as it stays in the transcript. */
export function QuestionPrompt({ question }: { question: StoryQuestion }) {
  const { theme } = useTheme();
  switch (question.question_type) {
    // The goal_zh text comes first, and goal is used when that is missing or empty. The hint needs
    // state, which is why this case is a component of its own: a hook can't be called in just one
    // branch.
    case 'conversation':
      return (
        <ConversationGoalBubble goal={question.goal_zh || question.goal} hint={question.hint} />
      );
    case 'pronunciation':
      return (
        <Prompt icon="mic">
          <Text style={createStyles(theme).small}>Read this sentence aloud</Text>
          <PromptText text={question.sentence} />
        </Prompt>
      );
    // Choice and listening end up here. canPlay keeps unknown kinds out of the story, so whatever
    // isn't a choice can take the headset.
    default:
      return (
        <QuestionPromptBubble
          icon={question.question_type === 'choice' ? 'help-outline' : 'headset'}
          prompt={question.prompt}
          translation={question.prompt_zh}
        />
      );
  }
}

/**
 * The shared frame: the texts are stacked in their own column, so the icon stays beside them
 * however many children are passed.
 */
function Prompt({ icon, children }: { icon: IconName; children: ReactNode }) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  return (
    <View style={styles.prompt}>
      <Icon name={icon} size={22} color={theme.colors.primary} />
      <View style={styles.promptTexts}>{children}</View>
    </View>
  );
}

/**
 * Fetches the theme itself, so that each kind of prompt can use it without handing styles down.
 */
const PromptText = ({ text }: { text: string }) => (
  <Text style={createStyles(useTheme().theme).promptText}>{text}</Text>
);

interface QuestionPromptBubbleProps {
  icon: IconName;
  prompt: string;
  translation?: string | undefined;
}

function QuestionPromptBubble({ icon, prompt, translation }: QuestionPromptBubbleProps) {
  const styles = createStyles(useTheme().theme);
  return (
    <Prompt icon={icon}>
      <Translatable translation={translation} translationStyle={[styles.small, styles.translation]}>
        <PromptText text={prompt} />
      </Translatable>
    </Prompt>
  );
}

/**
 * With a missing or empty hint, neither the toggle nor the text appears, and the goal stands
 * alone.
 */
function ConversationGoalBubble({ goal, hint }: { goal: string; hint?: string | undefined }) {
  // Closed at first, so the learner sees the hint only after asking for it.
  const [isOpen, setIsOpen] = useState(false);
  const { theme } = useTheme();
  const styles = createStyles(theme);
  // Here text is the theme's group of text colours, not a string; warning lights the bulb while
  // the hint is open.
  const { text, warning } = theme.colors;
  return (
    <Prompt icon="chat">
      <PromptText text={goal} />
      {hint ? (
        <Tappable
          aria-expanded={isOpen}
          hitSlop={6}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.hintToggle}
        >
          <Icon
            name={isOpen ? 'lightbulb' : 'lightbulb-outline'}
            size={18}
            color={isOpen ? warning : text.tertiary}
          />
          <Text style={styles.small}>{isOpen ? 'Hide hint' : 'Show hint'}</Text>
        </Tappable>
      ) : null}
      {hint && isOpen ? <Text style={styles.hint}>{hint}</Text> : null}
    </Prompt>
  );
}
