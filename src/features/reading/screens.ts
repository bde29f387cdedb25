/** Every screen of this feature by its name; they are fetched together, when the first one opens. */
export { IntensiveReadingScreen } from './intensive/IntensiveReadingScreen';
export { ReadingDetailScreen } from './detail/ReadingDetailScreen';
export { ReadingListScreen } from './archive/ReadingListScreen';
