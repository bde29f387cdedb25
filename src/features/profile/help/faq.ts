/** The questions of each group, by the names that their texts have in the catalogue. */
export const FAQ_GROUPS = [
  { key: 'gettingStarted', ids: ['gs3'] },
  { key: 'words', ids: ['w1', 'w2', 'w3', 'w4', 'w5', 'w6', 'w7'] },
  { key: 'pronunciation', ids: ['p1', 'p2'] },
  { key: 'grammar', ids: ['g1', 'g2'] },
  { key: 'aiChat', ids: ['ai2'] },
  { key: 'accountSettings', ids: ['as1', 'as2', 'as3', 'as4', 'as5'] },
] as const;

export type FaqGroup = (typeof FAQ_GROUPS)[number];
export type FaqId = FaqGroup['ids'][number];
