export type { AudioPlayer } from './createAudioPlayer';
export type { StreamingTTS } from './createStreamingTTS';
export type { TTS } from './createTTS';
export { clearAllCache, getCacheInfo } from './cacheService';
export type { CacheInfo } from './cacheService';
export { useAudioPlayer } from './useAudioPlayer';
export { useStreamingTTS } from './useStreamingTTS';
export { useTTS } from './useTTS';
