import type { GrammarQuestion } from '@/api/grammar';

/** Whether a question is answered rightly. Every view tells its answer as one text. */
export function checkAnswer(question: GrammarQuestion, answer: string): boolean {
  switch (question.type) {
    case 'dual_blank': {
      const [first, second] = answer.split('|');
      return first === question.answer && second === question.answer2;
    }
    case 'table_fill': {
      const blanks = question.tableData?.blanks;
      return blanks !== undefined && answer === blanks.map((blank) => blank.answer).join(',');
    }
    case 'sentence_reorder':
    case 'word_assembly': {
      const sentence = normalize(answer);
      const right = [question.answer ?? '', ...(question.acceptableAnswers ?? [])];
      return right.some((candidate) => normalize(candidate) === sentence);
    }
    default:
      return answer === question.answer;
  }
}

/** Chips have no capitals and no marks; an apostrophe is part of its word. */
const normalize = (sentence: string): string =>
  sentence
    .toLowerCase()
    .replace(/[,;.!?]/g, '')
    .replace(/\s+/g, ' ')
    .trim();
