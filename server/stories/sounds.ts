import { createHash } from 'node:crypto';

import { STORY_LINES } from '../content/stories';
import { keepSounds } from '../speech/keepSounds';
import { chooseVoice, speakMp3 } from '../speech/voices';
import { listEpisodes, type NumberedEpisode, toEpisodeConfig } from './config';

const PATH = '/sounds/stories';
export const SOUND_ROUTE = `${PATH}/:episodeId/:name` as const;

const episodes = new Map(STORY_LINES.flatMap(listEpisodes).map((episode) => [episode.id, episode]));
export const findEpisode = (id: string): NumberedEpisode | undefined => episodes.get(id);

/** Devices keep what they have heard: a line that is written anew gets another address. */
export function getSoundPath(episodeId: string, speaker: string, text: string): string {
  const name = createHash('sha256').update(`${speaker}: ${text}`).digest('hex').slice(0, 12);
  return `${PATH}/${episodeId}/${name}.mp3`;
}

/** Everything that is spoken in an episode, in its order. */
function listSounds(episode: NumberedEpisode) {
  const sounds = new Map<string, readonly [speaker: string, text: string]>();
  toEpisodeConfig(episode, (speaker, text) => {
    sounds.set(getSoundPath(episode.id, speaker, text), [speaker, text]);
    return null;
  });
  return sounds;
}

const sounds = new Map([...episodes.values()].flatMap((episode) => [...listSounds(episode)]));

const record = keepSounds((path) => {
  const [speaker, text] = sounds.get(path)!;
  return speakMp3(text, chooseVoice(speaker));
});

export const getSound = (episodeId: string, name: string): Promise<Buffer> | null => {
  const path = `${PATH}/${episodeId}/${name}`;
  return sounds.has(path) ? record(path) : null;
};

/** One after the other: the first must not wait for the last. */
async function recordAhead(episode: NumberedEpisode) {
  for (const path of listSounds(episode).keys()) await record(path).catch(() => {}); // made anew when it is played
}

/** The episode with the addresses of its recordings, which are made from now on: nobody waits in the middle of it. */
export function openEpisode(episode: NumberedEpisode, origin: string) {
  void recordAhead(episode);
  return toEpisodeConfig(episode, (...line) => origin + getSoundPath(episode.id, ...line));
}
