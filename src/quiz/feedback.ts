import celebrationSound from '../../assets/sounds/feedback/celebration.mp3';
import correctSound from '../../assets/sounds/feedback/correct.mp3';
import wrongSound from '../../assets/sounds/feedback/wrong.mp3';

import { createFilePlayer } from '@/platform/audio/filePlayer';
import type { FilePlayer, SoundSource } from '@/platform/audio/types';
import { haptics } from '@/platform/haptics/haptics';

const SECOND_HAPTIC_MS = 150;

/** A packaged sound whose player is made once and kept, so that the sound is heard at once. */
function createSound(source: SoundSource) {
  let player: FilePlayer | null = null;

  function preload() {
    if (player && player.status().error === null) return;
    player?.release();
    player = null;
    try {
      player = createFilePlayer();
      player.load(source);
    } catch {
      player = null; // Silence disturbs nobody; the next use tries again.
    }
  }

  function playFromStart() {
    preload();
    player?.seekTo(0).catch(() => {});
    player?.play();
  }

  return {
    preload,
    /** Together with the movement that shows the answer. */
    playSyncWithAnimation: () => void requestAnimationFrame(playFromStart),
  };
}

const correct = createSound(correctSound);
const wrong = createSound(wrongSound);
const celebration = createSound(celebrationSound);

/** Has the sounds ready before the first answer. */
export function preloadQuizSounds(): void {
  for (const sound of [correct, wrong, celebration]) sound.preload();
}

export function feedbackEnterQuiz(): void {
  haptics.impact('light');
}

export function feedbackCorrect(): void {
  haptics.notify('success');
  correct.playSyncWithAnimation();
}

export function feedbackWrong(): void {
  haptics.notify('warning');
  wrong.playSyncWithAnimation();
}

/** For the end of a quiz. */
export function feedbackCelebration(): void {
  haptics.impact('heavy');
  setTimeout(() => haptics.notify('success'), SECOND_HAPTIC_MS);
  celebration.playSyncWithAnimation();
}
