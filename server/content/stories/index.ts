import { EMMA } from './emma';
import { MIA } from './mia';
import type { StoryLineContent } from './types';

/** One for each character that has a story. */
export const STORY_LINES: readonly StoryLineContent[] = [MIA, EMMA];
