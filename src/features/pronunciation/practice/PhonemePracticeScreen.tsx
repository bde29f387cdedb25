/*
 * Shows one view at a time for the state that usePhonemePractice gives. A missing sound is dealt
 * with first, then the mode, and last the type of the current drill; the views of a chosen sound
 * share the same practice, styles and theme.
 */
import { TapPause } from '@/components/overlays/TapPause';
import { Screen } from '@/components/Screen';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { PronunciationHomeScreen } from '../home/PronunciationHomeScreen';
import { createStyles } from './styles';
import { type PhonemePracticeView, usePhonemePractice } from './usePhonemePractice';
import { IntroView } from './views/IntroView';
import { ListenIdentifyView } from './views/ListenIdentifyView';
import { PracticeView } from './views/PracticeView';
import { SameDifferentView } from './views/SameDifferentView';
import { SessionSummary } from './views/SessionSummary';

/** The training of one sound: its introduction, a session of drills, the summary. */
export function PhonemePracticeScreen() {
  const practice = usePhonemePractice();
  const { mode, progress, drillStep } = practice;
  // The key changes with the mode, with progress.current and on entering or leaving feedback:
  // "session.3.false" becomes "session.3.true". Moves between the other steps leave it unchanged.
  return (
    <>
      <PracticeMode practice={practice} />
      <TapPause shown={[mode, progress.current, drillStep === 'feedback'].join('.')} />
    </>
  );
}

function PracticeMode({ practice }: { practice: PhonemePracticeView }) {
  const { t } = useI18n();
  const { theme } = useTheme();
  const { mode, phoneme, session, currentDrill } = practice;
  const shared = { practice, styles: createStyles(theme), theme };
  // Whoever comes without a sound chooses one.
  if (!phoneme)
    return (
      <Screen title={t('learn.pronunciationTraining')}>
        <PronunciationHomeScreen />
      </Screen>
    );
  // A missing session or drill also leads to the introduction, so the views below get values that
  // aren't null.
  if (mode === 'intro' || !session || !currentDrill)
    return <IntroView phoneme={phoneme} {...shared} />;
  // Finishing leaves currentIndex on the last drill, so the mode has to be asked before the type
  // of the drill.
  if (mode === 'summary') return <SessionSummary session={session} {...shared} />;
  switch (currentDrill.type) {
    case 'same_different':
      return <SameDifferentView drill={currentDrill} {...shared} />;
    case 'listen_identify':
      return <ListenIdentifyView drill={currentDrill} {...shared} />;
    case 'speak':
      return <PracticeView drill={currentDrill} {...shared} />;
  }
}
