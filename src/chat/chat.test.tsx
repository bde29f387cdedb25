/*
 * Runs the message list and the chat input on a rendered screen, with a test database and session
 * and a mocked translation request. The tests press buttons by their Chinese labels and check what
 * appears, so they cover the way from the list through bubbles, menu and cards. Chat plays the
 * part of the host that stores translations.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { connectScreenSessions, renderScreen } from '../../test/screens';

import { apiClient } from '@/api';
import { LayerHost } from '@/components/layers/LayerHost';
import { createTestDatabase } from '@/database/testing/createTestDatabase';
import type { UserId } from '@/ids';
import { endSession, startSession } from '@/session';

import { type ChatMessage, ChatInput, MessageList } from './index';

/**
 * Noon in the device's own zone plus some minutes, so that the separator reads 12:00 wherever the
 * test runs.
 */
const at = (minute: number) => new Date(2026, 0, 1, 12, minute);
const HELLO: ChatMessage = { id: 'hello', text: 'Hello!', sender: 'ai', timestamp: at(0) };
/**
 * The score of 0 makes sure that the lowest score isn't taken for a missing one. The duration of
 * 1200 ms is shown as 2", because a begun second counts whole.
 */
const SPOKEN: ChatMessage = {
  id: 'spoken',
  text: 'I has a cat.',
  sender: 'user',
  timestamp: at(1),
  voiceUri: 'file:///voice.wav',
  voiceDuration: 1200,
  tips: 'has → have',
  score: 0,
};

beforeEach(async () => {
  connectScreenSessions();
  await createTestDatabase();
  await startSession('anna' as UserId);
});
// Restoring the mocks keeps one test's spy on translateText, with its call count, out of the next.
afterEach(async () => {
  await endSession();
  jest.restoreAllMocks();
});

/** A chat that keeps its translations, as all hosts do, unless it doesn't know the message. */
function Chat({ start, isForgetful = false }: { start: ChatMessage[]; isForgetful?: boolean }) {
  // Only the first render reads start; later changes come through onTranslationUpdate.
  const [messages, setMessages] = useState(start);
  return (
    <LayerHost>
      <MessageList
        messages={messages}
        user={null}
        shouldShowTimeSeparator={(_, previous) => !previous}
        onTranslationUpdate={(id, translation) => {
          // Dropping the update leaves the message without a translation although the request
          // succeeded.
          if (isForgetful) return;
          setMessages((all) => all.map((one) => (one.id === id ? { ...one, translation } : one)));
        }}
      />
    </LayerHost>
  );
}
const translate = () => fireEvent.press(screen.getByRole('button', { name: '翻译' }));
/**
 * Gives the mocked request and the renders that follow it 20 ms of real time, inside act. It suits
 * checks that something did not happen, where waitFor has nothing to wait for.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

// The first answer is empty and counts as a failure, so the second press asks again. The third
// press hides the card and the fourth shows it from the stored translation, which leaves the count
// at two.
test('a translation is fetched when it is asked for, and again only after a failure', async () => {
  const request = jest
    .spyOn(apiClient, 'translateText')
    .mockResolvedValueOnce({ translation: '' })
    .mockResolvedValue({ translation: '你好！', notes: '打招呼' });
  renderScreen(<Chat start={[HELLO]} />);
  translate();
  await settle();
  expect([request.mock.calls.length, screen.queryByText(/你好/)]).toEqual([1, null]);
  translate();
  await waitFor(() => screen.getByText(/你好！/));
  screen.getByText(/打招呼/);
  translate();
  expect(screen.queryByText(/你好/)).toBeNull();
  translate();
  screen.getByText(/你好/);
  expect(request).toHaveBeenCalledTimes(2);
});

// Guards against a loop in which a translation that never arrives in the message is requested
// again and again.
test('a host that loses the translation causes no further requests', async () => {
  const request = jest.spyOn(apiClient, 'translateText').mockResolvedValue({ translation: '你好' });
  renderScreen(<Chat start={[HELLO]} isForgetful />);
  translate();
  await settle();
  expect(request).toHaveBeenCalledTimes(1);
});

test('a spoken message opens its tips, and its words when it is held', async () => {
  renderScreen(<Chat start={[HELLO, SPOKEN]} />);
  // The label may have a date before the time, depending on the day of the run, so a part of the
  // text is enough.
  screen.getByText('12:00', { exact: false });
  fireEvent.press(screen.getByRole('button', { name: '学习建议' }));
  // The label for the lowest band, which a score of 0 falls in.
  screen.getByText('继续努力');
  screen.getByText('has → have');
  expect(screen.queryByText('I has a cat.')).toBeNull();
  // The duration stands inside the Pressable, and fireEvent climbs from it to the nearest
  // onLongPress handler.
  fireEvent(screen.getByText('2"'), 'longPress', { nativeEvent: { pageX: 200, pageY: 300 } });
  fireEvent.press(await screen.findByText('转文字'));
  await screen.findByText('I has a cat.');
  // Choosing the entry has to close the menu as well as open the transcript.
  expect(screen.queryByText('转文字')).toBeNull();
});

// The id changes from a temporary one to the final one while the tips are open. If that remounted
// the message, its open state would be lost and the last lookup would fail.
test('a message keeps its open cards when the server names it', () => {
  function Sent() {
    const [id, setId] = useState('temp_1');
    return (
      <>
        <Text onPress={() => setId('spoken')}>arrive</Text>
        <MessageList
          messages={[HELLO, { ...SPOKEN, id }]}
          user={null}
          shouldShowTimeSeparator={() => false}
          onTranslationUpdate={jest.fn()}
        />
      </>
    );
  }
  renderScreen(<Sent />);
  fireEvent.press(screen.getByRole('button', { name: '学习建议' }));
  fireEvent.press(screen.getByText('arrive'));
  screen.getByText('has → have');
});

// Blanks alone must not be sent, while a text with blanks around it may be.
test('only a text can be sent', () => {
  const onSend = jest.fn();
  const input = (value: string) => (
    <ChatInput value={value} onChangeText={jest.fn()} onSend={onSend} />
  );
  const { unmount } = renderScreen(input('  '));
  const send = () => fireEvent.press(screen.getByRole('button', { name: '发送' }));
  send();
  expect(onSend).not.toHaveBeenCalled();
  // Without this, two send buttons would be on the screen and the lookup by role would fail.
  unmount();
  renderScreen(input(' a '));
  send();
  expect(onSend).toHaveBeenCalledTimes(1);
});
