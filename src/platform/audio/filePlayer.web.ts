import { createLatest } from '@/latest';
import { files } from '../files/files';
import { nextTap } from './audioContext.web';
import { toBase64, WAV_HEADER_BYTES, wavHeader } from './pcm';
import { createStatusListeners } from './statusListeners';
import type { FilePlayer, PlayerStatus, SoundSource } from './types';

const hasName = (error: unknown, name: string) =>
  error instanceof DOMException && error.name === name;

/** The application's own files have no address; everything else already has one. */
const addressOf = async (source: SoundSource) =>
  String(source).startsWith('file:') ? files.toPlayable(String(source)) : String(source);

function createSilence() {
  const bytes = new Uint8Array(WAV_HEADER_BYTES + 3200);
  bytes.set(wavHeader(3200));
  return `data:audio/wav;base64,${toBase64(bytes)}`;
}

export function createFilePlayer(): FilePlayer {
  // A browser opens its loudspeaker with the first sound it loads, which takes half a second: let it
  // not be one that somebody waits for. On a phone it lets an element play later only if a tap has begun
  // to play it once: a player made by a tap has that behind it.
  const media = new Audio(createSilence());
  media.play().catch(() => {}); // No tap has made it: the next one will do.
  const loads = createLatest();
  let released = false;
  let addressed = false; // the element has the address of the newest source
  let wanted = false; // play was asked for, and pause not since
  let failure: string | null = null;

  const status = (): PlayerStatus => ({
    loaded: addressed && !failure && media.readyState >= HTMLMediaElement.HAVE_CURRENT_DATA,
    playing: wanted && !failure && !media.ended && (!addressed || !media.paused),
    finished: false,
    position: addressed ? media.currentTime : 0,
    duration: addressed && Number.isFinite(media.duration) ? media.duration : 0,
    error: failure,
  });
  const listeners = createStatusListeners(status);
  const fail = (message: string) => {
    if (failure) return; // the element and its promise both tell of it
    failure = message;
    wanted = false;
    listeners.report();
  };

  async function start() {
    try {
      await media.play();
    } catch (error) {
      if (hasName(error, 'AbortError')) return; // paused or replaced before it began
      if (!hasName(error, 'NotAllowedError')) return fail(String(error));
      const silenced = media.src;
      await nextTap();
      if (wanted && media.src === silenced) await start();
    }
  }

  for (const event of ['loadeddata', 'playing', 'pause', 'timeupdate', 'seeked'] as const)
    media.addEventListener(event, () => {
      if (!(media.ended && wanted)) listeners.report(); // the end has its own report, which follows
    });
  media.addEventListener('ended', () => {
    if (!addressed) return;
    wanted = false;
    listeners.report({ finished: true });
  });
  media.addEventListener('error', () => {
    if (addressed) fail(media.error?.message || 'the sound could not be loaded');
  });

  return {
    status,
    load(source) {
      if (released) throw new Error('the player has been released');
      const load = loads.begin();
      media.pause();
      addressed = wanted = false;
      failure = null;
      addressOf(source).then(
        (address) => {
          if (!loads.isCurrent(load)) return;
          addressed = true;
          media.src = address;
          if (wanted) void start();
        },
        (error: unknown) => {
          if (loads.isCurrent(load)) fail(error instanceof Error ? error.message : String(error));
        },
      );
    },
    play() {
      if (failure) return;
      wanted = true;
      if (addressed) void start();
    },
    pause() {
      wanted = false;
      media.pause();
    },
    async seekTo(seconds) {
      media.currentTime = seconds;
    },
    onStatus: listeners.add,
    release() {
      released = true;
      loads.cancel();
      listeners.clear();
      media.pause();
      media.removeAttribute('src');
      media.load(); // lets go of the sound's memory
    },
  };
}
