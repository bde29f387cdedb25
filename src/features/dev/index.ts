import { lazy } from 'react';

export { ComingSoonScreen } from './ComingSoonScreen';
export const SpeechBench = lazy(() => import('./bench/SpeechBench'));
