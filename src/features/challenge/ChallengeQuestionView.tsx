/*
 * Draws one question of the challenge: a prompt card, which is either text or a speaker button,
 * and the options under it. The question's type decides the prompt, its size and the instruction.
 * A type that isn't known still gives a playable question, with the word as prompt.
 */
import { View } from 'react-native';

import type { ChallengeQuestion } from '@/api/dailyGoals';
import { Text } from '@/components/text';
import { type TextKey, useI18n } from '@/i18n';
import {
  OptionList,
  QuestionFrame,
  type QuestionStyles,
  SpeakerButton,
  useQuestionSpeech,
} from '@/quiz';
import type { Theme } from '@/theme';

interface ChallengeQuestionViewProps {
  question: ChallengeQuestion;
  isAnswered: boolean;
  onAnswer(isCorrect: boolean): void;
  styles: QuestionStyles;
  theme: Theme;
}

type Kind = 'meaningChoice' | 'wordChoice' | 'listenChoice' | 'sentenceFill';
/**
 * Typed as plain strings so that `includes` accepts whatever type arrives, while `satisfies` still
 * checks the spelling of each entry. It doesn't notice a missing one, so a new kind has to be
 * added here too.
 */
const KINDS: readonly string[] = [
  'meaningChoice',
  'wordChoice',
  'listenChoice',
  'sentenceFill',
] satisfies Kind[];

const NO_SENTENCE = '______';

/** A question of today's challenge. Draw it with another key for each. */
export function ChallengeQuestionView({ question, ...props }: ChallengeQuestionViewProps) {
  const { t } = useI18n();
  const { styles, theme } = props;
  const { type, options, correctIndex } = question;
  // A later server may ask in another way.
  const kind = KINDS.includes(type) ? (type as Kind) : null;
  // An unknown type takes the `default` instruction, and its raw name stands as the task.
  const instruction: TextKey = `dailyChallenge.prompt.${kind ?? 'default'}`;
  return (
    <QuestionFrame task={kind ? t(`dailyChallenge.qtype.${kind}`) : type} styles={styles}>
      <View style={styles.promptCard}>
        {kind === 'listenChoice' ? (
          <Speaker question={question} styles={styles} theme={theme} />
        ) : (
          <Text style={[styles.promptText, kind !== 'sentenceFill' && LARGE]}>
            {getPrompt(question)}
          </Text>
        )}
        <Text style={styles.promptSubText}>{t(instruction)}</Text>
      </View>
      <OptionList {...props} options={options} answer={options[correctIndex] ?? ''} />
    </QuestionFrame>
  );
}

const LARGE = { fontSize: 32, lineHeight: 42, fontWeight: '700' } as const;

/**
 * Takes the raw type, not the checked kind, so an unknown one falls through to the word. A fill-in
 * without a sentence shows a bare blank.
 */
function getPrompt({ type, word, meaningCn, sentence }: ChallengeQuestion): string {
  if (type === 'wordChoice') return meaningCn;
  return type === 'sentenceFill' ? sentence || NO_SENTENCE : word;
}

/**
 * A component of its own because hooks can't be called conditionally: this way speech is set up
 * for listening questions only.
 */
function Speaker({
  question: { wordId, word },
  styles,
  theme,
}: Pick<ChallengeQuestionViewProps, 'question' | 'styles' | 'theme'>) {
  // The hook and the button must be given the same id.
  const id = `dc_${wordId}`;
  const tts = useQuestionSpeech(id, word);
  return <SpeakerButton tts={tts} id={id} text={word} styles={styles} theme={theme} />;
}
