/*
 * Draws the part of one paragraph that stands on a page, in one of three read modes. English runs
 * its sentences together as one text, while Bilingual sets each above its translation; both take
 * their marks from the store through useParagraphEn and leave the words to ParagraphEn. Touches
 * come back up through the two handlers, with places in the paragraph's own count, not the page's.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/text';

import type { ReadMode } from '../pagination';
import { useClassicsReaderStore } from '../readerStore';
import type { ReaderStyles } from '../styles';
import type { ParagraphGroup } from './groupFrames';
import { ParagraphEn } from './ParagraphEn';

export interface ParagraphActions {
  onWordTap(token: string, wordKey: string): void;
  /** Gets the places of the paragraph and of its sentence, and how far down the screen the finger is. */
  onSentenceLongPress(paraArrayIdx: number, sentIdx: number, screenY: number): void;
}

interface ParagraphSectionProps extends ParagraphActions {
  group: ParagraphGroup;
  readMode: ReadMode;
  styles: ReaderStyles;
  highlightBgColor: string;
}

/** What a page shows of one paragraph. */
export const ParagraphSection = memo(function ParagraphSection(props: ParagraphSectionProps) {
  const { group, readMode, styles } = props;
  // Chinese text takes nothing from the store and has no touch handlers, so speech doesn't draw it
  // again. A sentence falls back to English only on null or undefined, a whole paragraph on an
  // empty translation too.
  if (readMode === 'chinese')
    return (
      <Text style={[styles.paragraphZhPrimary, !group.endsAtMid && styles.paragraphEnd]}>
        {group.frames
          .map(({ kind, zhText, enText }) =>
            kind === 'sentence' ? (zhText ?? enText) : zhText || enText,
          )
          .join('')}
      </Text>
    );
  // The store hooks live in these two components because a hook called after the early return
  // above would break React's rule of a fixed hook order.
  return readMode === 'original' ? <English {...props} /> : <Bilingual {...props} />;
});

/** What the paragraph's English needs to know; it changes only when something in this paragraph does. */
function useParagraphEn({ group, styles, highlightBgColor, onWordTap }: ParagraphSectionProps) {
  const { paraArrayIdx, paraDbIndex } = group;
  // The dash is added when keys are compared: without it the key p-13-pageStart-0-s0-t0 would also
  // match paragraph p-1.
  const baseKey = `p-${paraDbIndex}`;
  // Both selectors give null for a paragraph that isn't concerned. When speech moves from place 7
  // to 8, those two get a new value and the others go from null to null.
  return {
    baseKey,
    highlightSentence: useClassicsReaderStore((state) =>
      state.activeParaArrayIdx === paraArrayIdx ? state.highlightSentence : null,
    ),
    highlightKey: useClassicsReaderStore(({ highlightKey }) =>
      highlightKey?.startsWith(`${baseKey}-`) ? highlightKey : null,
    ),
    wordStyle: styles.clickableWord,
    highlightStyle: styles.clickableWordHighlight,
    highlightBackgroundColor: highlightBgColor,
    onWordTap,
  };
}

function English(props: ParagraphSectionProps) {
  const { group, styles, onSentenceLongPress } = props;
  const { baseKey, ...words } = useParagraphEn(props);
  const { frames, paraArrayIdx } = group;
  const [first] = frames;
  // The first frame can speak for all: expandToFrames gives a paragraph either one whole frame or
  // sentence frames only.
  const isCut = first?.kind === 'sentence';
  const sentences = frames.map(({ enText }) => enText);
  return (
    <View style={group.endsAtMid ? undefined : styles.paragraphEnd}>
      <ParagraphEn
        {...words}
        text={sentences.join(' ')}
        sentences={isCut ? sentences : undefined}
        paragraphStyle={styles.paragraphEn}
        // The same paragraph may stand on two pages.
        baseKey={isCut ? `${baseKey}-pageStart-${first.sentIdx}` : `${baseKey}-`}
        onSentenceLongPress={(i, y) => {
          // Here i counts from the first sentence on this page. If the page starts at sentIdx 2, i
          // = 1 must be reported as 3.
          const frame = frames[i];
          if (frame?.kind === 'sentence') onSentenceLongPress(paraArrayIdx, frame.sentIdx, y);
        }}
      />
    </View>
  );
}

function Bilingual(props: ParagraphSectionProps) {
  const { group, styles, onSentenceLongPress } = props;
  const { baseKey, highlightSentence, ...words } = useParagraphEn(props);
  return (
    <View style={group.endsAtMid ? styles.paragraphEnd : styles.bilingualBlock}>
      {group.frames.map((frame) => {
        const { enText, zhText } = frame;
        // A whole paragraph has no sentence place to report or to mark, so it gets no long press
        // and no highlight.
        if (frame.kind === 'paragraph')
          return (
            <View key={baseKey}>
              <ParagraphEn
                {...words}
                text={enText}
                paragraphStyle={styles.paragraphEn}
                highlightSentence={null}
                baseKey={`${baseKey}-`}
              />
              {zhText ? <Text style={styles.paragraphZhSub}>{zhText}</Text> : null}
            </View>
          );
        // The sentence's own place keeps names apart even where a paragraph goes on over two
        // pages, so no pageStart is needed. ParagraphEn adds to it: p-1-s-3 becomes p-1-s-3-s0-t2
        // for the third token.
        const pairKey = `${baseKey}-s-${frame.sentIdx}`;
        return (
          <View key={pairKey} style={styles.sentencePair}>
            <ParagraphEn
              {...words}
              text={enText}
              sentences={[enText]}
              paragraphStyle={styles.sentenceEn}
              highlightSentence={highlightSentence === enText ? enText : null}
              baseKey={pairKey}
              onSentenceLongPress={(_, y) =>
                onSentenceLongPress(group.paraArrayIdx, frame.sentIdx, y)
              }
            />
            {zhText ? <Text style={styles.sentenceZh}>{zhText}</Text> : null}
          </View>
        );
      })}
    </View>
  );
}
