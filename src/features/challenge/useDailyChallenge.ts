/*
 * Loads the lobby and moves the screen through its phases. handleStartChallenge makes a run from
 * the loaded challenge and puts it into the state; when the run ends it calls submit, which
 * replaces it by the result and then sends that to the server. A run that is left early is closed
 * by the effect and submits nothing.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { apiClient } from '@/api/apiClient';
import type { ChallengeSubmission } from '@/api/dailyGoals';
import { unwrapReply } from '@/api/unwrapReply';
import { useFocusLoader } from '@/components/loaders/useFocusLoader';
import { useI18n } from '@/i18n';
import { createLog } from '@/log';
import { everySecond } from '@/quiz';
import { useRequiredSession } from '@/session';
import { confirm } from '@/stores/confirmStore';

import { type ChallengeRun, createChallengeRun } from './createChallengeRun';

const log = createLog('DailyChallenge');

type Phase =
  | { phase: 'lobby' }
  | { phase: 'playing'; run: ChallengeRun }
  /** The rank comes with the server's answer. */
  | { phase: 'result'; result: ChallengeSubmission; rank: number | null };

const ROWS = 10;

/** The challenge itself must be there; without the figures and the ranking it can still be played. */
async function loadLobby() {
  // Waits for all three whatever fails; Promise.all would reject at the first failure and lose the
  // others.
  const [today, stats, board] = await Promise.allSettled([
    apiClient.getDailyChallenge().then(unwrapReply),
    apiClient.getDailyChallengeStats().then(unwrapReply),
    apiClient.getDailyChallengeLeaderboard().then(unwrapReply),
  ]);
  for (const part of [today, stats, board])
    if (part.status === 'rejected') log.error('加载失败:', part.reason);
  // Comes after the loop, so that failures of the other two are logged as well.
  if (today.status === 'rejected') throw today.reason;
  const ranking = board.status === 'fulfilled' ? board.value : null;
  return {
    challenge: today.value,
    stats: stats.status === 'fulfilled' ? stats.value : null,
    leaderboard: ranking?.leaderboard.slice(0, ROWS) ?? [],
    /** Null before the learner has played. */
    myRank: ranking?.myRank ?? null,
  };
}

export type Lobby = Awaited<ReturnType<typeof loadLobby>>;

/** The day's challenge: a lobby, one run against the clock, and its result. */
export function useDailyChallenge() {
  const { t } = useI18n();
  const navigation = useNavigation();
  const session = useRequiredSession();
  const lobby = useFocusLoader(loadLobby);
  const [state, setState] = useState<Phase>({ phase: 'lobby' });
  const run = state.phase === 'playing' ? state.run : null;
  // The cleanup closes the run when it leaves the state or the screen unmounts. A run that ended
  // has closed itself before, so close must bear a second call.
  useEffect(() => run?.close, [run]);

  async function submit(result: ChallengeSubmission) {
    // Set before the request, so the result shows at once and stays, without a rank, if sending
    // fails.
    setState({ phase: 'result', result, rank: null });
    try {
      const { rank } = unwrapReply(await apiClient.submitDailyChallenge(result));
      setState({ phase: 'result', result, rank });
      // Reached only once the server has taken the result. If this fails, the rank is already
      // shown and the error is just logged.
      await session.record('xp', { action: 'daily_challenge_done' });
    } catch (error) {
      log.error('提交失败:', error);
    }
  }

  return {
    state,
    lobby,
    handleStartChallenge() {
      const challenge = lobby.data?.challenge;
      // Nothing to play until the lobby has loaded.
      if (!challenge) return;
      const started = createChallengeRun(challenge, everySecond, (result) => void submit(result));
      setState({ phase: 'playing', run: started });
    },
    /** Asks first when answers would be lost. */
    handleBack() {
      const played = run?.store.getState();
      // Without a run, or on the first question before an answer, nothing is lost and it leaves at
      // once. Otherwise the clock goes on while the question is open.
      if (!played || (played.currentIndex === 0 && !played.isAnswered)) return navigation.goBack();
      confirm({
        title: t('phonemePractice.exit.title'),
        message: t('phonemePractice.exit.message'),
        confirmText: t('phonemePractice.exit.confirm'),
        destructive: true,
        onConfirm: () => navigation.goBack(),
      });
    },
  };
}
