export { InterpretationRecordDetailScreen } from './records/InterpretationRecordDetailScreen';
export { InterpretationRecordsScreen } from './records/InterpretationRecordsScreen';
export { TranslationScreen } from './TranslationScreen';
