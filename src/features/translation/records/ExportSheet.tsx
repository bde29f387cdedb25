/*
 * Offers the ways to hand on a record, in the order of `OPTIONS`, and reports the chosen kind to
 * the parent. It exports nothing itself, and choosing doesn't close it: `isOpen` belongs to the
 * parent.
 */
import { Button } from '@/components/Button';
import { ListRow, RowPanel } from '@/components/ListRow';
import { Sheet } from '@/components/Sheet';
import type { InterpretationRecord } from '@/database/interpretationRecords';
import { useI18n } from '@/i18n';

import type { ExportKind } from './useRecordDetail';

interface ExportSheetProps {
  record: InterpretationRecord;
  isOpen: boolean;
  onClose(): void;
  onChoose(kind: ExportKind): void;
}

const OPTIONS = [
  { kind: 'text', icon: 'ios-share', label: 'interpretation.exportShareText' },
  { kind: 'textFile', icon: 'description', label: 'interpretation.exportTextFile' },
  { kind: 'source', icon: 'mic', label: 'interpretation.exportSourceAudio' },
  { kind: 'translation', icon: 'volume-up', label: 'interpretation.exportTranslationAudio' },
] as const;

export function ExportSheet({ record, isOpen, onClose, onChoose }: ExportSheetProps) {
  const { t } = useI18n();
  // A recording without a path can't be exported, so its row is left out; the two text kinds stay.
  // A record with just a source recording has `missing` as ['translation'] and shows three rows.
  const missing: ExportKind[] = [
    ...(record.sourceAudioPath ? [] : (['source'] as const)),
    ...(record.translationAudioPath ? [] : (['translation'] as const)),
  ];
  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      title={t('interpretation.exportTitle')}
      footer={<Button look="secondary" label={t('common.cancel')} onPress={onClose} />}
    >
      <RowPanel>
        {OPTIONS.filter(({ kind }) => !missing.includes(kind)).map(({ kind, icon, label }) => (
          <ListRow key={kind} icon={icon} title={t(label)} onPress={() => onChoose(kind)} />
        ))}
      </RowPanel>
    </Sheet>
  );
}
