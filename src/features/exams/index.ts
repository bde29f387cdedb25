/*
 * Registers the exam screens, imported through load; only the list has a way in, under the learn
 * group.
 */
import { defineFeature } from '@/components/defineFeature';

export const exams = defineFeature({
  load: () => import('./screens'),
  screens: ['ExamList', 'ExamPractice'],
  waysIn: [
    {
      group: 'learn',
      screen: 'ExamList',
      icon: 'quiz',
      title: 'discover.examTitle',
      text: 'discover.examDesc',
    },
  ],
});
