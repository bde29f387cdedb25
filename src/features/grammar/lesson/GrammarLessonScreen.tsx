/*
 * Renders a grammar lesson from the object that useGrammarLesson returns, which carries the state
 * and the handlers; the components here keep none. LessonPage picks what to show by that object:
 * the notice for an unknown point, the result, the tips or the current question. The same
 * explanation appears in two places, as the opening page in the tips stage and later in a sheet
 * behind the header's lightbulb. RunPause sits beside the page, outside its branches, so it stays
 * mounted when the page changes.
 */
import { Button } from '@/components/Button';
import { HeaderButton } from '@/components/HeaderButton';
import { RunHeader } from '@/quiz';
import { Screen } from '@/components/Screen';
import { Sheet } from '@/components/Sheet';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { SmartTip } from '../questions';
import { QuestionView } from '../run/QuestionView';
import { hasRunButton, RunButton, RunPause } from '../run/RunButton';
import { RunPage } from '../run/RunPage';
import { createStyles } from '../styles';
import { UnknownPoint } from '../UnknownPoint';
import { GrammarTipsCard } from './GrammarTipsCard';
import { ResultView } from './ResultView';
import { useGrammarLesson } from './useGrammarLesson';

/** A lesson on one grammar point, up to its stars. */
export function GrammarLessonScreen() {
  const lesson = useGrammarLesson();
  return (
    <>
      <LessonPage lesson={lesson} />
      <RunPause run={lesson} />
    </>
  );
}

/**
 * The order of the early returns matters: the point has to be known before the tips cards can be
 * given it, and a result replaces the whole page, header and footer included.
 */
function LessonPage({ lesson }: { lesson: ReturnType<typeof useGrammarLesson> }) {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { stage, explanation, point, currentSmartTip, result } = lesson;
  if (!point) return <UnknownPoint />;
  if (result)
    return (
      <ResultView
        result={result}
        isUnsaved={lesson.isUnsaved}
        onRetry={lesson.handleRetry}
        onPractice={lesson.handleOpenPractice}
        onDone={lesson.handleDone}
      />
    );
  const isTips = stage === 'tips';
  // The header's progress stays at 0 during the tips and while there are no steps, which also
  // avoids dividing by zero; step 3 of 12 gives 0.25. The footer offers the start button with the
  // tips, and afterwards the run's own button when hasRunButton agrees.
  return (
    <Screen
      top={
        <RunHeader
          progress={isTips || !lesson.totalSteps ? 0 : lesson.currentStep / lesson.totalSteps}
          onClose={lesson.handleDone}
        >
          {explanation && !isTips ? (
            <HeaderButton
              icon="lightbulb"
              label={t('learn.grammarTips')}
              color={theme.colors.warning}
              onPress={lesson.handleShowTips}
            />
          ) : null}
        </RunHeader>
      }
      loader={lesson.lesson}
      empty={{
        icon: 'error-outline',
        title: t('learn.loadFailed'),
        action: <Button label={t('learn.backToGrammar')} onPress={lesson.handleDone} />,
        // A lesson without questions still has its tips to show, so it counts as empty only
        // outside the tips stage.
        isEmpty: ({ questions }) => !isTips && questions.length === 0,
      }}
      footer={
        isTips ? (
          <Button label={t('learn.startPractice')} onPress={lesson.handleStartQuiz} />
        ) : hasRunButton(lesson) ? (
          <RunButton run={lesson} />
        ) : null
      }
    >
      {() => (
        <>
          {isTips && explanation ? (
            <RunPage>
              <GrammarTipsCard
                explanation={explanation}
                point={point}
                onOpenDetail={lesson.handleOpenDetail}
              />
            </RunPage>
          ) : (
            <QuestionView run={lesson} styles={styles} theme={theme} />
          )}
          {currentSmartTip ? (
            <SmartTip
              tip={currentSmartTip}
              visible={lesson.showSmartTip}
              onClose={lesson.handleCloseSmartTip}
              styles={styles}
              theme={theme}
            />
          ) : null}
          {explanation ? (
            <Sheet
              isOpen={lesson.showTipsModal}
              onClose={lesson.handleCloseTips}
              title={t('learn.grammarTips')}
            >
              <GrammarTipsCard
                explanation={explanation}
                point={point}
                onOpenDetail={lesson.handleOpenDetail}
              />
            </Sheet>
          ) : null}
        </>
      )}
    </Screen>
  );
}
