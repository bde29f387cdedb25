/*
 * Shows three learning areas behind one segmented control. The titles and the views come from the
 * same list, so the index that the control reports picks the matching panel. Every panel is
 * rendered and the inactive ones are merely hidden. Each has its own Suspense boundary, so one
 * that is still loading doesn't replace the others.
 */
import { Suspense, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Later } from '@/components/Later';
import { Screen } from '@/components/Screen';
import { ArrivingView } from '@/components/states/ArrivingView';
import { SegmentedControl } from '@/components/states/SegmentedControl';
import { WordsGate } from '@/wordViews/WordsGate';
import { GrammarHomeScreen } from '@/features/grammar';
import { PronunciationHomeScreen } from '@/features/pronunciation';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { WordHomeScreen } from './home/WordHomeScreen';

/** The Words tab: words, pronunciation and grammar. */
export function LearnCenterScreen() {
  const { theme } = useTheme();
  const { t } = useI18n();
  // Starts at the first panel, the one rendered without Later around it.
  const [activeIndex, setActiveIndex] = useState(0);
  const styles = createStyles(theme);
  // The order matters: the position is the key, the active index and the test for which panel goes
  // without Later. Moving an entry changes which one that is.
  const panels = [
    {
      title: t('learn.words'),
      view: (
        <WordsGate>
          <WordHomeScreen />
        </WordsGate>
      ),
    },
    { title: t('learn.pronunciation'), view: <PronunciationHomeScreen /> },
    { title: t('learn.grammar'), view: <GrammarHomeScreen /> },
  ];
  return (
    <Screen isTab>
      <View style={styles.control}>
        <SegmentedControl
          segments={panels.map(({ title }) => title)}
          activeIndex={activeIndex}
          onChange={setActiveIndex}
          theme={theme}
        />
      </View>
      {/* All stay alive, so that each keeps its place while another one shows. */}
      {panels.map(({ view }, index) => (
        <View key={index} style={index === activeIndex ? styles.panel : styles.hidden}>
          <Suspense fallback={<ArrivingView />}>
            {index === 0 ? view : <Later>{view}</Later>}
          </Suspense>
        </View>
      ))}
    </Screen>
  );
}

/**
 * `display: 'none'` takes a panel out of the layout without unmounting it, so its state survives.
 */
const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    control: { paddingHorizontal: spacing.lg, paddingVertical: spacing.sm },
    panel: { flex: 1 },
    hidden: { display: 'none' },
  });
