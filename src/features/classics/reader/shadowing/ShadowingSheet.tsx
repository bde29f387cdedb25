import { Sheet } from '@/components/Sheet';

import { Paper } from '../../Paper';
import { useBookTexts } from '../../useBookTexts';
import { Shadowing } from './Shadowing';

interface ShadowingSheetProps {
  /** Null while it is closed. */
  sentence: string | null;
  onClose(): void;
}

/** Where the learner reads one sentence aloud. What is under way ends when it closes. */
export function ShadowingSheet({ sentence, onClose }: ShadowingSheetProps) {
  const { t } = useBookTexts();
  return (
    <Sheet
      isOpen={sentence !== null}
      onClose={onClose}
      accessibilityLabel={t('classics.shadowing.title')}
    >
      <Paper>
        <Shadowing sentence={sentence ?? ''} onClose={onClose} />
      </Paper>
    </Sheet>
  );
}
