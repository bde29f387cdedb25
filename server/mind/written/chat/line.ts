/** A sentence or two with the translation that a translator would write. */
export type Line = readonly [en: string, zh: string];
