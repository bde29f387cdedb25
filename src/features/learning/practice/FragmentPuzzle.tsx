/*
 * Lets the learner spell a word by tapping fragments from a bank into a slot, next to a part that
 * may be given. The slot and the verdict are local state: any change to the slot clears the
 * verdict, and a check sets it and reports through onAnswer. Bank and slot share the same fragment
 * objects, so a piece is found in either by identity.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Button } from '@/components/Button';
import { HeaderButton } from '@/components/HeaderButton';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useShake } from '@/components/useShake';
import { type PlainTextKey, useI18n } from '@/i18n';
import { Verdict } from '@/quiz';

import type { Fragment, Puzzle } from './fragments';
import type { PracticeViewProps } from './types';

interface FragmentPuzzleProps extends PracticeViewProps<'fill_blank' | 'complete_translation'> {
  /**
   * Used on mount only; passing another function later has no effect.
   */
  createPuzzle(answer: string): Puzzle;
  /** Stands in the empty slot. */
  hint: PlainTextKey;
  /** Said when the word is right. */
  praise: PlainTextKey;
  /** What is asked. */
  children: ReactNode;
}

/** A word to put together from its parts. A question that was answered earlier shows the whole word. */
export function FragmentPuzzle({ question, createPuzzle, ...props }: FragmentPuzzleProps) {
  const { isAnswered, isCorrect, onAnswer, styles, theme } = props;
  const { t } = useI18n();
  const { answer, explanation } = question;
  // The initializer runs once per mount. Calling createPuzzle on each render could yield new
  // fragment objects, and slot.includes would no longer find the placed ones. A new answer
  // therefore needs a new mount.
  const [{ given, parts, bank }] = useState(() => createPuzzle(answer));
  const [slot, setSlot] = useState<readonly Fragment[]>(isAnswered ? parts : []);
  // Null means unchecked since the last change, which is different from false, a failed check.
  const [verdict, setVerdict] = useState<boolean | null>(isAnswered ? isCorrect : null);
  const { style: shaking, shake } = useShake();
  // A right check locks the pieces at once, without waiting for isAnswered. A wrong one leaves
  // them movable as long as the parent hasn't marked the question as answered.
  const isLocked = isAnswered || verdict === true;
  const isEmpty = slot.length === 0;
  const { success, error } = theme.colors;

  // Every change of the slot goes through here. Dropping the verdict removes the colors and brings
  // back the check button, which is hidden while a verdict stands.
  const fill = (next: readonly Fragment[]) => {
    setSlot(next);
    setVerdict(null);
  };
  // A placed piece is taken out and the rest close up; any other goes to the end. From a, b, c,
  // tapping b leaves a, c, and tapping it again gives a, c, b.
  const toggle = (part: Fragment) =>
    fill(slot.includes(part) ? slot.filter((placed) => placed !== part) : [...slot, part]);
  const check = () => {
    // The given part always comes first: "re" with the pieces "act" and "ion" spells "reaction",
    // which also matches "Reaction" since case is ignored.
    const spelled = given + slot.map(({ text }) => text).join('');
    const isRight = spelled.toLowerCase() === answer.toLowerCase();
    setVerdict(isRight);
    if (!isRight) shake();
    // Called for every check, wrong ones included, so the parent may hear several answers to one
    // question.
    onAnswer(isRight);
  };
  // After a failed check only the distractors turn red. Right pieces in the wrong order keep the
  // primary color, and the slot's border alone shows the error.
  const getColor = ({ isDistractor }: Fragment) => {
    if (verdict === true) return success;
    return verdict === false && isDistractor ? error : theme.colors.primary;
  };
  // Undefined leaves the slot's own style in place. Otherwise the color is used for the border
  // and, with the hex alpha 14 (20 of 255, about 8%), for the background.
  const slotColor = verdict === null ? undefined : verdict ? success : error;

  // The verdict of a check here takes precedence over isCorrect, which is used only when the
  // question is answered and no local verdict exists.
  return (
    <View style={styles.puzzleContainer}>
      {props.children}
      <Animated.View
        style={[
          styles.answerSlot,
          { minHeight: 72, alignContent: 'center' },
          !isEmpty && styles.answerSlotFilled,
          slotColor ? { borderColor: slotColor, backgroundColor: `${slotColor}14` } : null,
          shaking,
        ]}
      >
        {given ? (
          <Text style={[styles.answerWordText, { color: verdict ? success : undefined }]}>
            {given}
          </Text>
        ) : null}
        {isEmpty ? (
          <Text style={[styles.promptSubText, { flex: 1, color: theme.colors.text.tertiary }]}>
            {t(props.hint)}
          </Text>
        ) : (
          slot.map((part) => (
            <Tappable
              key={part.id}
              disabled={isLocked}
              onPress={() => toggle(part)}
              style={[styles.answerWord, { backgroundColor: `${getColor(part)}18` }]}
            >
              <Text style={[styles.answerWordText, { color: getColor(part) }]}>{part.text}</Text>
            </Tappable>
          ))
        )}
        {isEmpty || isLocked ? null : (
          <View style={{ marginLeft: 'auto' }}>
            <HeaderButton
              icon="close"
              label={t('words.difficult.clearAll')}
              color={theme.colors.text.tertiary}
              onPress={() => fill([])}
            />
          </View>
        )}
      </Animated.View>
      <View style={styles.wordBankContainer}>
        {bank.map((part) => (
          <Tappable
            key={part.id}
            aria-pressed={slot.includes(part)}
            disabled={isLocked}
            onPress={() => toggle(part)}
            style={[styles.wordChip, slot.includes(part) && styles.wordChipUsed]}
          >
            <Text style={styles.wordChipText}>{part.text}</Text>
          </Tappable>
        ))}
      </View>
      {isAnswered || verdict !== null ? null : (
        <Button label={t('wordPractice.checkSpelling')} isDisabled={isEmpty} onPress={check} />
      )}
      <Verdict
        isCorrect={verdict ?? (isAnswered ? isCorrect : null)}
        title={
          (verdict ?? isCorrect) ? t(props.praise) : t('wordPractice.correctAnswer', { answer })
        }
        explanation={explanation}
      />
    </View>
  );
}
