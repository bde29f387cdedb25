/*
 * Draws one saved session as a card: date and duration, the languages with badges for voice mode
 * and recordings, and a line of what was said. It keeps no state and leaves both presses to its
 * parent. What it shows is derived from the record at each render, with the formatting shared with
 * the other record views through `describeRecord`.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import type { InterpretationRecord } from '@/database/interpretationRecords';
import { useI18n } from '@/i18n';
import { perTheme, toTextShade, useTheme } from '@/theme';

import { formatDate, formatDuration, getLanguageNames, readSegments } from './describeRecord';

interface RecordRowProps {
  record: InterpretationRecord;
  onPress(): void;
  /** Asks to delete it. */
  onLongPress(): void;
}

/**
 * `memo` spares a render, and with it the parsing of the transcript, as long as the record and
 * both handlers are the same objects as before.
 */
export const RecordRow = memo(function RecordRow({ record, onPress, onLongPress }: RecordRowProps) {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const names = getLanguageNames(t);
  // The first segment with source text, so an opening one that has just a translation is passed
  // over: of "" and "Hello" the card shows "Hello". If no segment has any, the line is left out.
  const preview = readSegments(record).find(({ sourceText }) => sourceText)?.sourceText;
  // One recording of either kind is enough for the badge.
  const hasSound = record.sourceAudioPath ?? record.translationAudioPath;
  // These are the theme's text colours, not the `Text` component.
  const { success, text } = theme.colors;
  // The two badges don't depend on each other: a session in "s2s" may have no recording, and one
  // in "s2t" may have one. A language code without a name is shown as it is.
  return (
    <Tappable onPress={onPress} onLongPress={onLongPress} style={styles.card}>
      <View style={styles.line}>
        <Text style={styles.small}>{formatDate(record.createdAt)}</Text>
        <Text style={[styles.small, styles.digits]}>{formatDuration(record.durationMs)}</Text>
      </View>
      <View style={styles.line}>
        <View style={styles.group}>
          <Text style={styles.language}>
            {names[record.sourceLanguage] ?? record.sourceLanguage}
          </Text>
          <Icon name="arrow-forward" size={16} color={text.tertiary} />
          <Text style={styles.language}>
            {names[record.targetLanguage] ?? record.targetLanguage}
          </Text>
        </View>
        <View style={styles.group}>
          {record.mode === 's2s' ? (
            <View style={styles.badge}>
              <Icon name="volume-up" size={14} color={text.secondary} />
              <Text style={styles.small}>{t('translation.modeVoiceText')}</Text>
            </View>
          ) : null}
          {hasSound ? (
            <View style={styles.badge}>
              <Icon name="mic" size={14} color={success} />
              <Text style={[styles.small, styles.recorded]}>
                {t('interpretation.hasRecording')}
              </Text>
            </View>
          ) : null}
        </View>
      </View>
      {preview ? (
        <Text numberOfLines={1} style={styles.preview}>
          {preview}
        </Text>
      ) : null}
    </Tappable>
  );
});

/**
 * `digits` and `recorded` are laid over `small` and add one property each. The microphone has the
 * plain success colour, while the words beside it take a shade worked out for the theme's mode.
 */
const createStyles = perTheme(({ mode, colors, spacing, typography }) =>
  StyleSheet.create({
    card: {
      gap: spacing.xs,
      padding: spacing.md,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    line: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.sm,
    },
    group: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    badge: { flexDirection: 'row', alignItems: 'center', gap: 2 },
    small: { fontSize: typography.fontSize.xs, color: colors.text.secondary },
    digits: { fontVariant: ['tabular-nums'] },
    recorded: { color: toTextShade(colors.success, mode) },
    language: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    preview: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
  }),
);
