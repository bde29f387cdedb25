/*
 * Shows one saved session: a line about it, its subtitles, a row for each recording there is, and
 * the sheet for exporting. `useRecordDetail` holds the record and what is playing, copied or being
 * exported; the screen hands taps back to it together with the loaded record. `Screen` gets the
 * same loader and passes the record to the function among its children.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { DialogButton } from '@/components/overlays/DialogButton';
import { HeaderButton } from '@/components/HeaderButton';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Screen } from '@/components/Screen';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { perTheme, useTheme } from '@/theme';

import { Subtitle } from '../interpretation/SubtitleList';
import { createSubtitleStyles } from '../subtitleStyles';
import { formatDuration, formatFullDate, getLanguageNames } from './describeRecord';
import { ExportSheet } from './ExportSheet';
import { useRecordDetail } from './useRecordDetail';

/** What was said in one session, to be read, heard and handed on. */
export function InterpretationRecordDetailScreen() {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const detail = useRecordDetail();
  // The header and footer are built outside that function, so they need the record from here.
  // Without one there are no buttons, and nothing can be deleted, copied or exported.
  const { data: shown } = detail.record;
  const names = getLanguageNames(t);
  // A code without a name is shown as it is: "fr" stays "fr".
  const nameOf = (code: string) => names[code] ?? code;

  // A plain function, not a component: a component declared in here would be a new type at each
  // render, and its row would be mounted afresh. The uri is what tells the two recordings apart,
  // so it has to be the same for `isPlaying` and `toggle`, or the icon would not follow the sound.
  const recording = (uri: string, icon: IconName, label: string) => (
    <Tappable
      aria-pressed={detail.isPlaying(uri)}
      onPress={() => detail.toggle(uri)}
      style={styles.recording}
    >
      <Icon name={icon} size={22} color={theme.colors.primary} />
      <Text style={styles.recordingText}>{label}</Text>
      <Icon name={detail.isPlaying(uri) ? 'pause' : 'play-arrow'} size={26} />
    </Tappable>
  );

  // A long session can have many subtitles, so the list draws eight at first and then adds two per
  // batch, keeping about five screens' height mounted. Their ids serve as keys and must differ
  // within a record. The box for the recordings appears when there is a path for at least one, and
  // each row checks its own path again. The sheet stands inside the record's function because it
  // needs a record even while closed.
  return (
    <Screen
      title={t('interpretation.recordDetail')}
      right={
        shown ? (
          <HeaderButton
            icon="delete-outline"
            label={t('interpretation.deleteTitle')}
            onPress={() => detail.remove(shown)}
          />
        ) : undefined
      }
      loader={detail.record}
      empty={{ icon: 'history', title: t('interpretation.recordMissing') }}
      footer={
        shown ? (
          <View style={styles.buttons}>
            <DialogButton
              look="secondary"
              icon={detail.isCopied ? 'check' : 'content-copy'}
              label={t(detail.isCopied ? 'translation.copied' : 'interpretation.copyText')}
              onPress={() => detail.copyText(shown)}
            />
            <DialogButton
              icon="share"
              label={t('interpretation.export')}
              onPress={() => detail.setIsExporting(true)}
            />
          </View>
        ) : undefined
      }
    >
      {(record) =>
        record && (
          <>
            <Text style={styles.about}>
              {[
                formatFullDate(record.createdAt),
                `${nameOf(record.sourceLanguage)} → ${nameOf(record.targetLanguage)}`,
                formatDuration(record.durationMs),
              ].join(' · ')}
            </Text>
            <FlatList
              data={record.segments}
              keyExtractor={({ id }) => id}
              renderItem={({ item }) => <Subtitle segment={item} isRead />}
              initialNumToRender={8}
              maxToRenderPerBatch={2}
              updateCellsBatchingPeriod={16}
              windowSize={5}
              showsVerticalScrollIndicator={false}
              contentContainerStyle={createSubtitleStyles(theme).content}
            />
            {(record.sourceAudioPath ?? record.translationAudioPath) ? (
              <View style={styles.recordings}>
                {record.sourceAudioPath
                  ? recording(record.sourceAudioPath, 'mic', t('interpretation.sourceRecording'))
                  : null}
                {record.translationAudioPath
                  ? recording(
                      record.translationAudioPath,
                      'volume-up',
                      t('interpretation.translationRecording'),
                    )
                  : null}
              </View>
            ) : null}
            <ExportSheet
              record={record}
              isOpen={detail.isExporting}
              onClose={() => detail.setIsExporting(false)}
              onChoose={(kind) => void detail.exportAs(kind, record)}
            />
          </>
        )
      }
    </Screen>
  );
}

/**
 * In a recording's row the label takes the free width, which pushes the play icon to the far edge.
 * The height is a minimum, so larger type can make the row grow.
 */
const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    about: {
      textAlign: 'center',
      paddingHorizontal: spacing.md,
      paddingBottom: spacing.sm,
      fontSize: typography.fontSize.xs,
      color: colors.text.secondary,
    },
    recordings: {
      marginHorizontal: spacing.md,
      marginVertical: spacing.sm,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    recording: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      minHeight: 52,
      paddingHorizontal: spacing.md,
    },
    recordingText: { flex: 1, fontSize: typography.fontSize.base, color: colors.text.primary },
    buttons: { flexDirection: 'row', gap: spacing.spacing[3] },
  }),
);
