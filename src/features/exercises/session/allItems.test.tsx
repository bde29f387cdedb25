/*
 * Plays through the whole bank on the real session screen, once with right and once with wrong
 * answers where a kind can be failed. `ANSWERS` knows for each type which buttons lead to a
 * verdict; the test at the end opens the type, answers item after item and compares the saved
 * history with the bank. Sound, microphone and server are replaced, and the clock is faked so that
 * pauses pass at once. An item that can't be solved with its own tiles or options therefore fails
 * here.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { create } from 'zustand';

import { createScriptedPlayer as mockCreatePlayer } from '../../../../test/fakes/filePlayer';
import { renderScreen } from '../../../../test/screens';

import { apiClient, type PronunciationResult } from '@/api';
import { LayerHost } from '@/components/layers/LayerHost';
import { getDatabase } from '@/database';
import { createTestDatabase } from '@/database/testing/createTestDatabase';
import type { AppScreens } from '@/navigation/screens';

import { EXERCISE_BANK, type ExerciseItem, type ExerciseType } from '../bank';
import { getChoices } from '../views/story/useStory';
import { ExerciseSessionScreen } from './ExerciseSessionScreen';

jest.mock('@/platform/audio/filePlayer', () => ({ createFilePlayer: () => mockCreatePlayer() }));
/**
 * One store plays the microphone for all views: setting its result redraws whichever view uses the
 * hook. Jest moves `jest.mock` calls to the top of the file and lets their factories refer to
 * outer variables only if the names start with "mock"; the hook reads the store later, when a view
 * is drawn.
 */
const mockReading = create(() => ({
  ...{ result: null as PronunciationResult | null, error: null, isRecording: false },
  ...{ start: async () => {}, stop: async () => {}, reset: () => read(null) },
}));
const read = (result: PronunciationResult | null) => mockReading.setState({ result });
jest.mock('@/audio', () => {
  const tts = { speak: async () => {}, stop() {}, error: null, isLoading: false, isPlaying: false };
  return { useTTS: () => tts, usePronunciationAssessment: () => mockReading() };
});

/**
 * Takes the last button when several have the name. A name without a button throws, which is how
 * an unsolvable item shows itself.
 */
const tap = (...names: (string | RegExp)[]) =>
  names.forEach((name) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!));
const check = () => tap('检查答案');
/**
 * The input is found by its label, which ends in three dots.
 */
const enter = (text: string) => {
  fireEvent.changeText(screen.getByLabelText(/\.\.\.$/), text);
  check();
};
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const speak = (pronunciationScore: number) => {
  pass(600); // until the sentence to repeat has been heard
  tap(/^点击/);
  // Stands for the end of a recording, as no real one is made.
  act(() => read({ pronunciationScore, words: [] } as unknown as PronunciationResult));
};

/** Lays the words by their tiles, of which two can be equal. */
const lay = (words: readonly string[]) => {
  words.forEach((word) => tap(word));
  check();
};
interface Choice {
  options: readonly string[];
  answer: string;
}
/**
 * Relies on each item having at least one option that isn't the answer.
 */
const other = ({ options, answer }: Choice) => options.find((option) => option !== answer)!;
/**
 * The scores lie on both sides of the pass mark: 60 is just enough and 59 just fails.
 */
const SPOKEN = { right: () => speak(60), wrong: () => speak(59) };
const CHOSEN = {
  right: ({ answer }: Choice) => tap(answer),
  wrong: (item: Choice) => tap(other(item)),
};
const CHECKED = {
  right(item: Choice) {
    // The wrong option goes first, so this also proves that a choice can be changed until it is
    // checked.
    tap(other(item), item.answer);
    check();
  },
  wrong(item: Choice) {
    tap(other(item));
    check();
  },
};

/**
 * Mapped over ExerciseType, so a new kind doesn't compile until it is told here how to answer it.
 */
type Answers = {
  [Type in ExerciseType]: {
    right(item: ExerciseItem<Type>): void;
    /** Left out where nobody can fail. */
    wrong?(item: ExerciseItem<Type>): void;
  };
};

const ANSWERS: Answers = {
  meaning_choice: CHOSEN,
  listen_choice: CHOSEN,
  read_respond: CHOSEN,
  immersive_reading: CHOSEN,
  immersive_dialogue: CHOSEN,
  minimal_pairs: {
    right: ({ targetWord }) => tap(targetWord),
    wrong: ({ pairWord }) => tap(pairWord),
  },
  fill_blank: CHECKED,
  listen_fill: CHECKED,
  immersive_fill: CHECKED,
  complete_translation: {
    // Capitals must not matter, while a single letter too many must.
    right: ({ answer }) => enter(answer.toUpperCase()),
    wrong: ({ answer }) => enter(`${answer}x`),
  },
  translation: {
    // Tiles carry no punctuation but keep the apostrophe: "This movie isn't worth watching." is
    // laid as This, movie, isn't, worth, watching.
    right: ({ answer }) => lay(answer.replace(/[.,!?]/g, '').split(' ')),
    wrong: ({ words }) => lay(words.slice(0, 1)),
  },
  dictation: {
    right: ({ sentence }) => lay(sentence.replace(/[.,!?]/g, '').split(' ')),
    wrong: ({ words }) => lay(words.slice(0, 1)),
  },
  sentence_shuffle: {
    right: ({ correctWords }) => lay(correctWords),
    // Lays the words just as they are offered, so an item whose shuffled order happens to be the
    // right one fails.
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
  speak_translation: SPOKEN,
  flashcard: {
    // The card has to be turned over before there is anything to speak into.
    right: () => (tap('翻转查看含义'), speak(60)),
    wrong: () => (tap('翻转查看含义'), speak(59)),
  },
  dialogue_speaking: {
    right: (item) => talk(item, 60),
    wrong: (item) => talk(item, 59),
  },
  duo_radio: {
    right: (item) => listen(item, true),
    wrong: (item) => listen(item, false),
  },
  adventure: {
    // One message is enough, because the faked reply reports all three objectives as completed.
    right() {
      fireEvent.changeText(screen.getByLabelText(/\.\.\.$/), 'Here I am.');
      tap('发送');
    },
  },
  perfect_pronunciation: { right: () => speak(70), wrong: () => speak(69) },
  timed_match: {
    right: ({ rounds }) =>
      rounds.forEach(({ pairs }) => {
        pairs.forEach(({ english, chinese }) => tap(english, chinese));
        // Gives the next round time to appear before its pairs are tapped.
        pass(500);
      }),
    // Matches nothing and lets 90 seconds run out.
    wrong: () => pass(90_000),
  },
  story: {
    right: (item) => tell(item, true),
    wrong: (item) => tell(item, false),
  },
};

function tell({ storyElements }: ExerciseItem<'story'>, isRight: boolean) {
  storyElements.forEach((element, at) => {
    if (element.elementType === 'exercise') {
      // Asks the helper of the story view for the options, so both work with the same choices.
      const choices = getChoices(element);
      tap(isRight ? choices.answer : other(choices));
    }
    // Every element needs a tap to go on, and the last has a button with another label.
    tap(at < storyElements.length - 1 ? '继续' : '完成故事');
  });
}

function talk({ lines }: ExerciseItem<'dialogue_speaking'>, score: number) {
  for (const { speaker } of lines) {
    if (speaker === 'user') speak(score);
    // A line of the learner is followed by a longer pause than one of the partner. With the 600 ms
    // inside `speak`, the learner's turn takes 2100 ms.
    pass(speaker === 'user' ? 1500 : 800);
  }
}

function listen({ comprehensionQuestions }: ExerciseItem<'duo_radio'>, isRight: boolean) {
  // The questions come after the broadcast, and each gives way to the next after a pause of its
  // own.
  pass(800);
  for (const question of comprehensionQuestions) {
    tap(isRight ? question.answer : other(question));
    pass(500);
  }
}

beforeEach(async () => {
  await createTestDatabase();
  // With `advanceTimers` the faked clock also moves along with the real one, so waiting for the
  // database doesn't stall.
  jest.useFakeTimers({ advanceTimers: true });
  const reply = { response: 'Well done!', completedObjectives: [0, 1, 2] };
  jest.spyOn(apiClient.api, 'post').mockResolvedValue({ success: true, data: reply });
  jest.spyOn(Math, 'random').mockReturnValue(0); // the items come in order
});
afterEach(() => {
  // Unmounts while the clock is still faked, so the views clear their timers on the clock that
  // started them.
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
    // A missing `wrong` adds an empty list, so no run is made for it.
    return answer ? [{ type, verdict, answer }] : [];
  }),
);

test.each(runs)(
  'every item of $type can be answered, $verdict',
  async ({ type, verdict, answer }) => {
    await open(type);
    // Follows the order of the bank, which matches the session only because Math.random is held at
    // 0.
    for (const item of EXERCISE_BANK[type]) {
      answer(item);
      await act(async () => {});
      pass(type === 'adventure' ? 500 : 0);
      act(() => read(null)); // the next view has a microphone of its own
      tap('继续');
    }
    const { execute } = await getDatabase();
    const isCorrect = verdict === 'right' ? 1 : 0;
    // Saving may still be under way after the last tap, so the comparison is repeated until it
    // holds. It expects exactly one row for each item, so an answer saved twice fails as well.
    await waitFor(async () => {
      const { rows } = await execute(
        "SELECT json_extract(question_json, '$.id') AS id, is_correct FROM exercise_history",
      );
      expect(rows).toEqual(EXERCISE_BANK[type].map(({ id }) => ({ id, is_correct: isCorrect })));
    });
  },
);
