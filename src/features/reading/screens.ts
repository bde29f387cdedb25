/** Every screen of this feature by its name; they are fetched together, when the first one opens. */
export { IntensiveReadingScreen } from './intensive/IntensiveReadingScreen';
export { ListeningListScreen } from './listening/ListeningListScreen';
export { ListeningPracticeScreen } from './listening/ListeningPracticeScreen';
export { ReadingDetailScreen } from './detail/ReadingDetailScreen';
export { ReadingListScreen } from './archive/ReadingListScreen';
