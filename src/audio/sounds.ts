import { apiClient } from '@/api';

import { getHashedCacheFile, hasCacheFile, writeCacheFile } from './cacheService';

/** Where the sounds of texts and web addresses come from, and where they lie once they are here. */

export const getTTSCacheFile = (text: string, voice: string, phonemeIpa?: string): string =>
  getHashedCacheFile(
    'audio',
    `tts_${text}_${voice}${phonemeIpa ? `_ph_${phonemeIpa}` : ''}`,
    'mp3',
  );
export const getUrlCacheFile = (url: string): string =>
  getHashedCacheFile('audio', `url_${url}`, 'mp3');

export const synthesize = (
  text: string,
  voice: string,
  phonemeIpa?: string,
  options?: Parameters<typeof apiClient.synthesizeSpeech>[1],
): Promise<Uint8Array> =>
  apiClient.synthesizeSpeech(
    { text, voice, format: 'mp3', ...(phonemeIpa && { phonemeIpa }) },
    options,
  );

export async function download(url: string): Promise<Uint8Array> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`下载音频失败: ${response.status}`);
  return new Uint8Array(await response.arrayBuffer());
}

export function saveAudioToCache(file: string, bytes: Uint8Array): void {
  if (bytes.length === 0) throw new Error('音频文件为空');
  writeCacheFile(file, bytes);
}

/** Sounds on their way into the cache before anybody has asked to hear them. */
const comingSounds = new Map<string, Promise<void>>();

export const findComingSound = (file: string): Promise<void> | undefined => comingSounds.get(file);

/** Never fails: whoever then wants to hear the sound learns of it. */
async function fetchAhead(file: string, fetchSound: () => Promise<Uint8Array>): Promise<void> {
  if (hasCacheFile(file)) return;
  let coming = comingSounds.get(file);
  if (!coming) {
    coming = fetchSound()
      .then((bytes) => saveAudioToCache(file, bytes))
      .finally(() => comingSounds.delete(file));
    comingSounds.set(file, coming);
  }
  await coming.catch(() => {});
}

/** Has a text's sound ready in the cache before a speaker is asked for it; without a network it stays silent. */
export const fetchSpeechAhead = (text: string, voice: string, phonemeIpa?: string): Promise<void> =>
  fetchAhead(getTTSCacheFile(text, voice, phonemeIpa), () =>
    synthesize(text, voice, phonemeIpa, { skipErrorToast: true }),
  );

/** The same for the sound at a web address. */
export const fetchUrlAhead = (url: string): Promise<void> =>
  fetchAhead(getUrlCacheFile(url), () => download(url));

/** Where a player finds the sound at a web address: on the device, once it has been fetched. */
export function locateSound(url: string): string {
  const file = getUrlCacheFile(url);
  return hasCacheFile(file) ? file : url;
}
