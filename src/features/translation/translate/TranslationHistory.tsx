/*
 * Lists the translation results as cards, or shows a hint for voice or text input while there are
 * none. Results arrive with the oldest first; the list is inverted and given them reversed, so the
 * newest card is at the bottom, at scroll offset 0. The playback props pass through to each card
 * untouched.
 */
import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { EmptyView } from '@/components/states/EmptyView';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import type { TranslationResult } from './createTranslationState';
import { TranslationCard } from './TranslationCard';

interface TranslationHistoryProps {
  results: readonly TranslationResult[];
  isVoiceMode: boolean;
  onPlayTTS(result: TranslationResult): void;
  playingVoiceId: string | null;
  playingTTSId: string | null;
  onPlayVoice(result: TranslationResult): void;
}

/** The cards; a new one, and what comes into it, is always in view. */
export function TranslationHistory({ results, isVoiceMode, ...card }: TranslationHistoryProps) {
  const { t } = useI18n();
  const { colors } = useTheme().theme;
  const list = useRef<FlatList>(null);
  const count = results.length;
  // Runs when the number of cards changes, not when a card is filled in. Offset 0 is the newest
  // end, so a reader who had scrolled up is brought back to it.
  useEffect(() => {
    if (count > 0) list.current?.scrollToOffset({ offset: 0 });
  }, [count]);
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (count === 0)
    return (
      <View style={styles.fill}>
        <EmptyView
          icon="translate"
          title={t('translation.startTranslation')}
          message={t(isVoiceMode ? 'translation.voiceHint' : 'translation.textHint')}
        />
      </View>
    );
  // `reverse` works in place, so the list gets a copy and `results` keeps its order.
  return (
    // Upside down: its beginning, which needs no scrolling to, is the newest card.
    <FlatList
      ref={list}
      inverted
      data={[...results].reverse()}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <TranslationCard result={item} {...card} />}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={{ backgroundColor: colors.background.tertiary }}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // A few cards begin at the top.
  content: { flexGrow: 1, justifyContent: 'flex-end', padding: 16, gap: 12 },
});
