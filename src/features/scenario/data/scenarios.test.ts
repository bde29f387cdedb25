/*
 * Checks the scenario data rather than any code that plays it. The chapters are gathered from the
 * arcs when the module loads, because test.each needs its list before a test runs, and then become
 * one test apiece. That test flattens the scenes into steps, checks their ids on the way, and
 * hands the steps to checkStep for the rules that depend on the step type.
 */
import { getArcChapters, getChapter, SCENARIO_ARCS, type ScenarioStep } from '.';

const chapters = SCENARIO_ARCS.flatMap(({ id }) => getArcChapters(id));
const isChinese = (text: string) => /\p{Script=Han}/u.test(text);

/** Every text below a value, with the name of its field. */
const textsIn = (value: unknown, field = ''): [field: string, text: string][] => {
  // Items of an array are reported under the name of the array, so the entries of hintsTranslation
  // count as Chinese fields.
  if (typeof value === 'string') return [[field, value]];
  if (!value || typeof value !== 'object') return [];
  return Object.entries(value).flatMap(([key, inner]) =>
    textsIn(inner, Array.isArray(value) ? field : key),
  );
};

test('every chapter of an arc is there, and nothing else is found', () => {
  expect(chapters).toHaveLength(SCENARIO_ARCS.flatMap((arc) => arc.chapters).length);
  // Plain objects inherit `constructor`, so a bare lookup by key would find something for it.
  expect([getChapter(''), getChapter('constructor')]).toEqual([undefined, undefined]);
  expect(getArcChapters('nowhere')).toEqual([]);
});

test.each(chapters)('$id can be played and read in both languages', (chapter) => {
  const steps = chapter.scenes.flatMap((scene, i) => {
    // Ids follow from position: the second step of the first scene in chapter 1 is ch1_s1_02.
    expect(scene.id).toBe(`ch${chapter.chapterNumber}_s${i + 1}`);
    scene.steps.forEach(({ id }, j) =>
      expect(id).toBe(`${scene.id}_${String(j + 1).padStart(2, '0')}`),
    );
    return scene.steps;
  });
  for (const step of steps) checkStep(step);
  // Fails both ways: Chinese in an English field, or a Chinese field without a single Han
  // character.
  const wrong = textsIn(chapter).filter(
    ([field, text]) => /(Zh|ranslation)$/.test(field) !== isChinese(text),
  );
  expect(wrong).toEqual([]);

  // A key phrase has to occur inside one text of the steps, whatever its case.
  const said = textsIn(steps).map(([, text]) => text.toLowerCase());
  for (const { phrase } of chapter.summary.keyPhrases)
    expect(said.some((text) => text.includes(phrase.toLowerCase()))).toBe(true);
});

function checkStep(step: ScenarioStep) {
  if ('options' in step) {
    expect(step.options.map(({ id }) => id)).toEqual(['a', 'b', 'c']);
    expect(new Set(step.options.map(({ text }) => text)).size).toBe(3);
    expect(step.options.some(({ id }) => id === step.correctOptionId)).toBe(true);
  }
  if (step.type === 'conversation') expect(step.hintsTranslation).toHaveLength(step.hints.length);
}
