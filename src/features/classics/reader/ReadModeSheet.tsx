/*
 * Offers the read modes in a sheet, as a group of radio buttons built from READ_MODES. It holds no
 * choice of its own: the mode comes in as a prop, and a tap reports the new one to the parent and
 * closes the sheet.
 */
import { View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Sheet } from '@/components/Sheet';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { CLASSICS } from '@/data/classics';

import { Paper } from '../Paper';
import { useBookTexts } from '../useBookTexts';
import type { ReadMode } from './pagination';
import { READ_MODES } from './readModes';
import type { ReaderStyles } from './styles';

interface ReadModeSheetProps {
  isOpen: boolean;
  onClose(): void;
  /**
   * Null matches no key, so no row is marked until a mode is known.
   */
  readMode: ReadMode | null;
  onChoose(mode: ReadMode): void;
  styles: ReaderStyles;
}

export function ReadModeSheet({ isOpen, onClose, readMode, onChoose, styles }: ReadModeSheetProps) {
  const { pick } = useBookTexts();
  return (
    <Sheet isOpen={isOpen} onClose={onClose} title={pick('Reading Mode', '阅读模式')}>
      <Paper>
        <View role="radiogroup">
          {READ_MODES.map(({ key, label, labelEn, hint, hintEn }) => {
            // Drives the checked state for screen readers, the label's style and the tick, so the
            // three can't disagree.
            const isChosen = key === readMode;
            return (
              <Tappable
                key={key}
                role="radio"
                aria-checked={isChosen}
                style={styles.modeRow}
                onPress={() => {
                  // A tap on the mode already chosen runs through here too: onChoose is called
                  // again with the same key, and the sheet closes.
                  onChoose(key);
                  onClose();
                }}
              >
                <View style={styles.modeTexts}>
                  <Text style={[styles.modeLabel, isChosen && styles.selected]}>
                    {pick(labelEn, label)}
                  </Text>
                  <Text style={styles.modeHint}>{pick(hintEn, hint)}</Text>
                </View>
                {isChosen ? <Icon name="check" size={22} color={CLASSICS.accent} /> : null}
              </Tappable>
            );
          })}
        </View>
      </Paper>
    </Sheet>
  );
}
