import type { ReactNode } from 'react';

import { RunHeader } from '@/quiz';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';

import type { ViewProps } from './viewProps';

interface DrillPageProps extends Omit<ViewProps, 'theme'> {
  /** The way on, once the drill is answered. */
  footer: ReactNode;
  children: ReactNode;
}

/** The frame of every drill: the way out, how far the session has come, the way on. */
export function DrillPage({ practice, styles, footer, children }: DrillPageProps) {
  const { current, total } = practice.progress;
  return (
    <Screen
      scrolls
      contentStyle={styles.page}
      top={
        <RunHeader progress={current / total} onClose={practice.handleExitSession}>
          <Text style={styles.counter}>{`${current}/${total}`}</Text>
        </RunHeader>
      }
      footer={practice.drillStep === 'feedback' ? footer : null}
    >
      {children}
    </Screen>
  );
}
