import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Button } from '@/components/Button';
import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useShake } from '@/components/useShake';
import { useI18n } from '@/i18n';
import type { PuzzlePart } from '@/services/quiz';
import { type Theme, useTheme } from '@/theme';

import { Verdict } from '../Verdict';

interface WordPuzzleProps {
  parts: readonly PuzzlePart[];
  /** Joined they are the word. */
  correctParts: readonly string[];
  /** Called at every check. */
  onResult(isCorrect: boolean): void;
  disabled?: boolean;
}

/** A word to spell from its pieces, with a check button of its own. */
export function WordPuzzle({ parts, correctParts, onResult, disabled = false }: WordPuzzleProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createPuzzleStyles(theme);
  const { success, error, text } = theme.colors;
  const [chosen, setChosen] = useState<readonly PuzzlePart[]>([]);
  const [result, setResult] = useState<'correct' | 'wrong' | null>(null);
  const { style: shaking, shake } = useShake();
  const isLocked = disabled || result === 'correct';
  const answer = correctParts.join('');

  const choose = (next: readonly PuzzlePart[]) => {
    setChosen(next);
    setResult(null);
  };
  const toggle = (part: PuzzlePart) =>
    choose(chosen.includes(part) ? chosen.filter((other) => other !== part) : [...chosen, part]);
  const check = () => {
    const spelled = chosen.map((part) => part.text).join('');
    const isCorrect = spelled.toLowerCase() === answer.toLowerCase();
    setResult(isCorrect ? 'correct' : 'wrong');
    if (!isCorrect) shake();
    onResult(isCorrect);
  };
  const getChipColor = ({ isDistractor }: PuzzlePart) => {
    if (result === 'correct') return success;
    return result === 'wrong' && isDistractor ? error : theme.colors.primary;
  };

  return (
    <View style={styles.column}>
      <Animated.View style={[styles.slot, result && styles[result], shaking]}>
        {chosen.length === 0 ? (
          <Text style={styles.placeholder}>{t('wordPractice.tapFragments')}</Text>
        ) : (
          <>
            <View style={styles.spelled}>
              {chosen.map((part) => (
                <Tappable
                  key={part.id}
                  disabled={isLocked}
                  onPress={() => toggle(part)}
                  style={[styles.piece, { backgroundColor: getChipColor(part) }]}
                >
                  <Text style={styles.pieceText}>{part.text}</Text>
                </Tappable>
              ))}
            </View>
            {result === 'correct' ? null : (
              <Tappable
                aria-label={t('words.difficult.clearAll')}
                disabled={isLocked}
                onPress={() => choose([])}
                style={styles.clear}
              >
                <Icon name="close" size={18} color={text.tertiary} />
              </Tappable>
            )}
          </>
        )}
      </Animated.View>
      <View style={styles.pool}>
        {parts.map((part) => (
          <Tappable
            key={part.id}
            aria-pressed={chosen.includes(part)}
            disabled={isLocked}
            onPress={() => toggle(part)}
            style={[styles.part, chosen.includes(part) && styles.used]}
          >
            <Text style={styles.partText}>{part.text}</Text>
          </Tappable>
        ))}
      </View>
      {result === null ? (
        <Button
          label={t('wordPractice.checkSpelling')}
          isDisabled={disabled || chosen.length === 0}
          onPress={check}
        />
      ) : null}
      {result === 'wrong' ? (
        <Button
          look="quiet"
          icon="refresh"
          label={t('common.retry')}
          isDisabled={disabled}
          onPress={() => choose([])}
        />
      ) : null}
      <Verdict
        isCorrect={result && result === 'correct'}
        title={
          result === 'wrong'
            ? t('wordPractice.correctAnswer', { answer })
            : t('wordPractice.spellingCorrect')
        }
      />
    </View>
  );
}

const createPuzzleStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    column: { gap: spacing.lg },
    slot: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 76,
      paddingVertical: spacing.sm,
      paddingHorizontal: spacing.spacing[3],
      borderWidth: 2,
      borderStyle: 'dashed',
      borderColor: colors.border.dark,
      borderRadius: spacing.borderRadius.md,
    },
    correct: {
      borderStyle: 'solid',
      borderColor: colors.success,
      backgroundColor: `${colors.success}14`,
    },
    wrong: {
      borderStyle: 'solid',
      borderColor: colors.error,
      backgroundColor: `${colors.error}14`,
    },
    placeholder: {
      ...typography.textStyles.body,
      flex: 1,
      textAlign: 'center',
      color: colors.text.tertiary,
    },
    spelled: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
    piece: {
      minHeight: 48,
      minWidth: 40,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: spacing.spacing[3],
      borderRadius: spacing.borderRadius.base,
    },
    pieceText: {
      fontSize: typography.fontSize.xl,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.inverse,
    },
    clear: { width: 44, height: 48, alignItems: 'center', justifyContent: 'center' },
    pool: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      gap: spacing.spacing[3],
    },
    part: {
      minHeight: 56,
      minWidth: 56,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: spacing.md,
      borderWidth: 2,
      borderColor: colors.border.medium,
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.card,
    },
    used: { opacity: 0.5 },
    partText: {
      fontSize: typography.fontSize.xl,
      fontWeight: typography.fontWeight.medium,
      color: colors.text.primary,
    },
  });
