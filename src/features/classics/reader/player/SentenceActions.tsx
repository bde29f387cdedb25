/*
 * Offers a small menu for the sentence that was held, and a sheet in which it is read aloud. The
 * parent owns `pressed` and is asked through `onDismiss` to clear it; an action does its work
 * first and then dismisses. The sentence for the sheet is state of its own, so the sheet stays
 * open once the bubble is gone.
 */
import { useState } from 'react';

import type { ClassicsChapter } from '@/api/classics';

import type { ChapterPlayer, PressedSentence, Track } from '../chapterPlayer';
import { ShadowingSheet } from '../shadowing/ShadowingSheet';
import { SentenceBubble } from './SentenceBubble';

interface SentenceActionsProps {
  chapter: ClassicsChapter;
  player: ChapterPlayer;
  /** Null while no sentence was held. */
  pressed: PressedSentence | null;
  onDismiss(): void;
}

/** Lets the learner hear the sentence that he held, have it explained, or read it aloud. */
export function SentenceActions({ chapter, player, pressed, onDismiss }: SentenceActionsProps) {
  const [shadowed, setShadowed] = useState<string | null>(null);

  function getActions({ paraIdx, sentIdx }: PressedSentence) {
    const play = (track: Track) => () => {
      player.playFromSentence({ paraIdx, sentIdx, track });
      onDismiss();
    };
    const shadow = () => {
      const sentence = chapter.paragraphs[paraIdx]?.englishSentences?.[sentIdx];
      // A place without English text, such as a paragraph that isn't cut, changes nothing: the
      // sound goes on and the bubble stays.
      if (!sentence) return;
      // What is still loading would begin in the middle of the recording.
      if (player.isLoading) player.stop();
      else player.pause();
      setShadowed(sentence);
      onDismiss();
    };
    // Also true while the sentence loads or is paused; then only the microphone is offered.
    const isHeard = player.currentParaIdx === paraIdx && player.currentSentIdx === sentIdx;
    return [
      ...(isHeard
        ? []
        : ([
            { key: 'play-en', iconName: 'volume-up', label: '朗读', onPress: play('en') },
            { key: 'play-ai', iconName: 'auto-awesome', label: '讲解', onPress: play('ai') },
          ] as const)),
      { key: 'shadow', iconName: 'mic', label: '跟读', onPress: shadow } as const,
    ];
  }

  return (
    <>
      {pressed ? (
        <SentenceBubble anchorY={pressed.y} icons={getActions(pressed)} onDismiss={onDismiss} />
      ) : null}
      <ShadowingSheet sentence={shadowed} onClose={() => setShadowed(null)} />
    </>
  );
}
