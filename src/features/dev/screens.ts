export { SpeechBenchScreen } from './bench/SpeechBenchScreen';
export { KitGalleryScreen } from './KitGalleryScreen';
