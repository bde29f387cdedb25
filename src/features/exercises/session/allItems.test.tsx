import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { create } from 'zustand';

import { createScriptedPlayer as mockCreatePlayer } from '../../../../test/fakes/filePlayer';
import { renderScreen } from '../../../../test/screens';

import type { PronunciationResult } from '@/api';
import { LayerHost } from '@/components/layers/LayerHost';
import { getDatabase } from '@/database';
import { createTestDatabase } from '@/database/testing/createTestDatabase';
import type { AppScreens } from '@/navigation/screens';

import { EXERCISE_BANK, type ExerciseItem, type ExerciseType } from '../bank';
import { getChoices } from '../views/story/useStory';
import { ExerciseSessionScreen } from './ExerciseSessionScreen';

jest.mock('@/platform/audio/filePlayer', () => ({ createFilePlayer: () => mockCreatePlayer() }));
const mockReading = create(() => ({
  ...{ result: null as PronunciationResult | null, error: null, isRecording: false },
  ...{ start: async () => {}, stop: async () => {}, reset: () => read(null) },
}));
const read = (result: PronunciationResult | null) => mockReading.setState({ result });
jest.mock('@/audio', () => {
  const tts = { speak: async () => {}, stop() {}, error: null, isLoading: false, isPlaying: false };
  return { useTTS: () => tts, usePronunciationAssessment: () => mockReading() };
});

const tap = (...names: (string | RegExp)[]) =>
  names.forEach((name) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!));
const check = () => tap('检查答案');
const enter = (text: string) => {
  fireEvent.changeText(screen.getByLabelText(/\.\.\.$/), text);
  check();
};
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const speak = (pronunciationScore: number) => {
  pass(600); // until the sentence to repeat has been heard
  tap(/^点击/);
  act(() => read({ pronunciationScore, words: [] } as unknown as PronunciationResult));
};

/** Lays the words by their tiles, of which two can be equal. */
const lay = (words: readonly string[]) => {
  words.forEach((word) => tap(word));
  check();
};
const other = ({ options, answer }: { options: readonly string[]; answer: string }) =>
  options.find((option) => option !== answer)!;
const SPOKEN = { right: () => speak(60), wrong: () => speak(59) };
const CHOSEN = {
  right: ({ answer }: { answer: string }) => tap(answer),
  wrong: (item: { options: readonly string[]; answer: string }) => tap(other(item)),
};

type Answers = {
  [Type in ExerciseType]: {
    right(item: ExerciseItem<Type>): void;
    /** Left out where nobody can fail. */
    wrong?(item: ExerciseItem<Type>): void;
  };
};

const ANSWERS = {
  meaning_choice: CHOSEN,
  listen_choice: CHOSEN,
  read_respond: CHOSEN,
  fill_blank: {
    right: (item) => (tap(other(item), item.answer), check()),
    wrong: (item) => (tap(other(item)), check()),
  },
  complete_translation: {
    right: ({ answer }) => enter(answer.toUpperCase()),
    wrong: ({ answer }) => enter(`${answer}x`),
  },
  translation: {
    right: ({ answer }) => lay(answer.replace(/[.,!?]/g, '').split(' ')),
    wrong: ({ words }) => lay(words.slice(0, 1)),
  },
  dictation: {
    right: ({ sentence }) => lay(sentence.replace(/[.,!?]/g, '').split(' ')),
    wrong: ({ words }) => lay(words.slice(0, 1)),
  },
  sentence_shuffle: {
    right: ({ correctWords }) => lay(correctWords),
    wrong: ({ shuffledWords }) => lay(shuffledWords),
  },
  arrange_words: {
    right: ({ correctWords }) => lay(correctWords),
    wrong: ({ shuffledWords }) => lay(shuffledWords),
  },
  matching_pairs: {
    right: ({ pairs }) => pairs.forEach(({ english, chinese }) => tap(english, chinese)),
  },
  read_aloud: SPOKEN,
  listen_repeat: SPOKEN,
  perfect_pronunciation: { right: () => speak(70), wrong: () => speak(69) },
  timed_match: {
    right: ({ rounds }) =>
      rounds.forEach(({ pairs }) => {
        pairs.forEach(({ english, chinese }) => tap(english, chinese));
        pass(500);
      }),
    wrong: () => pass(90_000),
  },
  story: {
    right: (item) => tell(item, true),
    wrong: (item) => tell(item, false),
  },
} as Partial<Answers> as Answers;

function tell({ storyElements }: ExerciseItem<'story'>, isRight: boolean) {
  storyElements.forEach((element, at) => {
    if (element.elementType === 'exercise') {
      const choices = getChoices(element);
      tap(isRight ? choices.answer : other(choices));
    }
    tap(at < storyElements.length - 1 ? '继续' : '完成故事');
  });
}

beforeEach(async () => {
  await createTestDatabase();
  jest.useFakeTimers({ advanceTimers: true });
  jest.spyOn(Math, 'random').mockReturnValue(0); // the items come in order
});
afterEach(() => {
  cleanup();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const Stack = createNativeStackNavigator<AppScreens>();
async function open(exerciseType: string) {
  renderScreen(
    <NavigationContainer>
      <LayerHost>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen
            name="ExerciseSession"
            component={ExerciseSessionScreen}
            initialParams={{ exerciseType }}
          />
        </Stack.Navigator>
      </LayerHost>
    </NavigationContainer>,
  );
  await act(async () => {}); // icons arrive a moment after the first picture
}

const runs = (Object.keys(ANSWERS) as ExerciseType[]).flatMap((type) =>
  (['right', 'wrong'] as const).flatMap((verdict) => {
    const answer = ANSWERS[type][verdict] as ((item: ExerciseItem) => void) | undefined;
    return answer ? [{ type, verdict, answer }] : [];
  }),
);

test.each(runs)(
  'every item of $type can be answered, $verdict',
  async ({ type, verdict, answer }) => {
    await open(type);
    for (const item of EXERCISE_BANK[type]) {
      answer(item);
      await act(async () => {});
      act(() => read(null)); // the next view has a microphone of its own
      tap('继续');
    }
    const { execute } = await getDatabase();
    const isCorrect = verdict === 'right' ? 1 : 0;
    await waitFor(async () => {
      const { rows } = await execute(
        "SELECT json_extract(question_json, '$.id') AS id, is_correct FROM exercise_history",
      );
      expect(rows).toEqual(EXERCISE_BANK[type].map(({ id }) => ({ id, is_correct: isCorrect })));
    });
  },
);
