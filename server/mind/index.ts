export { describePartner } from './prompts/partner';
export type * from './types';
export { writtenMind } from './written';
