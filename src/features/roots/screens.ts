/** Every screen of this feature by its name; they are fetched together, when the first one opens. */
export { RootDetailScreen } from './detail/RootDetailScreen';
export { RootMapScreen } from './map/RootMapScreen';
