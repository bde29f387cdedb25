/*
 * Checks the content of the stories and the code that serves it. Every story line must pass the
 * checker, and the checker in turn must find the faults put into one episode on purpose. Further
 * tests cover the shape the application reads, the matching of answers with ideas, and the lookup
 * of conversations by goal. Where a recognizer is installed, the server's own voice reads the
 * sentences aloud and must score well enough.
 */
import { STORY_LINES } from '../content/stories';
import { isSpoken } from '../content/stories/types';
import { chooseHearing } from '../speech/hearing';
import { assessReading } from '../speech/reading';
import { isRecognizerInstalled } from '../speech/recognizer';
import { join } from '../speech/samples';
import { chooseVoice, speak } from '../speech/voices';
import { listEpisodes, toEpisodeConfig, toStoryLine } from './config';
import { findEpisodeProblems, findProblems } from './findProblems';
import { findTalk, says } from './ideas';

const scripts = STORY_LINES.flatMap(listEpisodes).map(({ content }) => content.script);

test.each(STORY_LINES)('the story of $characterId is fit to be played', (line) => {
  expect(findProblems(line)).toEqual([]);
});

test('the checker names what is wrong', () => {
  const { content } = listEpisodes(STORY_LINES[0]!)[0]!;
  // Breaks several rules in one pass: a speaker without a voice, a translation without Chinese, an
  // expected answer that misses its goal, and options of which "Yes." and "Yes!" must count as the
  // same.
  const script = content.script.map((line) => {
    if (isSpoken(line)) return line[0] === 'mia' ? (['Nobody', line[1], 'Hm.'] as const) : line;
    if (line.type === 'conversation') return { ...line, expected: 'Good morning!' };
    return line.type === 'choice' ? { ...line, options: ['Yes.', 'Yes!', 'No.'] } : line;
  });
  const points = [...content.points, ['vocabulary', 'cactus', '仙人掌'] as const];
  const problems = findEpisodeProblems({ ...content, script, points }).join('\n');
  for (const problem of [
    'Nobody has no voice',
    'no Chinese: Hey!',
    '"cactus" isn\'t in the script',
    'the expected answer lacks an idea',
    'no 3 different options',
  ])
    expect(problems).toContain(problem);
});

test('a story becomes what the application reads', () => {
  const line = toStoryLine(STORY_LINES[0]!);
  expect(line.chapters).toMatchObject([
    { chapterNumber: 1, episodeFrom: 1, episodeTo: 5 },
    { chapterNumber: 2, episodeFrom: 6, episodeTo: 10 },
  ]);
  // The callback stands in for the real addresses, so "/mia.mp3" shows that it is given the
  // speaker and that its result ends up in audioUrl.
  const episode = toEpisodeConfig(listEpisodes(STORY_LINES[0]!)[0]!, (who) => `/${who}.mp3`);
  expect(episode.episode_id).toBe(line.episodes[0]!.episodeId);
  expect(episode.script[2]).toMatchObject({ character: 'mia', audioUrl: '/mia.mp3' });
});

// Contractions count as their long forms, even "cant" without its apostrophe. A negation that
// belongs to the wording spoils it, one elsewhere in the answer doesn't, and "pancake" contains no
// cake because whole words are compared.
test.each([
  ["I'm sorry", /sorry/, true],
  ['I am not really sorry', /sorry/, false],
  ['No, I’m sorry', /sorry/, true],
  ["It wasn't your comic it was my cake", /cakes?/, true],
  ["I don't know where it is", /where it is/, true],
  ['You cant do it', /you can (\w+ )?do it/, false],
  ["Don't worry", /do not worry/, true],
  ['I ate a pancake', /cake/, false],
])('"%s" says %s: %s', (answer, wordings, isSaid) => {
  expect(says(answer, ['', wordings])).toBe(isSaid);
});

test('finds every conversation question by its goal', () => {
  const talks = scripts.flat().flatMap((line) => ('goal' in line ? line : []));
  // Goals have to be unique across the stories: if two different conversations shared one, the
  // lookup would give the same conversation for both and the lists would differ.
  expect(talks.map(({ goal }) => findTalk(goal[0]))).toEqual(talks);
});

const onlyWithRecognizer = isRecognizerInstalled() ? test : test.skip;

onlyWithRecognizer('what is to be read aloud can pass', async () => {
  const sentences = scripts.flat().flatMap((line) => ('sentence' in line ? line.sentence : []));
  const scores = await Promise.all(
    sentences.map(async (referenceText) => {
      const sounds: Int16Array[] = [];
      for await (const sound of speak(referenceText, chooseVoice('narrator'))) sounds.push(sound);
      const result = await assessReading(join(sounds), {
        ...{ referenceText, language: 'en-US', hearing: chooseHearing('en-US', false)! },
        ...{ granularity: 'word', enableProsody: true, enableMiscue: true },
      });
      // No result counts as 0, so a sentence that can't be assessed fails too.
      return [referenceText, result?.pronunciationScore ?? 0] as const;
    }),
  );
  // Comparing the failing pairs with an empty list makes the failure name each sentence and its
  // score. Exactly 60 still passes.
  expect(scores.filter(([, score]) => score < 60)).toEqual([]);
});
