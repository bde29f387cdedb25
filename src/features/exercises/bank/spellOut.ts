/** Every sentence of a pattern: "{The/A} cat {sleeps/is asleep}." stands for four. */
export function spellOut(pattern: string): string[] {
  const [choice, wordings] = /\{([^{}]*)\}/.exec(pattern) ?? [];
  if (choice === undefined || wordings === undefined) return [pattern];
  return wordings.split('/').flatMap((wording) => spellOut(pattern.replace(choice, wording)));
}
