import { STORY_LINES } from '../content/stories';
import { findProblems } from './findProblems';

test.each(STORY_LINES)('the story of $characterId is fit to be played', (line) => {
  expect(findProblems(line)).toEqual([]);
});
