/*
 * Maps exam ids to icons; Partial makes callers provide for an id without one.
 */
import type { IconName } from '@/components/icons/Icon';

export const EXAM_GLYPHS: Readonly<Partial<Record<string, IconName>>> = {
  cet4: 'looks-4',
  cet6: 'looks-6',
  kaoyan: 'school',
  ielts: 'language',
  toefl: 'flight',
  tem4: 'workspace-premium',
  tem8: 'military-tech',
};
