import { talk, type Talk } from './types';

/** What has to be said in the scenarios, which the application brings along. */
export const SCENARIO_TALKS: readonly Talk[] = [
  talk(['Tell Sophie your name and offer to help.', '告诉 Sophie 你的名字，并主动提出帮忙。'], {
    expected: "Hi, I'm Lin. Can I help you with the costumes?",
    hint: "I'm ... Can I help you with ...?",
    ideas: [
      [
        '你的名字',
        /(i am|this is|call me) (?!new|here|sorry|lost|good|happy|fine|not|late)\w+|my name is \w+/,
      ],
      [
        '主动帮忙',
        /(can|could|may|shall|let me|i will|would like to|want to|would love to|happy to|here to|ready to) (i |\w+ )?(help|carry|hold|bring|clean|make|sew|fix|paint|move|give you a hand)/,
      ],
    ],
    unless: /(can|could|will) you help/,
  }),
];
