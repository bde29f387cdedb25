/** What belongs to the characters on this device, by their ids. */
export const CHARACTER_THEME_COLORS: Readonly<Record<string, string | undefined>> = {
  mia: '#FF9500',
  alex: '#4A90D9',
  emma: '#E85D75',
  mike: '#34C759',
  sophie: '#AF52DE',
  jack: '#FF453A',
  oliver: '#5E5CE6',
  margaret: '#FF6B81',
};

export const CHARACTER_EMOJIS: Readonly<Record<string, string | undefined>> = {
  mia: '🎒',
  alex: '🚐',
  emma: '🏙️',
  mike: '💪',
  sophie: '💅',
  jack: '🎸',
  oliver: '🎩',
  margaret: '☕',
};

/** The texts that tell how a locked story line is opened; most are open from the start. */
export const UNLOCK_CONDITIONS = {
  mike: 'unlockMike',
  sophie: 'unlockSophie',
  jack: 'unlockJack',
  oliver: 'unlockOliver',
} as const;

export type UnlockCondition = (typeof UNLOCK_CONDITIONS)[keyof typeof UNLOCK_CONDITIONS];
