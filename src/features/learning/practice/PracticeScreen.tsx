import { Button } from '@/components/Button';
import { TapPause } from '@/components/overlays/TapPause';
import { Screen } from '@/components/Screen';
import { EmptyView } from '@/components/states/EmptyView';
import { LoadingView } from '@/components/states/LoadingView';
import { useI18n } from '@/i18n';

import { PracticeRun } from './PracticeRun';
import { ResultView } from './ResultView';
import { type Practice, usePractice } from './usePractice';
import { WordSelection } from './WordSelection';

/** Asks about words learned before: those answered rightly are mastered, the others come again. */
export function PracticeScreen() {
  const practice = usePractice();
  return (
    <>
      <PracticePhase practice={practice} />
      <TapPause shown={practice.phase} />
    </>
  );
}

function PracticePhase({ practice }: { practice: Practice }) {
  const { t } = useI18n();
  const { phase, practiceResult, handleGoBack } = practice;
  if (phase === 'wordSelect') return <WordSelection practice={practice} />;
  if (phase === 'practicing') return <PracticeRun session={practice.session} />;
  if (practiceResult)
    return (
      <ResultView
        practiceResult={practiceResult}
        masteredWords={practice.getMasteredWords()}
        wrongWords={practice.getWrongWords()}
        onRetry={practice.handleRetry}
        onBack={handleGoBack}
      />
    );
  return (
    <Screen title={t('wordPractice.title')}>
      {phase === 'loading' ? (
        <LoadingView message={t('wordPractice.preparing')} />
      ) : practice.hasFailed ? (
        <EmptyView
          icon="error-outline"
          title={t('words.loadFailed')}
          message={t('words.pleaseRetryLater')}
          action={
            <Button label={t('common.retry')} icon="refresh" onPress={practice.handleTryAgain} />
          }
        />
      ) : (
        <EmptyView
          icon="auto-awesome"
          title={t('wordPractice.emptyTitle')}
          message={t('wordPractice.emptyDesc')}
          action={<Button label={t('wordPractice.back')} onPress={handleGoBack} />}
        />
      )}
    </Screen>
  );
}
