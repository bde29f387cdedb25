import type { Scene } from './scene';

/** For a situation that the learner thought up: it fits whatever they have in mind. */
export const OWN_IDEA: Scene = {
  steps: [
    {
      say: ['Hello, there you are! How can I help you?', '你好，你来了！有什么可以帮你？'],
      hears: /\w{3,}/,
      reply: ['I see. Thank you for telling me.', '明白了。谢谢你告诉我。'],
      example: 'Hello! I have a question.',
    },
    {
      say: ['Could you tell me a little more about that?', '能再多说一点吗？'],
      hears: /\w{3,}/,
      reply: ['That makes it clearer.', '这样就清楚多了。'],
      example: 'Of course. It began last week.',
    },
    {
      say: ['When do you need it?', '你什么时候需要？'],
      hears: /\w{3,}/,
      reply: ['That should be possible.', '应该可以。'],
      example: 'By Friday, please.',
    },
    {
      say: ['What matters most to you here?', '这件事里，你最看重什么？'],
      hears: /\w{3,}/,
      reply: ['I would say the same in your place.', '换作我也会这么说。'],
      example: 'I want it to be simple.',
    },
    {
      say: ['And if that does not work, what is your plan B?', '如果行不通，你的备选方案是什么？'],
      hears: /\w{3,}/,
      reply: ['It is good to have a second plan.', '有备选方案是好事。'],
      example: 'Then I will try again tomorrow.',
      isHard: true,
    },
    {
      say: ['Who else should know about this?', '还有谁应该知道这件事？'],
      hears: /\w{2,}/,
      reply: ['Good, we will tell them.', '好，我们会告诉他们。'],
      example: 'Please tell my teacher.',
    },
    {
      say: ['Shall we do it like that?', '那就这么定了？'],
      hears: /\w{2,}/,
      reply: ['Agreed.', '一言为定。'],
      example: 'Yes, that sounds good.',
    },
  ],
  asked: [],
  end: ['Thank you, that was easy with you. Goodbye!', '谢谢，和你沟通很轻松。再见！'],
};
