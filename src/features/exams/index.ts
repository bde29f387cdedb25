import { defineFeature } from '@/components/defineFeature';

export const exams = defineFeature({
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
