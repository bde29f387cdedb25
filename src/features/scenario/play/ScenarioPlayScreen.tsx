/*
 * Draws one chapter in one of three states: not found, summary, or the growing list of steps.
 * State and handlers come from useScenarioPlay; the screen picks the state and passes the same
 * `play` object down to the view of each visible step. Those views report answers through it,
 * which makes the current step done and brings up the button that advances to the next step or to
 * the summary.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';

import { Button } from '@/components/Button';
import { HeaderCount } from '@/components/HeaderCount';
import { Screen } from '@/components/Screen';
import { EmptyView } from '@/components/states/EmptyView';
import { Text } from '@/components/text';
import type { AppScreens } from '@/navigation/screens';
import { useTheme } from '@/theme';

import type { ScenarioScene } from '../data';
import { ScenarioSummaryView } from './ScenarioSummaryView';
import { renderStep } from './steps/renderStep';
import { createStyles, type Styles } from './styles';
import { useScenarioPlay } from './useScenarioPlay';

/** A chapter that the learner reveals step by step, and what it has taught. */
export function ScenarioPlayScreen() {
  const { params } = useRoute<RouteProp<AppScreens, 'ScenarioPlay'>>();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  // Absent route params become an empty id, which has no chapter and so ends in the empty view.
  // The ref belongs to the ScrollView here, while the rest goes on to the steps.
  const { scrollViewRef, ...play } = useScenarioPlay({ chapterId: params?.chapterId ?? '' });
  const { chapter, t } = play;
  // Hooks have to stay above this return, since React needs them in the same order on each render.
  // Below it `chapter` is known to exist.
  if (!chapter)
    return (
      <Screen title="">
        <EmptyView icon="search-off" title="Chapter not found" />
      </Screen>
    );
  // The score is worked out only here, from the results gathered by then.
  if (play.phase === 'summary')
    return (
      <ScenarioSummaryView
        chapter={chapter}
        score={play.calculateScore()}
        onBack={play.handleBack}
        t={t}
        styles={styles}
      />
    );
  // With "handled", a tap on a button inside the list works while the keyboard is open instead of
  // only closing it. The index given to getSceneTransition is the place in visibleSteps, so that
  // list has to start at the first step of the chapter for the headings to fall right.
  return (
    <Screen
      title={chapter.titleZh}
      right={<HeaderCount text={`${t('scenario.chapter')} ${chapter.chapterNumber}`} />}
      onBack={play.handleBack}
    >
      <ScrollView
        ref={scrollViewRef}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.column}
      >
        {play.visibleSteps.map(({ step }, index) => (
          <View key={step.id} style={styles.step}>
            {renderSceneTransition(play.getSceneTransition(index), styles)}
            {renderStep({ step, play, styles, theme })}
          </View>
        ))}
        {play.isCurrentStepDone ? (
          <Button
            label={t(play.isAllStepsVisible ? 'scenario.viewSummary' : 'scenario.continue')}
            onPress={play.advanceStep}
          />
        ) : null}
      </ScrollView>
    </Screen>
  );
}

/** Stands before the first step of every scene. */
const renderSceneTransition = (scene: ScenarioScene | undefined, styles: Styles) =>
  scene ? (
    <View style={styles.scene}>
      <Text role="heading" style={styles.sceneTitle}>
        {scene.title}
      </Text>
      <Text style={styles.small}>{scene.titleZh}</Text>
    </View>
  ) : null;
