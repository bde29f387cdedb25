import { STORY_LINES } from '../content/stories';
import { keepSounds } from '../speech/keepSounds';
import { chooseVoice, speakMp3 } from '../speech/voices';
import { listEpisodes, type NumberedEpisode, toEpisodeConfig } from './config';

const PATH = '/sounds/stories';
export const SOUND_ROUTE = `${PATH}/:episodeId/:name` as const;

const episodes = new Map(STORY_LINES.flatMap(listEpisodes).map((episode) => [episode.id, episode]));
export const findEpisode = (id: string): NumberedEpisode | undefined => episodes.get(id);

const keyOf = (episodeId: string, place: number) => `${episodeId}/${place}.mp3`;

/** Everything that is spoken in an episode, in its order, by the name of the recording. */
function listSounds(episode: NumberedEpisode) {
  const sounds = new Map<string, readonly [speaker: string, text: string]>();
  toEpisodeConfig(episode, (speaker, text) => {
    sounds.set(keyOf(episode.id, sounds.size), [speaker, text]);
    return null;
  });
  return sounds;
}

const record = keepSounds((key) => {
  const episode = findEpisode(key.split('/')[0]!);
  const [speaker, text] = (episode && listSounds(episode).get(key)) ?? [];
  return speaker && text
    ? speakMp3(text, chooseVoice(speaker))
    : Promise.reject(new Error(`no sound ${key}`));
});

export const getSound = (episodeId: string, name: string): Promise<Buffer> | null => {
  const episode = findEpisode(episodeId);
  const key = `${episodeId}/${name}`;
  return episode && listSounds(episode).has(key) ? record(key) : null;
};

/** One after the other: the first must not wait for the last. */
async function recordAhead(episode: NumberedEpisode) {
  for (const key of listSounds(episode).keys()) await record(key).catch(() => {}); // made anew when it is played
}

/** The episode with the addresses of its recordings, which are made from now on: nobody waits in the middle of it. */
export function openEpisode(episode: NumberedEpisode, origin: string) {
  void recordAhead(episode);
  let place = 0;
  return toEpisodeConfig(episode, () => `${origin}${PATH}/${keyOf(episode.id, place++)}`);
}
