/*
 * Gathers the seven exams into one read-only list; a new exam joins it only when added to the
 * array.
 */
import type { ExamContent } from './authoring';
import { CET4 } from './cet4';
import { CET6 } from './cet6';
import { IELTS } from './ielts';
import { KAOYAN } from './kaoyan';
import { TEM4 } from './tem4';
import { TEM8 } from './tem8';
import { TOEFL } from './toefl';

export const EXAMS: readonly ExamContent[] = [CET4, CET6, KAOYAN, IELTS, TOEFL, TEM4, TEM8];
