/*
 * Shows the outcome of one spoken attempt. judgeDrill reduces the raw result to whether the word
 * matched, a score for the target sound and the scored phonemes; everything below follows from
 * these. A wrong word gets a warning and no sounds, since scores for another word would say little
 * about the target. The learner's recording can be played back in either case, as long as there is
 * one.
 */
import { View } from 'react-native';

import type { PronunciationResult } from '@/api/speech';
import { Button } from '@/components/Button';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { SPEAK_PASS_SCORE } from '../../judging/judgeSpeak';
import { arpabetToIPA, isPhonemeMatch } from '../../judging/phonemeLabels';
import { getScoreLevel, getTargetFeedbackText } from '../../judging/scoreLevels';
import type { SpeakDrill } from '../generateSessionDrills';
import { judgeDrill } from '../results';
import type { ViewProps } from './viewProps';

/**
 * The result is required here, so the caller has to wait for one before rendering.
 */
interface SpeakFeedbackProps extends ViewProps {
  drill: SpeakDrill;
  result: PronunciationResult;
}

/** How the word was said: whether it was the right one, and each of its sounds. */
export function SpeakFeedback({ drill, result, practice, styles, theme }: SpeakFeedbackProps) {
  const { t } = useI18n();
  const { symbol, mouthTip } = drill.targetPhoneme;
  const { wordMatched, hasTargetScore, targetScore, phonemes } = judgeDrill(drill, result);
  // Null unless the right word was said and the target sound was scored. The advice further down
  // hangs on this too, so targetScore isn't used when there is none.
  const level = wordMatched && hasTargetScore ? getScoreLevel(targetScore, t) : null;
  // Three outcomes: a wrong word gives the warning, a scored target its level, and a matching word
  // without a target score no headline at all, only the chips. The color is kept as a literal
  // because it indexes theme.colors.
  const verdict = !wordMatched
    ? { emoji: '🤔', label: t('phonemePractice.feedback.wrongWord'), color: 'warning' as const }
    : level;
  const isPlaying = practice.audioPlayer.isPlaying;
  return (
    <View style={styles.step} role="status">
      {verdict ? (
        <Text style={[styles.verdictTitle, { color: theme.colors[verdict.color] }]}>
          {`${verdict.emoji} ${verdict.label}`}
        </Text>
      ) : null}
      {wordMatched ? (
        <View style={styles.chips}>
          {phonemes.map(({ phoneme, accuracyScore }, at) => {
            // A score equal to the pass mark counts as good. The bar under a chip is independent
            // of this: it marks the sounds that match the target, and appears more than once if
            // the target recurs in the word.
            const isGood = accuracyScore >= SPEAK_PASS_SCORE;
            return (
              <View key={at} style={styles.chipColumn}>
                <View style={[styles.chip, isGood && styles.goodChip]}>
                  <Text style={[styles.chipText, isGood && styles.goodChipText]}>
                    {arpabetToIPA(phoneme)}
                  </Text>
                </View>
                {isPhonemeMatch(phoneme, symbol) ? <View style={styles.chipBar} /> : null}
              </View>
            );
          })}
        </View>
      ) : null}
      {level ? (
        <Text style={[styles.text, styles.centredText]}>
          {getTargetFeedbackText(symbol, targetScore, mouthTip, t)}
        </Text>
      ) : null}
      {practice.pronunciation.recordingUri ? (
        <Button
          label={
            isPlaying
              ? t('phonemePractice.speak.stopPlaying')
              : t('phonemePractice.speak.playRecording')
          }
          look="quiet"
          size="small"
          icon={isPlaying ? 'stop' : 'play-arrow'}
          onPress={practice.handlePlayRecording}
        />
      ) : null}
    </View>
  );
}
