/*
 * Plays whole adventures through the rendered view against a test server, which can be told to
 * fail. `Host` keeps the answered state that a session would keep, and `say` sends one sentence
 * and waits for its reply, so the tests read as conversations. One test loses a single reply on
 * the way, the other loses all of them.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useRef, useState } from 'react';

import { renderScreen } from '../../../../../test/screens';
import { serveUser } from '../../../../../test/serveUser';

import { ADVENTURE_RESPOND } from '@/api';
import { useTheme } from '@/theme';

import { EXERCISE_BANK } from '../../bank';
import { createStyles } from '../../exerciseStyles';
import { AdventureView } from './AdventureView';

// Nothing sounds in an adventure.
jest.mock('expo-audio', () => ({}));
jest.mock('react-native-audio-api', () => ({}));

const served = serveUser();
const onAnswer = jest.fn();
beforeEach(() => onAnswer.mockReset());

/**
 * Both tests depend on this item: the first expects it to have exactly three objectives.
 */
const dinner = EXERCISE_BANK.adventure.find((item) => item.scenarioTitle === 'Dinner for Two')!;

function Host() {
  const { theme } = useTheme();
  const [isAnswered, setIsAnswered] = useState(false);
  return (
    <AdventureView
      question={dinner}
      isAnswered={isAnswered}
      onAnswer={(isCorrect) => {
        // Without this the view would never swap the input for its closing panel.
        setIsAnswered(true);
        onAnswer(isCorrect);
      }}
      styles={createStyles(theme)}
      theme={theme}
      submitRef={useRef(null)}
      onSubmitReady={() => {}}
    />
  );
}

/**
 * The input is locked as soon as a sentence is sent and opens again with the reply. After the last
 * reply it stays for the 500 ms before the adventure is reported, which is when `say` sees it
 * editable.
 */
const input = () => screen.getByLabelText('Type your response in English...');
async function say(text: string) {
  fireEvent.changeText(input(), text);
  fireEvent.press(screen.getByRole('button', { name: '发送' }));
  expect(input().props.editable).toBe(false);
  await waitFor(() => expect(input().props.editable).toBe(true));
}
const countReached = () => screen.getAllByRole('checkbox', { checked: true }).length;

test('an adventure is won although one reply was lost on the way', async () => {
  const { faults, requests } = served.server;
  renderScreen(<Host />);
  await say("  Hello! I'm allergic to nuts.  ");
  expect(countReached()).toBe(1);
  expect(requests.list(ADVENTURE_RESPOND).at(-1)?.body).toMatchObject({
    conversationHistory: [
      { role: 'assistant', content: dinner.openingLine },
      { role: 'user', content: "Hello! I'm allergic to nuts." },
    ],
  });

  // The second send fails, so the reply is the fixed one at 2 % 4 = 2, and the count of objectives
  // stays at 1.
  faults.add({ path: ADVENTURE_RESPOND, kind: 'unsuccessful' });
  await say('Some water, please.');
  expect(screen.getByText('I see. How does that make you feel?')).toBeVisible();
  expect(countReached()).toBe(1);
  await say("Good! I'll have the pasta, please.");
  expect(countReached()).toBe(3);
  await screen.findByText('冒险完成！');
  expect(screen.getByText('完成 3/3 个目标')).toBeVisible();
  expect(onAnswer.mock.calls).toEqual([[true]]);
});

test('without the server an adventure ends well with the fifth sentence', async () => {
  served.server.faults.add({ path: ADVENTURE_RESPOND, kind: 'unsuccessful', times: 'always' });
  renderScreen(<Host />);
  for (const text of ['One', 'Two', 'Three', 'Four']) await say(text);
  expect(screen.queryAllByRole('checkbox', { checked: true })).toEqual([]);
  // Sends 1 to 4 pick the fixed replies 1, 2, 3 and 0, each once. This is checked before the fifth
  // send, which picks 5 % 4 = 1 and so repeats "Great point!".
  for (const reply of ['Great point!', 'I see.', "Let's continue", "That's interesting!"])
    expect(screen.getAllByText(new RegExp(`^${reply}`))).toHaveLength(1);
  await say('Five');
  await screen.findByText('冒险完成！');
  expect(onAnswer.mock.calls).toEqual([[true]]);
});
