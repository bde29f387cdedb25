/** Some words are spelled and others chosen; the same word always in the same way. */
export function getFillBlankMode(answer: string): 'fillBlankSpell' | 'fillBlankChoice' {
  let sum = 0;
  for (let at = 0; at < answer.length; at++) sum += answer.charCodeAt(at);
  return sum % 2 === 0 ? 'fillBlankSpell' : 'fillBlankChoice';
}
