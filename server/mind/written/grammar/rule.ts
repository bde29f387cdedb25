export interface Rule {
  /** Found in one sentence at a time, without regard to capitals. */
  wrong: string | RegExp;
  /** A replacement with $1, or a function that may decline. The groups are as written. */
  right: string | ((found: string, ...groups: string[]) => string | null);
  /** For the learner, in Chinese. */
  reason: string;
  /** Small slips are mended and named, but cost less. */
  small?: boolean;
}

export const rule = (
  reason: string,
  wrong: Rule['wrong'],
  right: Rule['right'],
  small?: boolean,
): Rule => ({ reason, wrong, right, small });
