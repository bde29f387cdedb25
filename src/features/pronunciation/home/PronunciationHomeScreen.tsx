/*
 * Draws the sounds of English as a banner with figures above two grids, vowels and consonants.
 * usePronunciationHome supplies sounds, progress and handlers; the screen works out the card width
 * and gives each card its stars and playback view.
 */
import { ScrollView, View } from 'react-native';

import { PracticeHeader } from '@/components/PracticeHeader';
import { Text } from '@/components/text';
import type { Phoneme } from '@/data/phonemeRecords';
import { useI18n } from '@/i18n';
import { useWindowSize } from '@/platform/windowSize/windowSize';
import { useTheme } from '@/theme';

import { getProgressStars } from './getProgressStars';
import { PhonemeCard } from './PhonemeCard';
import { createStyles, GAP, type HomeStyles, MARGIN } from './styles';
import { type PronunciationHome, usePronunciationHome } from './usePronunciationHome';

/** All sounds of English, to hear and to open their training. */
export function PronunciationHomeScreen() {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const home = usePronunciationHome();
  const { width } = useWindowSize();
  // Two cards share what the margins and the gap leave: a window of 390 gives (390 - 32 - 10) / 2
  // = 174. The styles use the same constants, so a pair fills the row without wrapping.
  const cardWidth = (width - 2 * MARGIN - GAP) / 2;
  // Called as a function, not used as a component: a component defined in here could be a new type
  // at the next render, and its cards would mount again.
  const drawChart = (title: string, phonemes: readonly Phoneme[]) => (
    <>
      <View style={styles.section}>
        <Text style={styles.sectionTitle} role="heading">
          {title}
        </Text>
        <Text style={styles.sectionCount}>{`${phonemes.length}${t('learn.phonemeUnit')}`}</Text>
      </View>
      <View style={styles.grid}>
        {phonemes.map((phoneme) => (
          <PhonemeCard
            key={phoneme.symbol}
            phoneme={phoneme}
            stars={getProgressStars(home.progressMap.get(phoneme.symbol))}
            width={cardWidth}
            tts={home.getCardTTS(phoneme)}
            onPress={home.handlePhonemePress}
            onPlay={home.handlePhonemePlay}
            styles={styles}
            theme={theme}
          />
        ))}
      </View>
    </>
  );
  return (
    <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      <Banner home={home} styles={styles} />
      {drawChart(t('learn.vowels'), home.vowels)}
      {drawChart(t('learn.consonants'), home.consonants)}
    </ScrollView>
  );
}

/**
 * The banner is given home, as a second call of the hook would make its own speech and load the
 * progress again.
 */
interface BannerProps {
  home: PronunciationHome;
  styles: HomeStyles;
}

function Banner({ home, styles }: BannerProps) {
  const { t } = useI18n();
  // Pairs of value and label. The label is also the key, so the four must differ. The map's size
  // counts sounds, not practice runs.
  const figures = [
    [home.totalPhonemes, t('learn.totalPhonemes')],
    [home.progressMap.size, t('words.practiced')],
    [home.vowels.length, t('learn.vowels')],
    [home.consonants.length, t('learn.consonants')],
  ] as const;
  return (
    <PracticeHeader title={t('learn.pronunciationTraining')} text={t('learn.pronunciationDesc')}>
      {figures.map(([value, label]) => (
        <View key={label} style={styles.figure}>
          <Text style={styles.figureValue}>{value}</Text>
          <Text style={styles.figureLabel}>{label}</Text>
        </View>
      ))}
    </PracticeHeader>
  );
}
