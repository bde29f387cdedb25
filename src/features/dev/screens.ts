export { SpeechBenchScreen } from './bench/SpeechBenchScreen';
