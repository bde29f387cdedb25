/*
 * Shows a table with blank cells and, below it, the words offered for the active blank. A tapped
 * word fills that blank and moves on to another; when none is empty, the words go to `onSelect`
 * joined by commas in the order of `blanks`, the form `checkAnswer` compares with. `active` and
 * `words` address a blank by its index in `blanks`, not by row and column.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { QuestionFrame } from '@/quiz';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { AnswerCard } from './AnswerCard';
import type { GrammarQuizProps } from './quizProps';
import { WordChip } from './WordChip';

/**
 * Just for display: in `words` an empty blank is `undefined`, which is what `place` looks for.
 */
const EMPTY = '___';

/** Whole sentences have marks of their own. */
const listAnswers = (answers: readonly string[]) =>
  answers.join(answers.some((answer) => /[.!?]$/.test(answer)) ? '\n' : ', ');

/** A table with blank cells, filled one after another. */
export function TableFillQuiz(props: GrammarQuizProps) {
  const { question, isAnswered, onSelect, onTouch, styles } = props;
  const { t } = useI18n();
  const [active, setActive] = useState(0);
  const [words, setWords] = useState<readonly (string | undefined)[]>([]);
  const { tableData } = question;
  // Has to stay below the hooks, since React needs the same hooks called in the same order at each
  // render.
  if (!tableData) return null;
  const { headers = [], rows = [], blanks = [] } = tableData;
  const last = blanks.length - 1;

  function place(word: string) {
    // Built from `blanks` because `words` starts as an empty list; this way untouched blanks get
    // an entry too and are found as empty below.
    const next = blanks.map((_, index) => (index === active ? word : words[index]));
    setWords(next);
    const empty = next.flatMap((entry, index) => (entry === undefined ? [index] : []));
    // Prefers the next empty blank after this one, then the first empty one, then the neighbour,
    // but not past the last. With three blanks, filling 2 while 0 is empty goes back to 0;
    // changing 0 in a full table goes to 1.
    setActive(empty.find((index) => index > active) ?? empty[0] ?? Math.min(active + 1, last));
    onTouch();
    // Also runs when a word is exchanged in a full table, so the answer told is the latest.
    if (empty.length === 0) onSelect(next.join(','));
  }

  function lookOf(blank: number) {
    if (!isAnswered) return { box: blank === active && styles.activeSlot };
    return words[blank] === blanks[blank]?.answer
      ? { box: styles.correctBox, letters: styles.correctText }
      : { box: styles.incorrectBox, letters: styles.incorrectText };
  }

  return (
    <QuestionFrame task={t('learn.completeTable')} styles={styles}>
      {question.question ? <Text style={styles.instruction}>{question.question}</Text> : null}
      <View style={styles.table}>
        {headers.length > 0 ? (
          <View style={[styles.tableRow, styles.tableHeader]}>
            {headers.map((header, col) => (
              <View key={col} style={styles.cell}>
                <Text style={styles.headerText}>{header}</Text>
              </View>
            ))}
          </View>
        ) : null}
        {rows.map((cells, row) => (
          <View key={row} style={[styles.tableRow, styles.tableLine]}>
            {cells.map((cell, col) => {
              // Rows count from 0 without the header. A plain cell gives -1; `lookOf` is called
              // for it too, but its result is used for blanks alone.
              const blank = blanks.findIndex((entry) => entry.row === row && entry.col === col);
              const look = lookOf(blank);
              return (
                <View key={col} style={styles.cell}>
                  {blank < 0 ? (
                    <Text style={styles.cellText}>{cell}</Text>
                  ) : (
                    <Tappable
                      disabled={isAnswered}
                      aria-pressed={!isAnswered && blank === active}
                      onPress={() => setActive(blank)}
                      style={[styles.blank, look.box]}
                    >
                      <Text style={[styles.blankText, look.letters]}>{words[blank] ?? EMPTY}</Text>
                    </Tappable>
                  )}
                </View>
              );
            })}
          </View>
        ))}
      </View>
      {isAnswered ? null : (
        <View style={styles.wordBankContainer}>
          {blanks[active]?.options.map((word) => (
            <WordChip
              key={word}
              text={word}
              isLocked={false}
              onPress={() => place(word)}
              styles={styles}
            />
          ))}
        </View>
      )}
      <AnswerCard {...props} rightAnswer={listAnswers(blanks.map(({ answer }) => answer))} />
    </QuestionFrame>
  );
}
