import { act, renderHook } from '@testing-library/react-native';

import { apiClient } from '@/api';
import type { ParsedLocalWord } from '@/database';

import { useExplanation } from './useExplanation';

const mockSpeak = jest.fn();
jest.mock('@/audio', () => ({ useTTS: () => ({ speak: mockSpeak }) }));

const parsed = {
  word: { word: 'able' },
  meanings: [],
  collocations: [],
} as unknown as ParsedLocalWord;
const ask = jest.spyOn(apiClient, 'generateWordExplanation');

beforeEach(() => {
  ask.mockReset();
  mockSpeak.mockReset();
  jest.spyOn(console, 'error').mockImplementation();
});

const open = () =>
  renderHook(({ isWanted }: { isWanted: boolean }) => useExplanation(parsed, isWanted), {
    initialProps: { isWanted: true },
  });

test('asks once, and lets the speaker start and stop what it has', async () => {
  ask.mockResolvedValue({ success: true, explanation: '讲解' });
  const { result } = open();
  for (let press = 1; press <= 3; press++) {
    await act(() => result.current.handleAiExplanation());
    expect(mockSpeak).toHaveBeenCalledTimes(press);
  }
  expect(ask).toHaveBeenCalledTimes(1);
});

test('says nothing when the answer comes after the card was turned back', async () => {
  let answer!: (reply: { success: boolean; explanation: string }) => void;
  ask.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const { result, rerender } = open();
  let asking!: Promise<void>;
  act(() => {
    asking = result.current.handleAiExplanation();
  });
  await act(() => result.current.handleAiExplanation()); // a second flip meanwhile
  rerender({ isWanted: false });
  await act(async () => {
    answer({ success: true, explanation: '讲解' });
    await asking;
  });
  expect(mockSpeak).not.toHaveBeenCalled();
  expect(ask).toHaveBeenCalledTimes(1);
});

test.each([
  ['a refusal', () => Promise.resolve({ success: false, error: '太忙' }), '太忙'],
  ['an empty answer', () => Promise.resolve({ success: true }), '生成解说失败'],
  ['a failure', () => Promise.reject(new Error('没有网络')), '没有网络'],
])('shows %s, and asks again at the next press', async (_, reply, message) => {
  ask.mockImplementationOnce(reply).mockResolvedValue({ success: true, explanation: '讲解' });
  const { result } = open();
  await act(() => result.current.handleAiExplanation());
  expect(result.current).toMatchObject({ aiError: message, isGeneratingAi: false });
  await act(() => result.current.handleAiExplanation());
  expect(result.current.aiError).toBeNull();
  expect(mockSpeak).toHaveBeenCalledTimes(1);
});
