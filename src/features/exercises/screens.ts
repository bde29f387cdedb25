/** Every screen of this feature by its name; they are fetched together, when the first one opens. */
export { ExerciseHomeScreen } from './home/ExerciseHomeScreen';
export { ExerciseSessionScreen } from './session/ExerciseSessionScreen';
