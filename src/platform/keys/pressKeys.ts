/** The system presses for the keyboard's user. */
export const pressKeys = {};
