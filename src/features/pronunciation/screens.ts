/** Every screen of this feature by its name; they are fetched together, when the first one opens. */
export { PronunciationHomeScreen } from './home/PronunciationHomeScreen';
export { PhonemePracticeScreen } from './practice/PhonemePracticeScreen';
