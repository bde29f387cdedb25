/*
 * Keeps the conversation, the draft and the objectives reached. Each send adds the learner's line,
 * asks the server with the whole history, then adds the reply and the objectives it names. When no
 * usable reply comes, a fixed one keeps the talk going. Once every objective is reached,
 * `onAnswer(true)` follows after a short pause; nothing here reports a wrong answer.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import {
  ADVENTURE_RESPOND,
  type AdventureReply,
  type AdventureRequest,
  apiClient,
  type ApiResponse,
} from '@/api';

import type { ExerciseItem } from '../../bank';

/**
 * Leaves the last reply and the last tick on screen before the parent learns of the end.
 */
const REPORT_PAUSE_MS = 500;

/** What the character says when no reply comes. */
const FIXED_REPLIES = [
  "That's interesting! Tell me more about that.",
  'Great point! What would you do next?',
  'I see. How does that make you feel?',
  "Let's continue our adventure. What else do you notice?",
] as const;

/** From this send on a failure ends the adventure well, so that nobody is kept in it without a connection. */
const SENDS_ENOUGH = 5;

export interface AdventureMessage {
  role: 'ai' | 'user';
  text: string;
}

/** Null when the server didn't give the character any words, for whatever reason. */
async function askCharacter(
  { scenarioTitle, character, objectives }: ExerciseItem<'adventure'>,
  messages: readonly AdventureMessage[],
): Promise<AdventureReply | null> {
  const request: AdventureRequest = {
    ...{ scenarioTitle, character, objectives: [...objectives] },
    conversationHistory: messages.map(({ role, text }) => ({
      role: role === 'ai' ? 'assistant' : 'user',
      content: text,
    })),
  };
  try {
    const { data } = await apiClient.api.post<ApiResponse<Partial<AdventureReply>>>(
      ADVENTURE_RESPOND,
      request,
    );
    // Only the words are checked, and blank ones count as none. The other fields pass as they
    // came, so `handleSend` checks `completedObjectives` itself.
    return data && typeof data.response === 'string' && data.response.trim() !== ''
      ? { ...data, response: data.response }
      : null;
  } catch {
    return null; // the client has told the learner
  }
}

interface AdventureInput {
  adventure: ExerciseItem<'adventure'>;
  isAnswered: boolean;
  onAnswer(isCorrect: boolean): void;
}

/** A conversation with a character that lasts until every objective is reached. */
export function useAdventure({ adventure, isAnswered, onAnswer }: AdventureInput) {
  const { objectives, openingLine } = adventure;
  const [messages, setMessages] = useState<readonly AdventureMessage[]>([
    { role: 'ai', text: openingLine },
  ]);
  const [input, setInput] = useState('');
  const [reached, setReached] = useState<ReadonlySet<number>>(new Set());
  const [isSending, setIsSending] = useState(false);
  const [sendCount, setSendCount] = useState(0);

  const isComplete = objectives.every((_, at) => reached.has(at));
  // Calls the `onAnswer` of the latest render without being a dependency, so a new callback
  // doesn't restart the pause.
  const report = useEffectEvent(() => onAnswer(true));
  useEffect(() => {
    if (!isComplete) return;
    const timer = setTimeout(report, REPORT_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isComplete]);

  async function handleSend() {
    const text = input.trim();
    if (text === '' || isSending || isAnswered) return;
    // Kept in a variable because `messages` is still the old list after the await. The reply is
    // added to `sent`, and no line can get lost, as `isSending` blocks a second send meanwhile.
    const sent = [...messages, { role: 'user', text } as const];
    const count = sendCount + 1;
    setInput('');
    setMessages(sent);
    setSendCount(count);
    setIsSending(true);
    const reply = await askCharacter(adventure, sent);
    const answer = reply?.response ?? FIXED_REPLIES[count % FIXED_REPLIES.length]!;
    setMessages([...sent, { role: 'ai', text: answer }]);
    const named: unknown = reply?.completedObjectives;
    // With a reply, only the positions it names count, and none if the list is missing. Without
    // one, the first four sends reach nothing and from the fifth on everything is reached.
    const isReached = (at: number) =>
      reply ? Array.isArray(named) && named.includes(at) : count >= SENDS_ENOUGH;
    // Filtering the real positions drops any number from the server that fits no objective.
    const places = [...objectives.keys()];
    setReached(new Set([...reached, ...places.filter(isReached)]));
    setIsSending(false);
  }

  return { messages, input, reached, isSending, setInput, handleSend };
}
