import { defineFeature } from '@/components/defineFeature';

export const conversation = defineFeature({
  waysIn: [
    {
      group: 'talk',
      screen: 'ConversationList',
      icon: 'forum',
      title: 'discover.conversationTitle',
      text: 'discover.conversationDesc',
    },
    {
      group: 'talk',
      screen: 'AssistantChat',
      icon: 'psychology',
      title: 'discover.assistantTitle',
      text: 'discover.assistantDesc',
    },
    {
      group: 'talk',
      screen: 'SpeakingDiary',
      icon: 'record-voice-over',
      title: 'discover.diaryTitle',
      text: 'discover.diaryDesc',
    },
  ],
});
