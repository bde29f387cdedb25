/*
 * Puts the article, its sound controls and the word lookup on one scrolling page with a fixed bar
 * below. The sound yields a paragraph index and a sentence; these light the text and go to
 * useSentenceScroll, for which the cards report their measures. A tap on a word takes another
 * path: it marks the word here and starts the lookup, whose result opens a card in the bar.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import type { IntensiveArticle } from '@/api/reading';
import { WordLookupCard } from '@/wordViews/lookup/WordLookupCard';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import { ActionRow } from './ActionRow';
import { ArticleHero } from './ArticleHero';
import { KeyVocabulary } from './KeyVocabulary';
import { ParagraphCard } from './ParagraphCard';
import { PlayerCard } from './PlayerCard';
import { StartQuizButton } from './StartQuizButton';
import type { ReadingStyles } from './styles';
import type { IntensiveReading } from './useIntensiveReading';
import { useSentenceScroll } from './useSentenceScroll';

interface ReadingStepProps {
  article: IntensiveArticle;
  reading: IntensiveReading;
  styles: ReadingStyles;
  theme: Theme;
}

/** The article with its sound; every word can be looked up. */
export function ReadingStep({ article, reading, styles, theme }: ReadingStepProps) {
  const { t } = useI18n();
  // Key of the marked word, such as "3-5". The data of the word is held apart in reading.lookup,
  // so closing the card has to clear both.
  const [markedKey, setMarkedKey] = useState<string | null>(null);
  const { paragraphs, showTranslation, setShowTranslation, audio } = reading;
  const { highlightParagraphIndex, highlightSentence, ttsState } = audio;
  const { wordDetailData, setWordDetailData, handleWordPress } = reading.lookup;
  const { scroll, onLayout, onContentSizeChange, onTop, onLines } = useSentenceScroll(
    paragraphs,
    highlightParagraphIndex,
    highlightSentence,
  );
  // The mark is set without waiting for the lookup, so the tap shows even while the result is
  // still on its way.
  const onPressWord = (key: string, text: string) => {
    setMarkedKey(key);
    void handleWordPress(text);
  };
  // Hands a part of the page the key only if the mark lies in it; the others get null. The dash
  // matters: "12-4" starts with "1" but not with "1-", so paragraph 1 is not given a mark of
  // paragraph 12.
  const markIn = (place: string) => (markedKey?.startsWith(`${place}-`) ? markedKey : null);
  const keyVocabulary = article.keyVocabulary ?? [];
  // The lookup card and the control beneath it are separate choices: the card can stand above the
  // player or above the start button. The start button is there only while no sound has an id.
  return (
    <>
      <ScrollView
        ref={scroll}
        style={styles.fill}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        onLayout={onLayout}
        onContentSizeChange={onContentSizeChange}
      >
        <ArticleHero
          article={article}
          teacher={reading.teacherCharacter}
          markedKey={markIn('title')}
          onPressWord={onPressWord}
          styles={styles}
          theme={theme}
        />
        <ActionRow
          articleId={article.id}
          ttsState={ttsState}
          onPlayFullAudio={audio.playFullAudio}
          onPlayExplanation={audio.playExplanation}
          showTranslation={showTranslation}
          onToggleTranslation={() => setShowTranslation(!showTranslation)}
          styles={styles}
          theme={theme}
        />
        {paragraphs.map((paragraph) => (
          <ParagraphCard
            key={paragraph.index}
            paragraph={paragraph}
            sentence={paragraph.index === highlightParagraphIndex ? highlightSentence : null}
            showTranslation={showTranslation}
            markedKey={markIn(String(paragraph.index))}
            onPressWord={onPressWord}
            onTop={onTop}
            onLines={onLines}
            styles={styles}
          />
        ))}
        {keyVocabulary.length > 0 ? <KeyVocabulary words={keyVocabulary} styles={styles} /> : null}
      </ScrollView>
      <View style={styles.bottomBar}>
        {wordDetailData ? (
          <WordLookupCard
            word={wordDetailData}
            onClose={() => {
              setMarkedKey(null);
              setWordDetailData(null);
            }}
          />
        ) : null}
        {ttsState.currentMessageId ? (
          <PlayerCard
            ttsState={ttsState}
            onTogglePlayPause={audio.togglePlayPause}
            onSeek={audio.seekBy}
            styles={styles}
            theme={theme}
          />
        ) : (
          <StartQuizButton label={t('intensiveReading.startIntensive')} onPress={reading.goNext} />
        )}
      </View>
    </>
  );
}
