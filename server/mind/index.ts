export { writtenMind } from './written';
export type * from './types';
