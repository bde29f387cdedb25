/*
 * Drives the two record screens as a user would, by button names and visible texts, and checks
 * what is left in the database and in the file store. Records are made through the real saving
 * service, while the file store, the player and sharing are replaced. The last test needs no
 * screen and checks the exported text line by line.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { getRecords, type InterpretationRecord } from '@/database/interpretationRecords';
import { files } from '@/platform/files/files';
import { share } from '@/platform/share/share';
import {
  type InterpretationRecordInput,
  saveInterpretationRecord,
  type SubtitleSegment,
} from '@/services/interpretationRecordService';

import { createScriptedPlayer } from '../../../../test/fakes/filePlayer';
import { serveScreens } from '../../../../test/openScreen';

import { generateExportText } from './exportText';
import { InterpretationRecordDetailScreen } from './InterpretationRecordDetailScreen';
import { InterpretationRecordsScreen } from './InterpretationRecordsScreen';

/**
 * The prefix "mock" matters: jest lifts `jest.mock` above the other code and lets its factory
 * refer to outside variables with such names. The player is read when `createFilePlayer` is
 * called, by which time it exists.
 */
const mockPlayer = createScriptedPlayer();
jest.mock('@/platform/audio/filePlayer', () => ({ createFilePlayer: () => mockPlayer }));
jest.mock('expo-audio', () => ({}));
jest.mock('react-native-audio-api', () => ({}));
// The index over the files is the real one, on a store in memory. Both are required inside the
// factory, since it can run before the imports above are ready.
jest.mock('@/platform/files/files', () => {
  const { createIndexedFiles } = jest.requireActual('@/platform/files/createIndexedFiles');
  const { createMemoryFileStore } = jest.requireActual('../../../../test/fakes/memoryFiles');
  return { files: createIndexedFiles(createMemoryFileStore()) };
});
jest.mock('@/platform/share/share', () => ({
  share: { shareText: jest.fn(), shareFile: jest.fn() },
}));

const STORED = 'file:///documents/interpretation_records';
const VIEWS = {
  InterpretationRecords: InterpretationRecordsScreen,
  InterpretationRecordDetail: InterpretationRecordDetailScreen,
};
const app = serveScreens();
// Emptying the folder lets each test count its files from zero.
beforeEach(async () => {
  await files.ready();
  files.delete(STORED);
});

const segment = (
  sourceText: string,
  translatedText: string,
  startTime?: number,
): SubtitleSegment => ({
  ...{ id: sourceText + translatedText, sourceText, translatedText, isFinal: true },
  ...(startTime !== undefined && { startTime }),
});

/**
 * The text also names the sound file, so records saved in one test need different texts. `more` is
 * spread last and wins over the defaults.
 */
async function save(text: string, more: Partial<InterpretationRecordInput> = {}) {
  const sound = `file:///cache/${text}.wav`;
  files.write(sound, 'sound');
  // 75,500 ms are 75 whole seconds, shown as "01:15"; the segment starts at 61,000 ms, which is
  // "01:01".
  return saveInterpretationRecord({
    ...{ userId: app.userId, sourceLanguage: 'en', targetLanguage: 'zh', mode: 's2t' },
    ...{ durationMs: 75_500, segments: [segment(text, '译文', 61_000)] },
    ...{ sourceAudioCacheUri: sound, ...more },
  });
}
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

test('records are listed, deleted one by one, and all at once, with their sounds', async () => {
  for (const text of ['First', 'Second', 'Third']) await save(text);
  app.open(VIEWS, 'InterpretationRecords');
  // Each of the three has the same default duration, so it serves to count the rows.
  expect(await screen.findAllByText('01:15')).toHaveLength(3);
  fireEvent(screen.getByText('Second'), 'longPress');
  fireEvent.press(await screen.findByText('确认'));
  await waitFor(() => expect(screen.queryByText('Second')).toBeNull());
  // One sound is stored per record, so two files remain for two records.
  expect(files.list(STORED)).toHaveLength(2);
  press('清空所有记录');
  fireEvent.press(await screen.findByText('确认'));
  await screen.findByText('暂无同传记录');
  expect([await getRecords(app.userId), files.list(STORED)]).toEqual([[], []]);
});

// Follows an export from the button to the shared file, then deletes the record and expects both
// its sound and its text file to be gone.
test('a record is handed on as a file, which goes with it', async () => {
  const recordId = await save('Good morning');
  app.open(VIEWS, 'InterpretationRecordDetail', { recordId });
  await screen.findByText('Good morning');
  // Without a translation recording there is no row for it.
  expect(screen.queryByText('翻译录音')).toBeNull();
  press('导出');
  fireEvent.press(await screen.findByText('分享文本文件 (.txt)'));
  await waitFor(() => expect(share.shareFile).toHaveBeenCalled());
  // The arguments of the first call; the file is then read back from the store.
  const [uri, type] = jest.mocked(share.shareFile).mock.calls[0]!;
  expect(type).toBe('text/plain');
  const text = new TextDecoder().decode(await files.readBytes(uri));
  // The translation stands on its own line, indented by eight spaces, with no time.
  expect(text).toContain('[01:01] Good morning\n        译文\n');
  press('删除记录');
  fireEvent.press(await screen.findByText('确认'));
  await waitFor(() => expect(app.navigation.getCurrentRoute()?.name).toBe('Main'));
  expect(files.list(STORED)).toEqual([]);
});

test('one recording sounds at a time, and a second tap ends it', async () => {
  files.write('file:///cache/translation.wav', 'sound');
  const recordId = await save('Hello', {
    translationAudioCacheUri: 'file:///cache/translation.wav',
  });
  app.open(VIEWS, 'InterpretationRecordDetail', { recordId });
  await screen.findByText('Hello');
  // The source loaded last, and whether it is playing.
  const played = () => [mockPlayer.sources.at(-1), mockPlayer.status().playing];
  press('原始录音');
  expect(played()).toEqual([`${STORED}/${recordId}_source.wav`, true]);
  // Pressed while the first still plays: the player must move to the other file without a stop in
  // between.
  press('翻译录音');
  expect(played()).toEqual([`${STORED}/${recordId}_translation.wav`, true]);
  press('翻译录音');
  expect(mockPlayer.status().playing).toBe(false);
});

// No record has this id, so the loader finds nothing and the empty state shows.
test('a record that is gone says so', async () => {
  app.open(VIEWS, 'InterpretationRecordDetail', { recordId: 'ir_0' });
  await screen.findByText('找不到这条记录');
});

test('the text of a record has a time for what was said, and skips what is empty', () => {
  const labels = { header: 'Record', duration: 'Duration', direction: 'Direction' };
  // Just the fields the export reads, hence the cast. The date is built from local parts, so the
  // expected "09:05" holds in whatever time zone the test runs.
  const record = {
    ...{ sourceLanguage: 'en', targetLanguage: 'fr', durationMs: 1_800_000 },
    createdAt: new Date(2025, 2, 7, 9, 5).toISOString(),
    transcript: JSON.stringify([
      segment('Hello', '你好', 999),
      segment('', '再见', 5000),
      segment('', '', 6000),
      segment('Bye', ''),
    ]),
  } as InterpretationRecord;
  // 999 ms round down to "00:00", and 1,800,000 ms are "30:00". "fr" has no label and stays a
  // code, the empty segment leaves no trace, and "Bye" has no start and so no brackets.
  expect(
    generateExportText(record, { ...labels, langNames: { en: 'English' } }).split('\n'),
  ).toEqual([
    ...['Record 2025-03-07 09:05', 'Duration: 30:00', 'Direction: English → fr', ''],
    ...['[00:00] Hello', '        你好', '', '        再见', '', 'Bye', ''],
  ]);
});
