import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { Verdict } from '@/quiz';
import type { Theme } from '@/theme';

import { PromptSentence } from './PromptSentence';
import { splitAtWord } from './sentenceParts';
import type { PracticeViewProps } from './types';

/** A sentence that uses the word rightly or wrongly. */
export function UsageJudgeView(props: PracticeViewProps<'usage_judge'>) {
  const { question, isAnswered, isCorrect, onAnswer, styles, theme } = props;
  const { sentence, sentenceCn, targetWord, correctSentence, explanation } = question;
  const { t } = useI18n();
  const own = createStyles(theme);
  const [chosen, setChosen] = useState<boolean | null>(null);
  const judge = (judgement: boolean) => {
    setChosen((first) => first ?? judgement); // two fingers at once
    onAnswer(judgement === question.isCorrect);
  };
  const { success, error, text, border, card } = theme.colors;
  return (
    <View style={styles.puzzleContainer}>
      <View style={[styles.promptCard, own.lines]}>
        <PromptSentence parts={splitAtWord(sentence, targetWord)} styles={styles} theme={theme} />
        <Text style={styles.promptSubText}>{sentenceCn}</Text>
      </View>
      <Text style={own.task}>{t('wordPractice.judgePrompt')}</Text>
      <View style={own.buttons}>
        {[true, false].map((judgement) => {
          const isChosen = judgement === chosen;
          const isRight = isAnswered && judgement === question.isCorrect;
          const color = isRight
            ? success
            : !isChosen
              ? null
              : judgement && !isAnswered
                ? success
                : error;
          const icon = judgement ? 'check-circle-outline' : 'highlight-off';
          return (
            <Tappable
              key={String(judgement)}
              disabled={isAnswered}
              onPress={() => judge(judgement)}
              style={[
                own.button,
                color
                  ? { borderColor: color, backgroundColor: `${color}14` }
                  : { borderColor: border.light, backgroundColor: card },
              ]}
            >
              <Icon
                name={isRight ? 'check-circle' : icon}
                size={28}
                color={color ?? text.tertiary}
              />
              <Text style={[own.label, isRight && { fontWeight: '700', color: success }]}>
                {t(judgement ? 'wordPractice.judgeCorrect' : 'wordPractice.judgeWrong')}
              </Text>
            </Tappable>
          );
        })}
      </View>
      <Verdict
        isCorrect={isAnswered ? isCorrect : null}
        title={t(isCorrect ? 'wordPractice.judgeRight' : 'wordPractice.judgeWrongResult')}
        explanation={[
          !question.isCorrect && correctSentence
            ? t('wordPractice.correctUsage', { sentence: correctSentence })
            : '',
          explanation,
        ]
          .filter(Boolean)
          .join('\n')}
      />
    </View>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    lines: { gap: spacing.sm },
    task: { ...typography.textStyles.body, textAlign: 'center', color: colors.text.secondary },
    buttons: { flexDirection: 'row', gap: spacing.spacing[3] },
    button: {
      flex: 1,
      alignItems: 'center',
      gap: spacing.xs,
      paddingVertical: spacing.md,
      borderWidth: 2,
      borderRadius: spacing.borderRadius.md,
    },
    label: { ...typography.textStyles.body, color: colors.text.primary },
  });
