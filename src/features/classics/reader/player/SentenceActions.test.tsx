import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '../../../../../test/screens';

import type { ClassicsChapter } from '@/api/classics';
import { LayerHost } from '@/components/layers/LayerHost';
import { lightColors, toTextShade } from '@/theme';

import type { ChapterPlayer } from '../chapterPlayer';
import { SentenceActions } from './SentenceActions';

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockAssessment = { result: null as object | null, reset: jest.fn(), start: jest.fn() };
jest.mock('@/audio', () => ({
  ...jest.requireActual('@/audio/alignSpokenToReference'),
  usePronunciationAssessment: () => mockAssessment,
}));

const SENTENCE = 'The cat sat.';
const chapter = { paragraphs: [{ englishSentences: ['One.', SENTENCE] }] } as ClassicsChapter;
const player = { playFromSentence: jest.fn(), pause: jest.fn(), stop: jest.fn() };
const onDismiss = jest.fn();
const press = (name: string) => fireEvent.press(screen.getByText(name));
const labels = () => ['朗读', '讲解', '跟读'].filter((label) => screen.queryByText(label));

async function hold(state: Partial<ChapterPlayer> = {}) {
  renderScreen(
    <LayerHost>
      <SentenceActions
        chapter={chapter}
        player={{ ...player, ...state } as unknown as ChapterPlayer}
        pressed={{ paraIdx: 0, sentIdx: 1, y: 400 }}
        onDismiss={onDismiss}
      />
    </LayerHost>,
  );
  // Lets pending promises and the updates they cause settle before a test looks at the screen.
  await act(async () => {});
}

beforeEach(() => {
  jest.clearAllMocks();
  // clearAllMocks empties recorded calls but doesn't touch this plain field, so a result would
  // leak into the next test.
  mockAssessment.result = null;
});

it('plays from the sentence that was held', async () => {
  // Sentence 0 is current and sentence 1 is held, so all three actions are expected.
  await hold({ currentParaIdx: 0, currentSentIdx: 0 });
  expect(labels()).toEqual(['朗读', '讲解', '跟读']);
  press('讲解');
  expect(player.playFromSentence.mock.calls).toEqual([[{ paraIdx: 0, sentIdx: 1, track: 'ai' }]]);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

// The numbers are the calls of pause and of stop, in that order.
it.each([
  ['stops a sentence that is still loading', true, [0, 1]],
  ['pauses one that is heard', false, [1, 0]],
])('%s before the learner speaks', async (_, isLoading, calls) => {
  await hold({ currentParaIdx: 0, currentSentIdx: 1, isLoading });
  expect(labels()).toEqual(['跟读']);
  press('跟读');
  expect([player.pause.mock.calls.length, player.stop.mock.calls.length]).toEqual(calls);
  await screen.findByText('点击录音，开始跟读');
  expect(screen.getByText(SENTENCE)).toBeOnTheScreen();
});

it('shows how each word was read, and rounds only the figures', async () => {
  // Must be set before hold, because the hook hands out this object while rendering.
  mockAssessment.result = {
    ...{ pronunciationScore: 84.6, accuracyScore: 90, fluencyScore: 70, completenessScore: 67 },
    words: [
      { word: 'the', accuracyScore: 90, errorType: 'None' },
      { word: 'sat', accuracyScore: 40, errorType: 'Mispronunciation' },
    ],
  };
  await hold();
  press('跟读');
  const shade = (name: 'success' | 'warning' | 'error') => ({
    color: toTextShade(lightColors[name], 'light'),
  });
  // 84.6 is shown as 85 but keeps the shade of the unrounded score.
  expect(await screen.findByText('85')).toHaveStyle(shade('warning'));
  // The result says "the"; the screen keeps the sentence's own "The".
  expect(screen.getByText('The')).toHaveStyle(shade('success'));
  expect(screen.getByText(/^\s?sat$/)).toHaveStyle(shade('error'));
  // The result has no figure for this label, so it must be left out.
  expect(screen.queryByText('语调')).toBeNull();
});
