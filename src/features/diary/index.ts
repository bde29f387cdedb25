/*
 * Registers the diary screen, imported through load, and its entry in the talk group under the
 * discover texts.
 */
import { defineFeature } from '@/components/defineFeature';

export const diary = defineFeature({
  load: () => import('./SpeakingDiaryScreen'),
  screens: ['SpeakingDiary'],
  waysIn: [
    {
      group: 'talk',
      screen: 'SpeakingDiary',
      icon: 'record-voice-over',
      title: 'discover.diaryTitle',
      text: 'discover.diaryDesc',
    },
  ],
});
