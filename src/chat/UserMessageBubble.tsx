/*
 * Puts together a user's message: a voice or text bubble, then the transcript and the tips card
 * below it when they are open. All three open states live here, while the bubbles and the menu
 * only report presses. A long press on a voice bubble stores its point, which opens the menu, and
 * the menu's entry toggles the transcript. Playback is left to the parent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ChatMessage } from '@/navigation/records';
import { useTheme } from '@/theme';

import { createBubbleStyles } from './bubbleStyles';
import { AVATAR_SIZE } from './ChatAvatar';
import { CopyableText } from './CopyableText';
import type { PagePoint } from './PointedLayer';
import { TextMessageBubble } from './TextMessageBubble';
import { getScoreColor, TipsCard } from './TipsCard';
import { TranscriptMenu } from './TranscriptMenu';
import { VoiceMessageBubble } from './VoiceMessageBubble';

interface UserMessageBubbleProps {
  message: ChatMessage;
  isVoicePlaying?: boolean;
  onVoicePlay?: () => void;
}

/** A learner's message with its tips and, when it was spoken, what was understood. */
export function UserMessageBubble({
  message,
  isVoicePlaying = false,
  onVoicePlay,
}: UserMessageBubbleProps) {
  const { theme } = useTheme();
  const { userTail, card, small } = createBubbleStyles(theme);
  // Kept for as long as this component stays mounted, so a list that remounts it closes the cards.
  const [showsTips, setShowsTips] = useState(false);
  const [showsTranscript, setShowsTranscript] = useState(false);
  // Null while the menu is closed; the point serves as both the open flag and the position.
  const [menuPoint, setMenuPoint] = useState<PagePoint | null>(null);
  const { text, voiceUri, voiceDuration = 0, tips, score } = message;
  // Shared by both kinds of bubble, so the bulb looks and acts the same on either. Empty tips
  // count as none.
  const tipsProps = {
    hasTips: Boolean(tips),
    tipsColor: getScoreColor(theme, score),
    onTipsPress: () => setShowsTips(!showsTips),
  };
  return (
    <View style={styles.column}>
      <View style={styles.bubble}>
        <View style={userTail} />
        {voiceUri ? (
          <VoiceMessageBubble
            {...tipsProps}
            duration={voiceDuration}
            isPlaying={isVoicePlaying}
            onPlayPress={onVoicePlay}
            onLongPress={(pageX, pageY) => setMenuPoint({ pageX, pageY })}
          />
        ) : (
          <TextMessageBubble {...tipsProps} text={text} isUser />
        )}
      </View>
      {voiceUri && showsTranscript ? (
        <View style={card}>
          <CopyableText text={text} style={small} />
        </View>
      ) : null}
      {tips && showsTips ? <TipsCard tips={tips} score={score} /> : null}
      {menuPoint ? (
        <TranscriptMenu
          point={menuPoint}
          isTranscriptShown={showsTranscript}
          onClose={() => setMenuPoint(null)}
          onToggle={() => {
            // The menu calls onToggle alone, so it has to be closed here; otherwise it would stay
            // open over the transcript.
            setMenuPoint(null);
            setShowsTranscript(!showsTranscript);
          }}
        />
      ) : null}
    </View>
  );
}

/**
 * The left margin keeps a user's bubble from reaching the edge: it leaves free the width of an
 * avatar and a gap of 10.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'flex-end', gap: 6, marginLeft: AVATAR_SIZE + 10 },
  bubble: { maxWidth: '100%' },
});
