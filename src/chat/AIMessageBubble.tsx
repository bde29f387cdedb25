/*
 * Draws an answer's bubble, two buttons below it and, when opened, the card with its translation.
 * Speech is steered from outside: its flags come in as props, and a press only calls `onTTSPlay`.
 * Translation goes through `useTranslationCard`, which gets the message and the callback for a
 * fetched result, and whose state picks the button's icon, its busy look and whether the card is
 * there.
 */
import { StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { useI18n } from '@/i18n';
import type { ChatMessage } from '@/navigation/records';
import { useTheme } from '@/theme';

import { Icon, type IconName } from '@/components/icons/Icon';
import { IconNames } from '@/components/icons/IconNames';
import { createBubbleStyles } from './bubbleStyles';
import { AVATAR_SIZE } from './ChatAvatar';
import { CopyableText } from './CopyableText';
import { HighlightedText } from './HighlightedText';
import type { LearnedWordRef } from './learnedWords';
import { TranslationCard } from './TranslationCard';
import { type OnTranslationUpdate, useTranslationCard } from './useTranslationCard';

interface AIMessageBubbleProps {
  message: ChatMessage;
  /** The sound is still on its way; it may be playing already. */
  isTTSLoading?: boolean;
  isTTSPlaying?: boolean;
  /** Speaks the message, or stops it. */
  onTTSPlay?: () => void;
  /** Keeps a translation that was fetched here. */
  onTranslationUpdate: OnTranslationUpdate;
  /**
   * Left out or empty, the text is drawn by the plain `CopyableText`; otherwise by
   * `HighlightedText`, which must be told to be selectable so that both can be copied.
   */
  learnedWords?: readonly LearnedWordRef[];
}

/** An answer, to be read, heard and translated. */
export function AIMessageBubble({
  message,
  isTTSLoading = false,
  isTTSPlaying = false,
  onTTSPlay,
  onTranslationUpdate,
  learnedWords,
}: AIMessageBubbleProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const bubble = createBubbleStyles(theme);
  const translation = useTranslationCard(message, onTranslationUpdate);
  // Applies only while nothing loads. With both flags set, the button shows the refresh icon and
  // can't be pressed, but keeps the label and color of playing.
  const speechIcon = isTTSPlaying ? IconNames.stop : IconNames.volume;
  return (
    <View style={styles.column}>
      <View style={bubble.bubble}>
        <View style={bubble.aiTail} />
        {learnedWords?.length ? (
          <HighlightedText
            text={message.text}
            learnedWords={learnedWords}
            style={bubble.text}
            selectable
          />
        ) : (
          <CopyableText text={message.text} style={bubble.text} />
        )}
      </View>
      <View style={styles.actions}>
        <ActionButton
          label={t(isTTSPlaying ? 'conversation.stopPlaying' : 'conversation.play')}
          icon={isTTSLoading ? IconNames.refresh : speechIcon}
          isActive={isTTSPlaying}
          isBusy={isTTSLoading}
          onPress={onTTSPlay}
        />
        <ActionButton
          label={t('conversation.translation.title')}
          icon={translation.isTranslating ? IconNames.refresh : IconNames.translate}
          isActive={translation.isShown}
          isBusy={translation.isTranslating}
          onPress={() => void translation.toggle()}
        />
      </View>
      {translation.isShown ? <TranslationCard message={message} /> : null}
    </View>
  );
}

interface ActionButtonProps {
  label: string;
  icon: IconName;
  isActive: boolean;
  /**
   * Also turns presses off, so a second request can't be started from here while the first is
   * under way.
   */
  isBusy: boolean;
  onPress?: () => void;
}

/**
 * Small on purpose of space: `hitSlop` widens the 32 by 28 box by 8 on each side, to 48 by 44 for
 * the finger.
 */
function ActionButton({ label, icon, isActive, isBusy, onPress }: ActionButtonProps) {
  const { colors } = useTheme().theme;
  return (
    <Tappable
      aria-label={label}
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={onPress}
      hitSlop={8}
      style={styles.action}
    >
      <Icon name={icon} size={14} color={isActive ? colors.primary : colors.text.secondary} />
    </Tappable>
  );
}

/**
 * The right margin of 36 + 10 = 46 mirrors the avatar and the gap that `MessageRow` puts on the
 * left, so an answer never runs to the full width of the row.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'flex-start', gap: 4, marginRight: AVATAR_SIZE + 10 },
  actions: { flexDirection: 'row', gap: 8 },
  action: { width: 32, height: 28, alignItems: 'center', justifyContent: 'center' },
});
