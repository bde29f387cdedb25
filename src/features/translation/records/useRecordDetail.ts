/*
 * Backs the detail screen of one stored interpretation record: it loads the record, plays its
 * recordings, copies or exports its text and removes it. The record id comes from the route and
 * the user id from the session. The loaded record goes out to the screen, which passes it back as
 * `shown` for copying and exporting, so those steps work on what is displayed and need no null
 * check. Playing, stopping and removing share one audio player.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useAudioPlayer } from '@/audio';
import { safe, wait } from '@/async';
import { useFocusLoader } from '@/components/loaders/useFocusLoader';
import { getRecordById, type InterpretationRecord } from '@/database/interpretationRecords';
import { useI18n } from '@/i18n';
import type { AppScreens } from '@/navigation/screens';
import { share } from '@/platform/share/share';
import { removeInterpretationRecord } from '@/services/interpretationRecordService';
import { useCurrentUser } from '@/session';
import { confirm } from '@/stores/confirmStore';

import { useCopied } from '../useCopied';
import { getLanguageNames, readSegments } from './describeRecord';
import { generateExportText, generateExportTextFile } from './exportText';

/** The sheet closes first: two sheets at once would hide each other. */
const SHEET_LEAVES_MS = 150;

export type ExportKind = 'text' | 'textFile' | 'source' | 'translation';

export function useRecordDetail() {
  const { t } = useI18n();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Partial<AppScreens>, 'InterpretationRecordDetail'>>();
  const recordId = params?.recordId; // An address may open the screen without one.
  const userId = useCurrentUser()?.id;
  const record = useFocusLoader(async () => {
    // Without a user or a record id the database isn't asked, and the loader yields null.
    const found = userId && recordId ? await getRecordById(userId, recordId) : null;
    // A null passes through as it is; a found record is copied with its `segments` replaced by
    // what `readSegments` makes of them.
    return found && { ...found, segments: readSegments(found) };
  }, [userId, recordId]);
  const player = useAudioPlayer();
  const { copied, copy } = useCopied(2000);
  const [isExporting, setIsExporting] = useState(false);

  const labels = {
    header: t('interpretation.exportHeader'),
    duration: t('interpretation.exportDuration'),
    direction: t('interpretation.exportDirection'),
    langNames: getLanguageNames(t),
  };

  // The `Record` type demands a sender for each kind, so a new `ExportKind` won't compile until it
  // has one here.
  const send: Record<ExportKind, (record: InterpretationRecord) => Promise<void>> = {
    text: (shown) => share.shareText(generateExportText(shown, labels)),
    textFile: (shown) => share.shareFile(generateExportTextFile(shown, labels), 'text/plain'),
    // The `!` checks nothing at run time: this kind may be asked for only when the record has the
    // path, and the same goes for `translation`.
    source: (shown) => share.shareFile(shown.sourceAudioPath!, 'audio/wav'),
    translation: (shown) => share.shareFile(shown.translationAudioPath!, 'audio/wav'),
  };

  return {
    record,
    isCopied: copied !== null,
    copyText: (shown: InterpretationRecord) => copy('record', generateExportText(shown, labels)),
    isPlaying: (uri: string) => player.isPlaying && player.currentUri === uri,
    /** One recording at a time; a second tap stops it. */
    toggle(uri: string) {
      // While a.wav plays, a tap on a.wav stops it, and a tap on b.wav goes straight to `play`.
      const isStop = player.isPlaying && player.currentUri === uri;
      void (isStop ? player.stop() : player.play(uri));
    },
    isExporting,
    setIsExporting,
    async exportAs(kind: ExportKind, shown: InterpretationRecord) {
      setIsExporting(false);
      await wait(SHEET_LEAVES_MS);
      await safe(`export ${kind}`, () => send[kind](shown));
    },
    remove({ userId: owner, id }: InterpretationRecord) {
      confirm({
        title: t('interpretation.deleteTitle'),
        message: t('interpretation.deleteMessage'),
        destructive: true,
        // The order matters: playback ends before the record goes, and the screen is left last. If
        // either step rejects, `goBack` isn't reached.
        onConfirm: async () => {
          await player.stop();
          await removeInterpretationRecord(owner, id);
          navigation.goBack();
        },
      });
    },
  };
}
