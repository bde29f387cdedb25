/*
 * Draws a speaking drill: the target sound, an expandable tip, the word, and below them the part
 * that fits the current step. The practice object's drillStep picks among listening, recording,
 * assessing and feedback, and the handlers passed down from it report what the learner does. An
 * error from the pronunciation state is shown beneath whichever step is current, so it doesn't
 * replace the controls for trying again.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import type { SpeakDrill } from '../generateSessionDrills';
import { DrillPage } from './DrillPage';
import { PhonemeTip } from './PhonemeTip';
import { SpeakFeedback } from './SpeakFeedback';
import { AssessingStep, ListenStep, RecordStep } from './SpeakSteps';
import type { ViewProps } from './viewProps';

/**
 * Maps a word's position to a translation key; as const keeps the keys as literal types for t.
 */
const POSITIONS = {
  beginning: 'phonemePractice.speak.posBeginning',
  middle: 'phonemePractice.speak.posMiddle',
  end: 'phonemePractice.speak.posEnd',
} as const;

/** A word to hear and to say. */
export function PracticeView({
  drill,
  practice,
  styles,
  theme,
}: ViewProps & { drill: SpeakDrill }) {
  const { t } = useI18n();
  const { targetPhoneme, word } = drill;
  const { drillStep, pronunciation, progress } = practice;
  // The result is checked together with the step, because feedback can't be drawn without it. If
  // the step is feedback and there is no result, no step part appears, though an error still can.
  const { error, result } = pronunciation;
  // Gathered once and spread into whichever step part is drawn.
  const shared = { practice, styles, theme };
  // A position that isn't in the table is worded as the end of the word.
  const position = t(POSITIONS[word.position] ?? POSITIONS.end);
  return (
    <DrillPage
      practice={practice}
      styles={styles}
      footer={
        <View style={styles.row}>
          <Button
            label={t('phonemePractice.speak.retry')}
            look="secondary"
            icon="refresh"
            onPress={practice.handleRetryDrill}
            style={styles.fill}
          />
          <Button
            label={
              progress.current >= progress.total
                ? t('phonemePractice.speak.finish')
                : t('phonemePractice.speak.next')
            }
            icon="arrow-forward"
            onPress={practice.handleNextDrill}
            style={styles.fill}
          />
        </View>
      }
    >
      <View style={styles.target}>
        <Text style={styles.targetSymbol}>{`/${targetPhoneme.symbol}/`}</Text>
        <Text numberOfLines={1} style={[styles.text, styles.fill]}>
          {targetPhoneme.mouthTip}
        </Text>
      </View>
      <PhonemeTip
        phoneme={targetPhoneme}
        expanded={practice.tipExpanded}
        onToggle={practice.handleToggleTip}
        styles={styles}
      />
      <View style={styles.centred}>
        <Text style={styles.word} role="heading">
          {word.word}
        </Text>
        <Text style={styles.phonetic}>{word.phonetic}</Text>
        <Text style={styles.position}>
          {t('phonemePractice.speak.positionHint', { phoneme: targetPhoneme.symbol, position })}
        </Text>
      </View>
      {drillStep === 'listen' ? <ListenStep {...shared} /> : null}
      {drillStep === 'record' ? <RecordStep {...shared} /> : null}
      {drillStep === 'assessing' ? <AssessingStep {...shared} /> : null}
      {drillStep === 'feedback' && result ? (
        <SpeakFeedback drill={drill} result={result} {...shared} />
      ) : null}
      {error ? (
        <View style={styles.error} role="alert">
          <Icon name="error" size={20} color={theme.colors.error} />
          <Text style={styles.errorText}>{error}</Text>
        </View>
      ) : null}
    </DrillPage>
  );
}
