export { ChatBenchScreen } from './bench/ChatBenchScreen';
export { SpeechBenchScreen } from './bench/SpeechBenchScreen';
export { KitGalleryScreen } from './KitGalleryScreen';
export { QuizGalleryScreen } from './QuizGalleryScreen';
