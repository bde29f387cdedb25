/** For patterns: whoever can do something. */

/** Where a subject can begin: not after "let", "see" or an auxiliary, which take the plain verb. */
export const START =
  '(?:^|[,;:] |\\b(?:and|but|because|so|when|if|that|think|know|say|today|now|every day|also) )';
const KIN =
  'mother|mom|mum|father|dad|brother|sister|grandmother|grandma|grandfather|grandpa|uncle|aunt|cousin|friend|teacher|classmate|boss|cat|dog|son|daughter|wife|husband';
export const ONE = `(?:he|she|it|(?:my|his|her|our|your) (?:best |little |older |younger |big )?(?:${KIN}))`;
export const OFTEN = '(?:always |usually |often |sometimes |never |really |also |still |only )?';
