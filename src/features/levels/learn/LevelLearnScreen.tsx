import { Button } from '@/components/Button';
import { TapPause } from '@/components/overlays/TapPause';
import { Screen } from '@/components/Screen';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { LevelCards } from './LevelCards';
import { LevelQuiz } from './LevelQuiz';
import { createStyles } from './styles';
import { Transition1, Transition2 } from './Transitions';
import type { LearnPartProps } from './types';
import { useLevelLearn } from './useLevelLearn';

/** One run through a level: meet its words on cards, tell their meanings, use them. */
export function LevelLearnScreen() {
  const { theme } = useTheme();
  const learn = useLevelLearn();
  return (
    <>
      <LevelPhase learn={learn} styles={createStyles(theme)} />
      <TapPause shown={`${learn.phase} ${learn.canContinue}`} />
    </>
  );
}

function LevelPhase({ learn, styles }: LearnPartProps) {
  const { t } = useI18n();
  const { phase, loader } = learn;
  if (phase === 'transition1') return <Transition1 learn={learn} styles={styles} />;
  if (phase === 'transition2') return <Transition2 learn={learn} styles={styles} />;
  if (phase !== 'recognition') return <LevelQuiz learn={learn} phase={phase} styles={styles} />;
  if (learn.words.length > 0) return <LevelCards learn={learn} styles={styles} />;
  return (
    <Screen
      title={learn.title}
      loader={loader}
      empty={{
        icon: 'search-off',
        title: t(loader.data?.exists ? 'words.levelNoWords' : 'words.levelNotExist'),
        isEmpty: ({ words }) => words.length === 0,
        action: <Button label={t('levelLearn.goBack')} onPress={learn.handleClose} />,
      }}
    >
      {() => null}
    </Screen>
  );
}
