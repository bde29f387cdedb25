/*
 * A chat filled with made-up messages, 2000 unless the route says otherwise, for trying how the
 * list scrolls and how writing feels in it. What is sent joins the same list, and a fixed reply
 * follows a second later.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { ChatInput, type ChatMessage, MessageList } from '@/chat';
import type { LearnedWordRef } from '@/chat/learnedWords';
import { Screen } from '@/components/Screen';
import type { WordId } from '@/ids';
import type { AppScreens } from '@/navigation/screens';

const MINUTE_MS = 60_000;
const TEXTS = [
  'Hi! How was your day?',
  'It was good, thank you. I played football with my friends in the park near our school.',
  'That sounds like fun! Who won the game? And did it rain? The weather has been strange this week.',
  'We lost, but I don’t mind.',
];
/**
 * The index doubles as the age: 'play' was learned 0 days ago, 'weather' 1 and 'strange' 2.
 */
const LEARNED = ['play', 'weather', 'strange'].map((word, daysAgo): LearnedWordRef => {
  return { wordId: word as WordId, word, learnedDaysAgo: daysAgo };
});

/** Every kind of message in turn. */
function createMessages(count: number): ChatMessage[] {
  return Array.from({ length: count }, (_, i): ChatMessage => {
    // Times run from the oldest to the newest, a minute apart. With 2000 messages the first is
    // 2000 minutes old and the last one minute.
    const message = {
      id: `message-${i}`,
      text: `${TEXTS[i % TEXTS.length]!} (${i + 1})`,
      timestamp: new Date(Date.now() - (count - i) * MINUTE_MS),
    };
    if (i % 2 === 0)
      return { ...message, sender: 'ai', translation: '你好！\n\n“How was …?” 用来问候别人。' };
    // Only odd numbers get here, so tips fall on 3, 9, 15 and so on, and a voice on 5, 15, 25.
    // Number 15 has both, with a score of 15 % 11 = 4; without tips there is no score.
    const tips = i % 3 === 0 ? 'played → have played：说的是最近的事。' : undefined;
    const voice = i % 5 === 0 ? { voiceUri: 'none.wav', voiceDuration: 2300 } : {};
    return { ...message, ...voice, sender: 'user', tips, score: tips ? i % 11 : undefined };
  });
}

/** A long chat to scroll and to write in; `messages` tells how long. */
export function ChatBenchScreen() {
  const { params } = useRoute<RouteProp<AppScreens, 'ChatBench'>>();
  // Passed as a function so that the messages are made once, not at each render.
  const [messages, setMessages] = useState(() => createMessages(params?.messages ?? 2000));
  const [text, setText] = useState('');
  const [isTyping, setIsTyping] = useState(false);
  // Works on the list as it is when the update runs, so the delayed reply keeps what was sent
  // before it. The length gives the next id: after `message-1999` comes `message-2000`. That stays
  // unique as long as nothing is removed.
  const add = (sender: ChatMessage['sender'], added: string) =>
    setMessages((all) => [
      ...all,
      { id: `message-${all.length}`, text: added, sender, timestamp: new Date() },
    ]);
  // The time separator goes by the ids, not the times: before the first message and after each id
  // that ends in 9, so before `message-10`, `message-20` and so on.
  return (
    <Screen title="Chat">
      <MessageList
        messages={messages}
        isTyping={isTyping}
        user={null}
        learnedWords={LEARNED}
        shouldShowTimeSeparator={(_, previous) => !previous || previous.id.endsWith('9')}
        onTranslationUpdate={() => {}}
      />
      <ChatInput
        value={text}
        onChangeText={setText}
        onSend={() => {
          add('user', text.trim());
          setText('');
          setIsTyping(true);
          setTimeout(() => {
            setIsTyping(false);
            add('ai', 'Really? Tell me more!');
          }, 1000);
        }}
      />
    </Screen>
  );
}
