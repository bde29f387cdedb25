/** Every screen of this feature by its name; they are fetched together, when the first one opens. */
export { LevelLearnScreen } from './learn/LevelLearnScreen';
export { LevelMapScreen } from './map/LevelMapScreen';
export { LevelSummaryScreen } from './summary/LevelSummaryScreen';
