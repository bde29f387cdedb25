import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { SYSTEM_VOICE } from '@/data/conversationOptions';
import { type Theme, useTheme } from '@/theme';

import { Icon } from './icons/Icon';
import { Tappable } from './Tappable';

/** What the button needs of a speaker: one sound at a time, told apart by its id. */
export interface Speaker {
  readonly currentMessageId: string | null;
  readonly isLoading: boolean;
  readonly isPlaying: boolean;
  speak(id: string, text: string, voice: string, phonetic?: string): Promise<void>;
  playUrl(id: string, url: string): Promise<void>;
}

interface AudioButtonProps {
  /** The screen's one speaker, from `useTTS()`: buttons that share it never sound together. */
  tts: Speaker;
  /** Tells this sound from the others of the same speaker. */
  id: string;
  /** Spoken, unless there is a recording. */
  text: string;
  /** An English voice if left out. */
  voice?: string;
  /** How the text is pronounced, where its spelling doesn't tell. */
  phonetic?: string;
  /** The address of a recording of the text. */
  url?: string | null;
  /** For screen readers; the text if left out. Not read when the button has children. */
  label?: string;
  size?: number;
  /** The theme's primary colour if left out. */
  color?: string;
  /** Of the icon while it plays. */
  iconColor?: string;
  /** In place of playing or stopping this sound. */
  onPress?: () => void;
  /** Beside the disc, and part of the button. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Plays a text or its recording; a second tap stops it, also when nothing is heard yet. */
export function AudioButton({
  tts,
  id,
  text,
  voice = SYSTEM_VOICE.EN,
  phonetic,
  url,
  label = text,
  size = 36,
  color,
  iconColor,
  onPress,
  children,
  style,
}: AudioButtonProps) {
  const { theme } = useTheme();
  const own = color ?? theme.colors.primary;
  const styles = createStyles(theme, own);
  const isCurrent = tts.currentMessageId === id;
  const isLoading = isCurrent && tts.isLoading;
  const isPlaying = isCurrent && tts.isPlaying;
  const play = () => void (url ? tts.playUrl(id, url) : tts.speak(id, text, voice, phonetic));
  return (
    <Tappable
      aria-label={children ? undefined : label}
      aria-busy={isLoading}
      aria-pressed={isPlaying}
      hitSlop={Math.max(0, (44 - size) / 2)}
      onPress={onPress ?? play}
      style={[styles.button, style]}
    >
      <View
        style={[
          styles.disc,
          { width: size, height: size, borderRadius: size / 2 },
          isLoading && styles.loading,
          isPlaying && styles.playing,
        ]}
      >
        {isLoading ? (
          <ActivityIndicator size="small" color={own} />
        ) : (
          <Icon
            name={isPlaying ? 'stop' : 'volume-up'}
            size={size * 0.55}
            color={isPlaying ? (iconColor ?? theme.colors.text.inverse) : own}
          />
        )}
      </View>
      {children}
    </Tappable>
  );
}

const createStyles = ({ spacing }: Theme, color: string) =>
  StyleSheet.create({
    button: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    disc: {
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: 'transparent',
      backgroundColor: `${color}15`,
    },
    loading: {
      borderStyle: 'dashed',
      borderColor: color,
      backgroundColor: `${color}30`,
    },
    playing: { backgroundColor: color },
  });
