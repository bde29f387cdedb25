export { ScenarioEntrance } from './ScenarioEntrance';
export { ScenarioPlayScreen } from './play/ScenarioPlayScreen';
