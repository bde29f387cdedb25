/** Every screen of this feature by its name; they are fetched together, when the first one opens. */
export { LearnScreen } from './learn/LearnScreen';
export { PracticeScreen } from './practice/PracticeScreen';
export { SentenceChallengeScreen } from './sentence/SentenceChallengeScreen';
