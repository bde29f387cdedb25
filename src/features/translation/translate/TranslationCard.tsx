/*
 * Draws one translation as a card: the source language and text above, the target language and
 * translation below, and a row of actions once it is done. The result's `status` decides what
 * appears, with a spinner in place of text that hasn't come yet. Playback is owned outside: the
 * card compares the playing ids with its own result and reports presses with that result. Only the
 * mark for copied text is kept here, in the row of actions.
 */
import { memo } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { CopyableText } from '@/chat';
import { formatVoiceDuration } from '@/chat/labels';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { LANGUAGES } from '../languages';
import { createCardStyles } from './cardStyles';
import type { TranslationResult } from './createTranslationState';
import { useCopied } from '../useCopied';

interface TranslationCardProps {
  result: TranslationResult;
  /**
   * The id of the result whose recording plays, not of an audio file; null when none does.
   * `playingTTSId` works alike for the spoken translation.
   */
  playingVoiceId: string | null;
  playingTTSId: string | null;
  onPlayVoice(result: TranslationResult): void;
  onPlayTTS(result: TranslationResult): void;
}

/**
 * `memo` compares props by identity. A result has to be replaced rather than changed in place, or
 * its card keeps the old text, and callbacks created anew on each render would make it draw every
 * time.
 */
export const TranslationCard = memo(function TranslationCard({
  result,
  playingVoiceId,
  playingTTSId,
  onPlayVoice,
  onPlayTTS,
}: TranslationCardProps) {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createCardStyles(theme);
  const { status, sourceText, translatedText } = result;
  // A pending result without source text is still being recognized, so both halves wait; with
  // source text only the lower half does. On `error` the lower half shows `translatedText` in the
  // error colour, so the message has to be in that field.
  const isPending = status === 'pending';
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <Text style={styles.language}>{LANGUAGES[result.sourceLanguageCode].name}</Text>
        {result.audioUri ? (
          <View style={styles.badge}>
            <Icon name="mic" size={14} color={theme.colors.text.tertiary} />
            <Text style={styles.badgeText}>{t('translation.voice')}</Text>
          </View>
        ) : null}
      </View>
      {isPending && !sourceText ? (
        <Waiting text={t('translation.recognizing')} />
      ) : (
        <CopyableText text={sourceText} style={styles.source} />
      )}
      <View style={styles.divider} />
      <Text style={styles.language}>{LANGUAGES[result.targetLanguageCode].name}</Text>
      {isPending ? (
        <Waiting text={t('translation.translating')} />
      ) : (
        <CopyableText
          text={translatedText}
          style={[styles.translation, status === 'error' && styles.error]}
        />
      )}
      {status === 'done' ? (
        <CardActions
          result={result}
          isVoicePlaying={playingVoiceId === result.id}
          isSpoken={playingTTSId === result.id}
          onPlayVoice={() => onPlayVoice(result)}
          onPlayTTS={() => onPlayTTS(result)}
        />
      ) : null}
    </View>
  );
});

/**
 * Stands where a text will come; its style reserves the height of one line.
 */
function Waiting({ text }: { text: string }) {
  const { theme } = useTheme();
  const styles = createCardStyles(theme);
  return (
    <View style={styles.waiting}>
      <ActivityIndicator size="small" color={theme.colors.text.tertiary} />
      <Text style={styles.waitingText}>{text}</Text>
    </View>
  );
}

interface CardActionsProps {
  result: TranslationResult;
  isVoicePlaying: boolean;
  isSpoken: boolean;
  onPlayVoice(): void;
  onPlayTTS(): void;
}

/**
 * Shown only for a result that is done. The button for the recording appears only with an
 * `audioUri`, so a typed text has just the copy and speak buttons.
 */
function CardActions({
  result,
  isVoicePlaying,
  isSpoken,
  onPlayVoice,
  onPlayTTS,
}: CardActionsProps) {
  const { t } = useI18n();
  const { copied, copy } = useCopied(1500);
  // `name` does three jobs: it picks the field of `result` to copy, forms the key of the caption
  // and marks which button was used. Copying `sourceText` thus gives only that button the check
  // icon, while the other keeps its own caption.
  const copyAction = (name: 'sourceText' | 'translatedText') => (
    <Action
      icon={copied === name ? 'check' : 'content-copy'}
      text={t(copied === name ? 'translation.copied' : `translation.${name}`)}
      label={t(name === 'sourceText' ? 'translation.copySource' : 'translation.copyTranslation')}
      isDone={copied === name}
      onPress={() => copy(name, result[name])}
    />
  );
  const voiceLabel = t(isVoicePlaying ? 'translation.stopVoice' : 'translation.playVoice');
  return (
    <View style={createCardStyles(useTheme().theme).actions}>
      {result.audioUri ? (
        <Action
          icon={isVoicePlaying ? 'pause' : 'play-arrow'}
          text={formatVoiceDuration(result.voiceDuration ?? 0)}
          label={voiceLabel}
          onPress={onPlayVoice}
        />
      ) : null}
      <View style={{ flex: 1 }} />
      {copyAction('sourceText')}
      {copyAction('translatedText')}
      <Action
        icon={isSpoken ? 'stop' : 'volume-up'}
        label={t(isSpoken ? 'translation.stopSpeaking' : 'translation.speak')}
        onPress={onPlayTTS}
      />
    </View>
  );
}

/**
 * `label` is required because a button without `text` shows nothing but an icon.
 */
interface ActionProps {
  icon: IconName;
  text?: string;
  label: string;
  isDone?: boolean;
  onPress(): void;
}

/**
 * The icon is 18 beside a text and 22 alone. `isDone` turns both icon and text to the success
 * colour.
 */
function Action({ icon, text, label, isDone = false, onPress }: ActionProps) {
  const { theme } = useTheme();
  const styles = createCardStyles(theme);
  const { success, text: letters } = theme.colors;
  return (
    <Tappable aria-label={label} onPress={onPress} style={styles.action}>
      <Icon name={icon} size={text ? 18 : 22} color={isDone ? success : letters.secondary} />
      {text ? <Text style={[styles.actionText, isDone && styles.done]}>{text}</Text> : null}
    </Tappable>
  );
}
