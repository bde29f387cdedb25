/*
 * Checks how an assessed utterance becomes an outcome, a score for the trained sound and a text
 * for the learner. The judging cases wrap labels and scores in a made-up assessment and compare
 * the outcome together with the target score, because the heard text and that score decide it
 * jointly. The other tests cover the matching of sound labels, on which the judging rests, and the
 * limits between the levels.
 */
import type { PronunciationResult } from '@/api/speech';
import { allPhonemes } from '@/data/phonemes';
import { i18n } from '@/i18n';

import { judgeSpeak } from './judgeSpeak';
import { arpabetToIPA, isPhonemeMatch } from './phonemeLabels';
import { getScoreLevel, getTargetFeedbackText } from './scoreLevels';

/**
 * The inserted word has no phonemes and comes first, so judgeSpeak must pass over it to reach the
 * scores of "ship".
 */
const assessed = (
  recognizedText: string,
  phonemes: [label: string, score: number][],
): PronunciationResult => ({
  ...{ pronunciationScore: 0, accuracyScore: 0, fluencyScore: 0, completenessScore: 0 },
  recognizedText,
  words: [
    { word: 'er', accuracyScore: 0, errorType: 'Insertion' },
    {
      word: 'ship',
      accuracyScore: 0,
      phonemes: phonemes.map(([phoneme, accuracyScore]) => ({ phoneme, accuracyScore })),
    },
  ],
});

// Both sides of the pass score of 60 are covered, and empty labels filled from the transcription.
// "sheep" is two edits from "ship", just within the threshold of 2. When two sounds match, the
// first counts, hence 95 for "banana".
test.each([
  [
    'Ship.',
    [
      ['sh', 95],
      ['IH1', 60],
      ['p', 0],
    ],
    'passed',
    60,
  ],
  [
    'I said ship',
    [
      ['ʃ', 95],
      ['ɪ', 59.9],
      ['p', 90],
    ],
    'phoneme_off',
    59.9,
  ],
  [
    'sheep',
    [
      ['', 95],
      ['', 20],
      ['', 90],
    ],
    'phoneme_off',
    20,
  ],
  ['ship', [['sh', 95]], 'phoneme_off', 0],
  ['', [['ih', 95]], 'wrong_word', 95],
  ['123!', [['ih', 95]], 'wrong_word', 95],
  [
    'banana',
    [
      ['ih', 95],
      ['ih', 30],
    ],
    'wrong_word',
    95,
  ],
] as [string, [string, number][], string, number][])(
  'judges "%s" said for "ship" as %s',
  (heard, phonemes, outcome, targetScore) => {
    const judgement = judgeSpeak(assessed(heard, phonemes), 'ship', 'ɪ', '/ʃɪp/');
    expect(judgement).toMatchObject({ outcome, targetScore });
  },
);

// "sue" is three edits from "zoo", beyond the threshold of 2, and counts only because a single
// sound differs.
test('takes another word of the training for the right one said badly', () => {
  const judge = (heard: string) => judgeSpeak(assessed(heard, [['z', 10]]), 'zoo', 'z', '/zuː/');
  expect(judge('sue').outcome).toBe('phoneme_off');
  expect(judge('house').outcome).toBe('wrong_word');
});

test('judges silence as a wrong word', () => {
  expect(judgeSpeak(null, 'ship', 'ɪ', '/ʃɪp/')).toMatchObject({
    ...{ outcome: 'wrong_word', heardText: '', targetScore: 0, hasTargetScore: false },
  });
});

test('knows every sound of the charts by its symbol and by its American code', () => {
  // These follow the order of allPhonemes, so a sound moved there must move here too; ih, eh and
  // aa each stand for two British sounds.
  const codes =
    'ih eh ae ah aa uh ax iy aa ao uw er ey ay oy ow aw ih eh p b t d k g f v th dh s z sh zh hh ch jh m n ng l r w y';
  for (const [at, code] of codes.split(' ').entries()) {
    const { symbol } = allPhonemes[at]!;
    expect([symbol, isPhonemeMatch(symbol, symbol)]).toEqual([symbol, true]);
    expect([symbol, isPhonemeMatch(`${code.toUpperCase()}1`, symbol)]).toEqual([symbol, true]);
  }
  expect(isPhonemeMatch('', 'ɪ')).toBe(false);
  expect(isPhonemeMatch('s', 'θ')).toBe(false);
  expect(arpabetToIPA('XYZ')).toBe('XYZ');
});

test.each([
  [90, 'Perfect!', 'Standard pronunciation 👍'],
  [89.9, 'Great!', 'Close to standard'],
  [60, 'Good!', 'Watch your mouth shape, keep practicing'],
  [0, 'Keep going!', 'Try this'],
])('puts %s points into words', async (score, label, sentence) => {
  await i18n.loadAll();
  const t = i18n.in('en');
  expect(getScoreLevel(score, t).label).toBe(label);
  expect(getTargetFeedbackText('ɪ', score, 'this', t)).toBe(`Target phoneme /ɪ/ — ${sentence}`);
});
