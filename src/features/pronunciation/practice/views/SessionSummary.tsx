/*
 * Draws the end of a session: figures and spoken words if there are results, otherwise a network
 * notice, with the tip and the restart and back buttons in either case. The results are split by
 * isSpoken, since listening drills are counted as right or wrong while spoken ones carry a score.
 * The overview, the list of words and the confetti all work from the same results, and averageOf
 * gives both the overall speaking level and the decision about confetti.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { ConfettiEffect } from '@/components/overlays/ConfettiEffect';
import { RunEnd } from '@/components/RunEnd';
import { Screen } from '@/components/Screen';
import { EmptyView } from '@/components/states/EmptyView';
import { Text } from '@/components/text';
import { PHONEME_CONFETTI_COLORS } from '@/data/colors';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import { getScoreLevel } from '../../judging/scoreLevels';
import type { PhonemePracticeSession } from '../createPhonemePractice';
import { type DrillResult, isSpoken, tallyListening } from '../results';
import type { PracticeStyles } from '../styles';
import type { ViewProps } from './viewProps';

/**
 * The lowest average that brings confetti, itself included: spoken scores of 80 and 70 average 75
 * and qualify. Listening answers don't count towards it.
 */
const CONFETTI_FROM = 75;

/**
 * What the two result cards need; Level takes the same without the results.
 */
interface PartProps {
  results: readonly DrillResult[];
  styles: PracticeStyles;
  theme: Theme;
}

/** What a finished session has brought. */
export function SessionSummary({
  session,
  practice,
  styles,
  theme,
}: ViewProps & { session: PhonemePracticeSession }) {
  const { t } = useI18n();
  // An empty list of results is treated as a session that couldn't be held, so the title and both
  // cards are left out. The average is 0 then, which keeps the confetti away too.
  const { targetPhoneme, results } = session;
  // The tip depends on its own text alone, so it is shown even when there are no results.
  const { symbol, name, mouthTip } = targetPhoneme;
  return (
    <>
      <Screen
        scrolls
        contentStyle={[styles.page, styles.summary]}
        footer={
          <View style={styles.row}>
            <Button
              label={t('phonemePractice.summary.restart')}
              look="secondary"
              icon="refresh"
              onPress={practice.handleRestartSession}
              style={styles.grows}
            />
            <Button
              label={t('phonemePractice.summary.back')}
              onPress={practice.handleBack}
              style={styles.grows}
            />
          </View>
        }
      >
        {results.length > 0 ? (
          <>
            <RunEnd
              title={t('phonemePractice.summary.title')}
              subtitle={t('phonemePractice.summary.practicedToday')}
              figure={`/${symbol}/`}
              detail={name}
            />
            <Overview results={results} styles={styles} theme={theme} />
            <SpokenWords results={results} styles={styles} theme={theme} />
          </>
        ) : (
          // Without a connection nothing can be heard or judged.
          <EmptyView icon="wifi-off" title={t('common.networkError')} />
        )}
        {mouthTip ? (
          <View style={styles.summaryTip}>
            <Text style={styles.label}>{t('phonemePractice.summary.tipTitle')}</Text>
            <Text style={styles.text}>{mouthTip}</Text>
          </View>
        ) : null}
      </Screen>
      <ConfettiEffect
        visible={averageOf(results) >= CONFETTI_FROM}
        colors={PHONEME_CONFETTI_COLORS}
        particleCount={25}
        duration={2000}
      />
    </>
  );
}

/**
 * Shows up to two lines, each only if the session had drills of its kind. Listening gets one dot
 * per answer in the order given, and a count; speaking gets a single level for the average score.
 */
function Overview({ results, styles, theme }: PartProps) {
  const { t } = useI18n();
  // A falsy tally leaves out the whole listening line, dots included.
  const tally = tallyListening(results);
  // The complement of the filter in SpokenWords, so a result appears either as a dot or as a word,
  // not both.
  const listened = results.filter((result) => !isSpoken(result));
  return (
    <View style={styles.card}>
      <Text style={styles.section}>{t('phonemePractice.summary.overview')}</Text>
      {tally ? (
        <View style={styles.line}>
          <Text style={styles.text}>{t('phonemePractice.summary.listening')}</Text>
          <View style={styles.dots}>
            {listened.map(({ correct }, at) => (
              <View key={at} style={[styles.dot, correct && styles.rightDot]} />
            ))}
          </View>
          <Text style={styles.text}>
            {t('phonemePractice.summary.correctCount', {
              correct: tally.correctCount,
              total: tally.totalCount,
            })}
          </Text>
        </View>
      ) : null}
      {results.some(isSpoken) ? (
        <View style={styles.line}>
          <Text style={[styles.text, styles.fill]}>{t('phonemePractice.summary.speaking')}</Text>
          <Level score={averageOf(results)} styles={styles} theme={theme} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * Lists each spoken word with the level reached for the trained sound, not for the word as a
 * whole. A session without spoken words gets no card, rather than a heading with nothing below it.
 */
function SpokenWords({ results, styles, theme }: PartProps) {
  const { t } = useI18n();
  // Rows are keyed by index, so the same word may occur twice without its keys clashing.
  const spoken = results.filter(isSpoken);
  if (spoken.length === 0) return null;
  return (
    <View style={styles.card}>
      <Text style={styles.section}>{t('phonemePractice.summary.speakDetail')}</Text>
      {spoken.map(({ word, targetPhonemeScore }, at) => (
        <View key={at} style={styles.line}>
          <Text style={styles.spokenWord}>{word.word}</Text>
          <Text style={[styles.phonetic, styles.fill]}>{word.phonetic}</Text>
          <Level score={targetPhonemeScore} styles={styles} theme={theme} />
        </View>
      ))}
    </View>
  );
}

/**
 * Turns a score into an emoji and a label. The color that comes back is a key into theme.colors,
 * not a color value, so it must be looked up before use.
 */
function Level({ score, styles, theme }: Omit<PartProps, 'results'> & { score: number }) {
  const { t } = useI18n();
  const { emoji, label, color } = getScoreLevel(score, t);
  return <Text style={[styles.level, { color: theme.colors[color] }]}>{`${emoji} ${label}`}</Text>;
}

/** Of the trained sound in the spoken words; 0 without any. */
function averageOf(results: readonly DrillResult[]): number {
  // The filter also narrows the type, which is what makes targetPhonemeScore readable.
  const scores = results.filter(isSpoken).map(({ targetPhonemeScore }) => targetPhonemeScore);
  // The divisor is at least 1, so an empty list gives 0 / 1 = 0 instead of NaN. The average isn't
  // rounded: 80 and 75 give 77.5.
  return scores.reduce((sum, score) => sum + score, 0) / Math.max(1, scores.length);
}
