/*
 * Draws the sheet with a word's tags, meanings, etymology and collocations, and lets it be closed
 * by the backdrop, the back action or a downward drag. The outer component decides whether there
 * is anything to show and mounts a fresh inner one for each word. The inner one takes its data,
 * handlers and motion from a single hook call and hands them down to the sections as props. All
 * ways of closing go through the same handler.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Layer } from '@/components/layers/Layer';
import { Text } from '@/components/text';
import type { LocalWord } from '@/database';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { CollocationsSection } from './CollocationsSection';
import { EtymologySection } from './EtymologySection';
import { MeaningsSection } from './MeaningsSection';
import { SheetHeader } from './SheetHeader';
import { createStyles } from './styles';
import { TagsSection } from './TagsSection';
import { useWordDetailSheet, type WordDetailInputs } from './useWordDetailSheet';

/**
 * Both omitted fields are supplied by the outer component itself: the word may be null here but
 * not in the hook, and the favourite mark goes by another name.
 */
interface WordDetailSheetProps extends Omit<WordDetailInputs, 'word' | 'initialFavorited'> {
  visible: boolean;
  word: LocalWord | null;
  isFavorited?: boolean;
}

/** Everything about one word, over the screen that opened it. */
export function WordDetailSheet({ visible, word, isFavorited, ...rest }: WordDetailSheetProps) {
  // Returning null unmounts the open sheet at once and drops its state, so a closing movement has
  // to be over before the parent clears "visible" or the word.
  if (!visible || !word) return null;
  // The key makes another word a new component: its scroll position, unfolded sections and initial
  // favourite mark start afresh instead of being carried over from the word before.
  return <OpenSheet key={word.id} word={word} initialFavorited={isFavorited} {...rest} />;
}

function OpenSheet(inputs: WordDetailInputs) {
  const { word } = inputs;
  const { theme } = useTheme();
  const { t } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const sheet = useWordDetailSheet(inputs);
  const { motion, handleClose } = sheet;
  // True to begin with, since a new list stands at offset 0. Each scroll event sets it again: at
  // offset 12 the drag on the content is switched off and the list scrolls, at 0 it is on again.
  // The handle above can be dragged in either case.
  const [isAtTop, setIsAtTop] = useState(true);
  const styles = createStyles(theme, bottom);
  // Spread into every section, so that they share one theme and one set of styles.
  const section = { theme, styles };
  return (
    <Layer onBack={handleClose} accessibilityLabel={word.word}>
      <Animated.View style={[styles.backdrop, motion.backdropStyle]}>
        <Pressable
          aria-hidden
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={() => {
            // A tap that the motion reports as stray leaves the sheet open.
            if (!motion.isStrayTap()) handleClose();
          }}
        />
      </Animated.View>
      <Animated.View style={[styles.sheet, { maxHeight: motion.sheetHeight }, motion.sheetStyle]}>
        <View style={styles.under} />
        <GestureDetector gesture={motion.createDrag(handleClose)}>
          <View style={styles.handleArea}>
            <View style={styles.handle} />
          </View>
        </GestureDetector>
        {/* The content moves the sheet only from its top; a browser then leaves downward drags to us. */}
        <GestureDetector
          gesture={motion.createDrag(handleClose).enabled(isAtTop)}
          touchAction="pan-down"
          userSelect="auto"
        >
          <ScrollView
            style={styles.scroll}
            contentContainerStyle={styles.content}
            showsVerticalScrollIndicator={false}
            bounces={false}
            overScrollMode="never"
            scrollEventThrottle={16}
            onScroll={({ nativeEvent }) => setIsAtTop(nativeEvent.contentOffset.y <= 0)}
          >
            <SheetHeader
              {...section}
              word={word}
              isStarred={sheet.isStarred}
              isTogglingFavorite={sheet.isTogglingFavorite}
              onToggleFavorite={() => void sheet.handleToggleFavorite()}
              playingAccent={sheet.playingAccent}
              ttsIsLoading={sheet.tts.isLoading}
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
            {sheet.status === 'mastered' || sheet.isSkipped || sheet.isAiWord ? null : (
              <Pressable
                role="button"
                onPress={sheet.handleSkipWord}
                style={({ pressed }) => [styles.mastered, pressed && styles.pressed]}
              >
                <Text style={styles.masteredText}>{t('wordBook.markMastered')}</Text>
              </Pressable>
            )}
          </ScrollView>
        </GestureDetector>
      </Animated.View>
    </Layer>
  );
}
