/*
 * Puts the sheet of one word together. WordDetailSheet decides whether there is anything to open;
 * OpenSheet calls useWordDetailSheet and deals its values and callbacks out to the sections, with
 * one theme and style table for all. Closing takes two steps: `handleClose` turns `isOpen` off
 * while the sheet stays mounted, and the host's `onClose` is handed to the Sheet as `onClosed`.
 */
import type { LocalWord } from '@/database';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { Sheet } from '@/components/Sheet';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { CollocationsSection } from './CollocationsSection';
import { EtymologySection } from './EtymologySection';
import { MeaningsSection } from './MeaningsSection';
import { SheetHeader } from './SheetHeader';
import { createStyles } from './styles';
import { TagsSection } from './TagsSection';
import { useWordDetailSheet, type WordDetailInputs } from './useWordDetailSheet';

/**
 * Both left-out fields are declared anew: here the word may be null, and the favourite flag has
 * another name.
 */
interface WordDetailSheetProps extends Omit<WordDetailInputs, 'word' | 'initialFavorited'> {
  visible: boolean;
  word: LocalWord | null;
  isFavorited?: boolean;
}

/** Everything about one word, over the screen that opened it. */
export function WordDetailSheet({ visible, word, isFavorited, ...rest }: WordDetailSheetProps) {
  // Returning null unmounts OpenSheet, so the next opening starts afresh, with both panels folded.
  if (!visible || !word) return null;
  // The key gives each word its own instance. Without it, a change of word would keep the star,
  // details and progress of the one before.
  return <OpenSheet key={word.id} word={word} initialFavorited={isFavorited} {...rest} />;
}

/**
 * Apart from WordDetailSheet because its hooks need a word, and hooks may not come after an early
 * return.
 */
function OpenSheet(inputs: WordDetailInputs) {
  const { word } = inputs;
  const { theme } = useTheme();
  const { t } = useI18n();
  const sheet = useWordDetailSheet(inputs);
  const styles = createStyles(theme);
  const section = { theme, styles };
  return (
    <Sheet
      isOpen={sheet.isOpen}
      onClose={sheet.handleClose}
      onClosed={inputs.onClose}
      accessibilityLabel={word.word}
    >
      <SheetHeader
        {...section}
        word={word}
        isStarred={sheet.isStarred}
        isTogglingFavorite={sheet.isTogglingFavorite}
        onToggleFavorite={() => void sheet.handleToggleFavorite()}
        tts={sheet.tts}
        onPlayPronunciation={sheet.handlePlayPronunciation}
        canFavorite={!sheet.isAiWord}
      />
      <TagsSection
        {...section}
        statusText={sheet.statusText}
        statusColor={sheet.statusColor}
        tags={sheet.tags}
      />
      <MeaningsSection {...section} word={word} meanings={sheet.meanings} />
      <EtymologySection
        {...section}
        etymology={sheet.etymology}
        isUnfolded={sheet.showEtymology}
        onToggle={() => sheet.setShowEtymology(!sheet.showEtymology)}
      />
      <CollocationsSection
        {...section}
        collocations={sheet.collocations}
        isUnfolded={sheet.showCollocations}
        onToggle={() => sheet.setShowCollocations(!sheet.showCollocations)}
      />
      {sheet.canMaster ? (
        <Tappable onPress={sheet.handleSkipWord} style={styles.mastered}>
          <Text style={styles.masteredText}>{t('wordBook.markMastered')}</Text>
        </Tappable>
      ) : null}
    </Sheet>
  );
}
