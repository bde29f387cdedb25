export type { AudioPlayer } from './createAudioPlayer';
export type { TTS } from './createTTS';
export { clearAllCache, getCacheInfo } from './cacheService';
export type { CacheInfo } from './cacheService';
export { useAudioPlayer } from './useAudioPlayer';
export { useTTS } from './useTTS';
