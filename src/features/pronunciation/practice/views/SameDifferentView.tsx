/*
 * Draws a drill in which two words are played and the learner says whether they were the same. The
 * practice step drives the controls: either playing step locks both word buttons and dims the
 * answers, and only the choosing step lets an answer be given. ListeningPage supplies the frame
 * and calls back into describe for the wording once the answer has been judged.
 */
import { ActivityIndicator, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { type Translate, useI18n } from '@/i18n';

import type { SameDifferentDrill } from '../generateSessionDrills';
import { Choice, getMark } from './Choice';
import { ListeningPage, type VerdictText } from './ListeningPage';
import type { ViewProps } from './viewProps';

/**
 * Ties each word button to the number its handler expects and to the step in which that word is
 * playing. The step strings must match those of the practice, or the button would neither light up
 * nor lock.
 */
const WORDS = [
  { n: 1, step: 'playing_first', label: 'phonemePractice.sameDifferent.word1' },
  { n: 2, step: 'playing_second', label: 'phonemePractice.sameDifferent.word2' },
] as const;
/**
 * Pairs the value handed to the handler with its label. The same value is compared with
 * drill.isSame and with the learner's answer to mark the choices.
 */
const ANSWERS = [
  [true, 'phonemePractice.sameDifferent.same'],
  [false, 'phonemePractice.sameDifferent.different'],
] as const;

/**
 * With isSame true and the learner answering different, the first choice is marked as right but
 * not picked, and the second as picked but not right.
 */
export function SameDifferentView({ drill, ...shared }: ViewProps & { drill: SameDifferentDrill }) {
  const { t } = useI18n();
  const { practice, styles, theme } = shared;
  const { drillStep, selectedAnswer, tts } = practice;
  const { success, primary } = theme.colors;
  // True while either word plays, not just the one belonging to a given button, so the two can't
  // be started over each other from here.
  const isPlaying = WORDS.some(({ step }) => step === drillStep);
  return (
    <ListeningPage
      prompt={t('phonemePractice.sameDifferent.prompt')}
      describeAnswer={(isCorrect) => describe(drill, isCorrect, t)}
      {...shared}
    >
      <View style={styles.row}>
        {WORDS.map(({ n, step, label }) => {
          // The spinner needs this as well as tts.isLoading: loading is a single flag for both
          // words, and without the check both buttons would spin.
          const isCurrent = step === drillStep;
          return (
            <Tappable
              key={n}
              disabled={isPlaying}
              aria-busy={isCurrent}
              onPress={() => practice.handlePlaySDWord(n)}
              style={[styles.wordButton, isCurrent && styles.right]}
            >
              {isCurrent && tts.isLoading ? (
                <ActivityIndicator size="small" color={success} style={styles.wordIcon} />
              ) : (
                <Icon
                  name="volume-up"
                  size={32}
                  color={isCurrent ? success : primary}
                  style={styles.wordIcon}
                />
              )}
              <Text style={styles.label}>{t(label)}</Text>
            </Tappable>
          );
        })}
      </View>
      <View style={styles.row}>
        {ANSWERS.map(([answer, label]) => (
          <View key={label} style={styles.fill}>
            <Choice
              text={t(label)}
              mark={getMark(answer === drill.isSame, answer === selectedAnswer, drillStep)}
              isDisabled={drillStep !== 'choosing'}
              isDim={isPlaying}
              onPress={() => practice.handleSelectSameDifferent(answer)}
              styles={styles}
            />
          </View>
        ))}
      </View>
    </ListeningPage>
  );
}

/**
 * Picks one of four texts from whether the answer was right and whether the words were the same.
 * When they were the same, one word and its phonetic are enough; when they differed, both are
 * named.
 */
function describe(
  { word1, word2, isSame, contrastInfo }: SameDifferentDrill,
  isCorrect: boolean,
  t: Translate,
): VerdictText {
  // Numbered names let one translated sentence place both words and both phonetics.
  const both = {
    ...{ word1: word1.word, phonetic1: word1.phonetic },
    ...{ word2: word2.word, phonetic2: word2.phonetic },
  };
  if (isCorrect)
    return {
      title: t('phonemePractice.sameDifferent.correctSame'),
      explanation: isSame
        ? t('phonemePractice.sameDifferent.correctSameHint', {
            word: word1.word,
            phonetic: word1.phonetic,
          })
        : t('phonemePractice.sameDifferent.correctDiffHint', both),
    };
  // The branch follows the drill, not the answer: isSame true here means the learner said
  // different of two equal words. For differing words, contrastInfo is spread last, so a field of
  // the same name would override one from both.
  return isSame
    ? {
        title: t('phonemePractice.sameDifferent.wrongSame'),
        explanation: t('phonemePractice.sameDifferent.wrongSameHint', {
          word: word1.word,
          phonetic: word1.phonetic,
        }),
      }
    : {
        title: t('phonemePractice.sameDifferent.wrongDiff'),
        explanation: t('phonemePractice.sameDifferent.wrongDiffHint', { ...both, ...contrastInfo }),
      };
}
