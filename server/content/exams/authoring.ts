/** An exam that learners can practise for. */
export interface ExamContent {
  id: string;
  name: string;
  nameZh: string;
  description: string;
  descriptionZh: string;
  /** Minutes. */
  timeLimit: number;
  /** The word library that its vocabulary comes from. */
  library: string;
  /** The grammar levels that fit it, from 1 to 5. */
  grammarLevels: readonly number[];
  papers: readonly Usage[];
}

/** The last ten sentences of a paper. A gap stands in braces, the right answer first: "in the long {run/way/time}". */
export type Usage = readonly string[];
