/*
 * Picks the component for one entry of the transcript by its type and wires its sound to the chat.
 * Evaluations and questions are passed on whole; spoken entries are taken apart into a bubble's
 * props.
 */
import type { StoryTranscriptItem } from '../storyItems';
import type { StoryChat } from '../useStoryPractice';
import { DialogueBubble } from './DialogueBubble';
import { EvaluationCard } from './EvaluationCard';
import { NarratorBubble } from './NarratorBubble';
import { QuestionPrompt } from './QuestionPrompt';

interface TranscriptItemProps {
  item: StoryTranscriptItem;
  /** Its place in the transcript. */
  place: number;
  chat: StoryChat;
}

export function TranscriptItem({ item, place, chat }: TranscriptItemProps) {
  if (item.type === 'evaluation') return <EvaluationCard evaluation={item} />;
  if (item.type === 'question') return <QuestionPrompt question={item} />;
  if (item.type === 'learner') {
    const { voiceUri } = item;
    // The same id starts the recording and asks whether it is playing, so only this bubble lights
    // up. At place 4 it is 'd-4'; the place must therefore be unique in the transcript.
    const voiceId = `d-${place}`;
    return (
      <DialogueBubble
        character="user"
        characterName="You"
        line={item.line}
        avatarUrl={chat.userAvatar}
        pronunciationWords={item.pronunciationWords}
        onPlay={voiceUri ? () => chat.handlePlayVoiceMessage(voiceId, voiceUri) : undefined}
        isPlaying={chat.isVoicePlaying(voiceId)}
      />
    );
  }
  // Only narration and characters' lines get this far. Without an audioUrl, onPlay is undefined.
  const { audioUrl } = item;
  const sound = {
    onPlay: audioUrl ? () => chat.replay(audioUrl) : undefined,
    isPlaying: chat.isPlaying(audioUrl),
  };
  return item.type === 'narrator' ? (
    <NarratorBubble
      text={item.text}
      translation={item.text_zh || item.translation}
      onPlayTTS={sound.onPlay}
      isTTSPlaying={sound.isPlaying}
    />
  ) : (
    <DialogueBubble
      character={item.character}
      characterName={chat.getCharacterName(item.character)}
      line={item.line}
      translation={item.line_zh || item.translation}
      avatarUrl={chat.getAvatarForCharacter(item.character)}
      {...sound}
    />
  );
}
