import { watchProgress } from '@/audio/watchProgress';
import { createLog } from '@/log';
import { createFilePlayer } from '@/platform/audio/filePlayer';
import { pcmToFloat32 } from '@/platform/audio/pcm';
import { createPcmQueue } from '@/platform/audio/pcmQueue';
import type { FilePlayer, PcmQueue } from '@/platform/audio/types';

import { openSentenceSound, type SentenceRequest, type SentenceSound } from './openSentenceSound';

const log = createLog('SentStream');

/** A live sentence lasts at least so long after its last chunk has come. */
const SHORTEST_MS = 500;

interface Listener {
  /** Its first sound is heard. */
  onSound(): void;
  onEnd(): void;
  /** Nothing more of it will be heard. */
  onFail(): void;
}

interface Sentence {
  key: string;
  sound: SentenceSound;
  /** Holds the sentence's file, once there is one. */
  player: FilePlayer | null;
}

interface Current extends Sentence, Listener {
  /** How many chunks were handed over. */
  played: number;
  isHeard: boolean;
  isPaused: boolean;
  /** Ends what waits for its end. */
  leave?: () => void;
}

const keyOf = ({ slug, chapterNumber, paraIdx, sentIdx, track }: SentenceRequest) =>
  [slug, chapterNumber, paraIdx, sentIdx, track].join();

/** Plays one sentence at a time, and has the sound of the one that follows ready. */
export function createSentencePlayer() {
  /** One for the sentence that is heard, one that loads the next. */
  const players: FilePlayer[] = [];
  let queue: PcmQueue | null = null;
  let current: Current | null = null;
  let next: Sentence | null = null;

  function open(request: SentenceRequest): Sentence {
    const key = keyOf(request);
    const sound = openSentenceSound(request, () => {
      if (current?.sound === sound) follow(current);
      else if (next?.sound === sound) load(next);
    });
    return { key, sound, player: null };
  }

  function load(sentence: Sentence) {
    const { sound, player } = sentence;
    if (sound.state !== 'file' || player) return;
    sentence.player = players.find((each) => each !== current?.player && each !== next?.player)!;
    sentence.player.load(sound.audioUrl);
  }

  function follow(sentence: Current) {
    try {
      if (sentence.sound.state === 'failed') fail(sentence);
      else if (sentence.sound.state === 'file') playFile(sentence);
      else feed(sentence);
    } catch (error) {
      log.error('no output:', error);
      fail(sentence);
    }
  }

  function hear(sentence: Current) {
    if (sentence.isHeard) return;
    sentence.isHeard = true;
    sentence.onSound();
  }

  function feed(sentence: Current) {
    const { sound } = sentence;
    queue ??= createPcmQueue();
    while (sentence.played < sound.chunks.length) {
      queue.enqueue(pcmToFloat32(sound.chunks[sentence.played++]!));
      hear(sentence);
    }
    if (sound.state === 'whole' && !sentence.isPaused) awaitEnd(sentence, SHORTEST_MS);
  }

  /** The queue itself knows what it still has to play, also after a pause or a halt on the way. */
  function awaitEnd(sentence: Current, leastMs: number) {
    const leftMs = Math.max(leastMs, Math.ceil(queue?.pendingMs() ?? 0));
    if (leftMs === 0) return end(sentence);
    const timer = setTimeout(() => awaitEnd(sentence, 0), leftMs);
    sentence.leave = () => clearTimeout(timer);
  }

  function playFile(sentence: Current) {
    load(sentence);
    const player = sentence.player!;
    if (player.status().error !== null) return fail(sentence);
    player.play();
    const stopListening = player.onStatus(({ finished, error }) => {
      if (error !== null) fail(sentence);
      else if (finished) end(sentence);
    });
    const stopWatching = watchProgress(player, () => fail(sentence));
    sentence.leave = () => {
      stopListening();
      stopWatching();
    };
    hear(sentence);
  }

  function end(sentence: Current) {
    silence();
    sentence.onEnd();
  }

  function fail(sentence: Current) {
    silence();
    sentence.onFail();
  }

  function silence() {
    current?.sound.close();
    current?.leave?.();
    current?.player?.pause();
    current = null;
    queue?.stop();
  }

  function forgetNext() {
    next?.sound.close();
    next = null;
  }

  function stop() {
    silence();
    forgetNext();
    // An open output, silent or not, would keep the phone from sleeping.
    void queue?.close().catch(() => {}); // It is silent, which is all that matters now.
    queue = null;
  }

  return {
    /** In place of whatever is heard, which isn't told. */
    play(request: SentenceRequest, listener: Listener) {
      silence();
      // Here, because a tap leads here: some browsers refuse the sounds of players that none has made.
      while (players.length < 2) players.push(createFilePlayer());
      const isReady = next?.key === keyOf(request) && next.sound.state !== 'failed';
      const sentence = isReady ? next! : open(request);
      if (!isReady) forgetNext();
      next = null;
      current = { ...sentence, ...listener, played: 0, isHeard: false, isPaused: false };
      if (sentence.sound.state !== 'opening') follow(current);
    },
    /** Has the sound at hand when the sentence is asked for. */
    prepare(request: SentenceRequest) {
      if (next?.key === keyOf(request)) return;
      forgetNext();
      next = open(request);
    },
    pause() {
      if (!current?.isHeard) return;
      current.isPaused = true;
      current.leave?.();
      current.player?.pause();
      queue?.pause();
    },
    resume() {
      if (!current?.isPaused) return;
      current.isPaused = false;
      queue?.resume();
      follow(current);
    },
    stop,
    /** Gives everything back to the device. */
    close() {
      stop();
      players.splice(0).forEach((player) => player.release());
    },
  };
}
