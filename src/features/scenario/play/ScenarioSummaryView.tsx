/*
 * Shows the end of a chapter: stars, three figures and the key phrases to take away. It holds no
 * state and computes nothing, so the caller supplies a finished score, and the button in the
 * footer only calls onBack.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { RunEnd } from '@/components/RunEnd';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import type { Translate } from '@/i18n';

import type { ScenarioChapter } from '../data';
import type { ScenarioScore } from './scenarioRun';
import type { Styles } from './styles';

interface ScenarioSummaryViewProps {
  chapter: ScenarioChapter;
  /**
   * The overall value is not printed; it shows only through the stars. A dimension without results
   * arrives as 100, not as a blank.
   */
  score: ScenarioScore;
  onBack(): void;
  t: Translate;
  styles: Styles;
}

/**
 * Each name is both a field of the score and the end of a translation key, so a new one needs
 * both. `as const` keeps the literal types that make score[dimension] type-check.
 */
const DIMENSIONS = ['comprehension', 'expression', 'pronunciation'] as const;

export const ScenarioSummaryView = ({
  chapter,
  score,
  onBack,
  t,
  styles,
}: ScenarioSummaryViewProps) => (
  <Screen scrolls footer={<Button label={t('scenario.backToList')} onPress={onBack} />}>
    <RunEnd
      title={t('scenario.chapterComplete')}
      subtitle={chapter.titleZh}
      stars={{ count: score.stars }}
    />
    <View style={styles.figures}>
      {DIMENSIONS.map((dimension) => (
        <View key={dimension} style={styles.figure}>
          <Text style={styles.figureValue}>{score[dimension]}</Text>
          <Text style={styles.small}>{t(`scenario.${dimension}`)}</Text>
        </View>
      ))}
    </View>
    <View style={styles.phrases}>
      <Text role="heading" style={styles.sectionTitle}>
        {t('scenario.keyPhrases')}
      </Text>
      {chapter.summary.keyPhrases.map(({ phrase, translation, example }) => (
        <View key={phrase} style={styles.phrase}>
          <Text style={styles.phraseText}>{phrase}</Text>
          <Text style={styles.small}>{translation}</Text>
          <Text style={styles.example}>{example}</Text>
        </View>
      ))}
    </View>
  </Screen>
);
