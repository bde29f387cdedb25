export type { QuestionBody, QuestionType, QuizQuestion } from '@/services/quiz';
export { everySecond, type Tick } from './everySecond';
export { AnswerInput } from './AnswerInput';
export { AnswerOptionAnimation } from './choice/AnswerOptionAnimation';
export { BlankChoice } from './choice/BlankChoice';
export { CompleteTranslationView } from './choice/CompleteTranslationView';
export { createQuestionRun, type RunResult } from './createQuestionRun';
export { DictationView } from './sentences/DictationView';
export {
  feedbackCelebration,
  feedbackCorrect,
  feedbackEnterQuiz,
  feedbackWrong,
  preloadQuizSounds,
} from './feedback';
export { FillBlankView } from './choice/FillBlankView';
export { ListenChoiceView } from './choice/ListenChoiceView';
export { ListenRepeatView } from './speaking/ListenRepeatView';
export { MatchingPairsView } from './choice/MatchingPairsView';
export { MeaningChoiceView } from './choice/MeaningChoiceView';
export { OptionList } from './choice/OptionList';
export { OptionChip } from './OptionChip';
export { getOptionMark, letterOf, type OptionMark, OptionRow } from './OptionRow';
export { type Matching, type MatchingStep, matchPairs, UNMATCHED } from './choice/matchPairs';
export { PairColumns } from './choice/PairColumns';
export { PerfectPronunciationView } from './speaking/PerfectPronunciationView';
export { ProgressBar } from './ProgressBar';
export { QuestionFrame } from './QuestionFrame';
export { QUESTION_VIEWS, QuestionRenderer } from './QuestionRenderer';
export { QuestionScroll } from './QuestionScroll';
export { createStyles, type QuestionStyles } from './questionStyles';
export { PronunciationScore, ScoreCircle } from './speaking/PronunciationScore';
export { RecordControl } from './speaking/RecordControl';
export { ReadAloudView } from './speaking/ReadAloudView';
export { ReadRespondView } from './choice/ReadRespondView';
export { SentenceShuffleView } from './sentences/SentenceShuffleView';
export { SentenceWith } from './choice/SentenceWith';
export { SkipQuestion } from './SkipQuestion';
export { SpeakerButton } from './SpeakerButton';
export { SpeakerStage } from './SpeakerStage';
export { TranslationView } from './sentences/TranslationView';
export { RunHeader } from './RunHeader';
export { useQuestionSpeech } from './useQuestionSpeech';
export { SENTENCE, useSpokenAnswer, useSpokenScore, WORD } from './speaking/useSpokenAnswer';
export { type SentenceInput, useSentenceInput } from './sentences/useSentenceInput';
export { useSubmit } from './useSubmit';
export { type QuestionSession, type SessionResult, useQuestionSession } from './useQuestionSession';
export { Verdict, type VerdictProps } from './Verdict';
export type { CheckedViewProps, QuestionViewProps, SubmitRef } from './viewProps';
export { WordBank } from './sentences/WordBank';
export { WordOrder } from './sentences/WordOrder';
export { WordPuzzle } from './spelling/WordPuzzle';
