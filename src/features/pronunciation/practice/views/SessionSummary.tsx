import { View } from 'react-native';

import { Button } from '@/components/Button';
import { ConfettiEffect } from '@/components/overlays/ConfettiEffect';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { PHONEME_CONFETTI_COLORS } from '@/data/colors';
import { useI18n } from '@/i18n';

import { getScoreLevel } from '../../judging/scoreLevels';
import type { PhonemePracticeSession } from '../createPhonemePractice';
import { isSpoken, tallyListening } from '../results';
import type { ViewProps } from './viewProps';

const CONFETTI_FROM = 75;

/** What a finished session has brought. */
export function SessionSummary({
  session,
  practice,
  styles,
  theme,
}: ViewProps & { session: PhonemePracticeSession }) {
  const { t } = useI18n();
  const { targetPhoneme, results } = session;
  const spoken = results.filter(isSpoken);
  const listened = results.filter((result) => !isSpoken(result));
  const tally = tallyListening(results);
  const average =
    spoken.reduce((sum, { targetPhonemeScore }) => sum + targetPhonemeScore, 0) / spoken.length;
  const drawLevel = (score: number) => {
    const { emoji, label, color } = getScoreLevel(score, t);
    return (
      <Text style={[styles.level, { color: theme.colors[color] }]}>{`${emoji} ${label}`}</Text>
    );
  };
  return (
    <>
      <Screen
        scrolls
        contentStyle={styles.page}
        footer={
          <View style={styles.row}>
            <Button
              label={t('phonemePractice.summary.restart')}
              look="secondary"
              icon="refresh"
              onPress={practice.handleRestartSession}
              style={styles.wider}
            />
            <Button
              label={t('phonemePractice.summary.back')}
              onPress={practice.handleBack}
              style={styles.fill}
            />
          </View>
        }
      >
        <View style={[styles.centred, styles.summaryTop]}>
          <Text style={styles.emoji}>🎉</Text>
          <Text style={styles.summaryTitle} role="heading">
            {t('phonemePractice.summary.title')}
          </Text>
        </View>
        <View style={[styles.card, styles.centred]}>
          <Text style={styles.label}>{t('phonemePractice.summary.practicedToday')}</Text>
          <Text style={styles.summarySymbol}>{`/${targetPhoneme.symbol}/`}</Text>
          <Text style={styles.subtitle}>{targetPhoneme.name}</Text>
        </View>
        {results.length > 0 ? (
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
            {spoken.length > 0 ? (
              <View style={styles.line}>
                <Text style={[styles.text, styles.fill]}>
                  {t('phonemePractice.summary.speaking')}
                </Text>
                {drawLevel(average)}
              </View>
            ) : null}
          </View>
        ) : null}
        {spoken.length > 0 ? (
          <View style={styles.card}>
            <Text style={styles.section}>{t('phonemePractice.summary.speakDetail')}</Text>
            {spoken.map(({ word, targetPhonemeScore }, at) => (
              <View key={at} style={styles.line}>
                <Text style={styles.spokenWord}>{word.word}</Text>
                <Text style={[styles.phonetic, styles.fill]}>{word.phonetic}</Text>
                {drawLevel(targetPhonemeScore)}
              </View>
            ))}
          </View>
        ) : null}
        {targetPhoneme.mouthTip ? (
          <View style={styles.summaryTip}>
            <Text style={styles.label}>{t('phonemePractice.summary.tipTitle')}</Text>
            <Text style={styles.text}>{targetPhoneme.mouthTip}</Text>
          </View>
        ) : null}
      </Screen>
      <ConfettiEffect
        visible={average >= CONFETTI_FROM}
        colors={PHONEME_CONFETTI_COLORS}
        particleCount={25}
        duration={2000}
      />
    </>
  );
}
