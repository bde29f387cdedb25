import type { Mistake, Review, ReviewRequest } from '../types';

interface Rule {
  wrong: RegExp;
  right: string;
  reason: string;
}

const RULES: readonly Rule[] = [
  {
    wrong: /\bvery (like|love|enjoy|want)\b/i,
    right: 'really $1',
    reason: 'very 不能直接修饰动词，用 really。',
  },
  { wrong: /\bI am agree\b/i, right: 'I agree', reason: 'agree 本身就是动词，前面不用 am。' },
  {
    wrong: /\b(he|she|it) don't\b/i,
    right: "$1 doesn't",
    reason: '主语是 he、she、it 时用 doesn’t。',
  },
  {
    wrong: /\b(can|must|should|will) to\b/i,
    right: '$1',
    reason: '情态动词后面直接接动词原形，不加 to。',
  },
];

export function reviewText({ text }: ReviewRequest): Review {
  const mistakes: Mistake[] = [];
  let corrected = text.trim();
  for (const { wrong, right, reason } of RULES) {
    const original = wrong.exec(corrected)?.[0];
    if (original === undefined) continue;
    mistakes.push({ original, corrected: original.replace(wrong, right), reason });
    corrected = corrected.replace(wrong, right);
  }
  return {
    corrected,
    mistakes,
    tips: mistakes.map((it) => `${it.original} → ${it.corrected}：${it.reason}`).join('\n') || null,
    score: Math.max(3, 9 - 2 * mistakes.length),
  };
}
