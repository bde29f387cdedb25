/** Right, but people say it more vividly. */
const BETTER: readonly (readonly [said: RegExp, better: string])[] = [
  [/\bvery tired\b/i, 'exhausted'],
  [/\bvery hungry\b/i, 'starving'],
  [/\bvery happy\b/i, 'delighted'],
  [/\bvery sad\b/i, 'heartbroken'],
  [/\bvery big\b/i, 'huge'],
  [/\bvery small\b/i, 'tiny'],
  [/\bvery good\b/i, 'excellent'],
  [/\bvery bad\b/i, 'terrible'],
  [/\bvery cold\b/i, 'freezing'],
  [/\bvery hot\b/i, 'boiling hot'],
  [/\bvery beautiful\b/i, 'gorgeous'],
  [/\bvery funny\b/i, 'hilarious'],
  [/\bvery interesting\b/i, 'fascinating'],
  [/\bvery important\b/i, 'essential'],
  [/\bvery delicious\b/i, 'absolutely delicious'],
  [/\bvery difficult\b/i, 'really tough'],
  [/\bvery old\b/i, 'ancient'],
  [/\bvery scared\b/i, 'terrified'],
  [/\bmy english is (?:very )?(?:poor|bad)\b/i, "I'm still learning English"],
  [/\bI think it is good\b/i, 'I really like it'],
];

/** One suggestion at most, for a text without mistakes. */
export const findBetterWords = (text: string): string[] =>
  BETTER.flatMap(([said, better]) => {
    // No pattern has the g flag, so exec keeps no position between calls and the shared table can
    // be used again. The matched piece is shown as the learner typed it, capitals included. Which
    // suggestion survives the slice depends on the order of the table, not of the text: "very cold
    // and very tired" yields only "very tired → exhausted".
    const found = said.exec(text)?.[0];
    return found ? [`说得对！更生动的说法：${found} → ${better}`] : [];
  }).slice(0, 1);
