/*
 * Holds short English reading passages, each followed by one question with three options, the
 * right answer and an explanation. The items are plain literals checked against
 * ImmersiveReadingItem, with no helper in between, so types and ids are spelled out each time.
 * Unlike the gap-fill items, which explain in Chinese, these explain in English, and the passages
 * come without a translation.
 */
import type { ImmersiveReadingItem } from '../exerciseOnlyTypes';

/**
 * The answer must match one option exactly, and its place among the three varies. Many answers
 * can't be found word for word in the passage: strawberries become 'The fruit' in ir06, and a red
 * barn that means 'you have gone too far' becomes 'Turn back' in ir05. The explanation supplies
 * that missing step and sometimes quotes the passage, as ir03 does with 'because', so an edited
 * passage needs its explanation checked as well. Some rest on small sums: in ir10 the note has
 * hung since Monday and the reply comes on Thursday, which gives the 'three days later' of the
 * explanation.
 */
export const immersiveReading: readonly ImmersiveReadingItem[] = [
  {
    type: 'immersive_reading',
    id: 'ir01',
    passage:
      'Every Saturday, Mr. Lin opens his small repair shop at nine. Most people bring old bikes, but last week a girl brought a broken robot.',
    questionText: 'What did the girl bring to the shop?',
    options: ['A very old bike', 'A broken robot', 'A new lamp'],
    answer: 'A broken robot',
    explanation: 'Other people bring old bikes, but the girl brought a broken robot.',
  },
  {
    type: 'immersive_reading',
    id: 'ir02',
    passage:
      'Nina wanted to run five kilometers. After three, her shoe came apart. She took both shoes off and finished the race on the warm grass.',
    questionText: 'How did Nina finish the race?',
    options: ['In borrowed shoes', 'On a bicycle', 'Without any shoes'],
    answer: 'Without any shoes',
    explanation: 'The passage says that she took both shoes off and ran on the grass.',
  },
  {
    type: 'immersive_reading',
    id: 'ir03',
    passage:
      'The library will close at four this Friday because workers are painting the reading room. From Monday on, it will be open until eight again.',
    questionText: 'Why will the library close early on Friday?',
    options: ['A room is being painted', 'It is a public holiday', 'There are too few readers'],
    answer: 'A room is being painted',
    explanation: 'The word "because" gives the reason: workers are painting a room.',
  },
  {
    type: 'immersive_reading',
    id: 'ir04',
    passage:
      'Our cat hates getting wet, but she loves the sound of rain. When a storm begins, she sits at the window and watches the street for hours.',
    questionText: 'What does the cat do during a storm?',
    options: [
      'She hides under the warm bed',
      'She looks out of the window',
      'She runs around outside',
    ],
    answer: 'She looks out of the window',
    explanation: 'She sits at the window and watches the street, so she stays inside.',
  },
  {
    type: 'immersive_reading',
    id: 'ir05',
    passage:
      'To get to the farm, take bus 12 to the last stop. Walk past the church and over the bridge. If you see a red barn, you have gone too far.',
    questionText: 'What should you do when you see the red barn?',
    options: ['Turn back', 'Go inside', 'Walk on'],
    answer: 'Turn back',
    explanation: 'At the red barn "you have gone too far", so the farm is behind you.',
  },
  {
    type: 'immersive_reading',
    id: 'ir06',
    passage:
      "Ben's first pancake was black. His second one stuck to the ceiling. The third was perfect, but by then the dog had eaten the strawberries.",
    questionText: 'What was missing when the third was ready?',
    options: ['The plate', 'The sugar', 'The fruit'],
    answer: 'The fruit',
    explanation: 'The dog had eaten the strawberries, and strawberries are fruit.',
  },
  {
    type: 'immersive_reading',
    id: 'ir07',
    passage:
      'Emma works from home three days a week. On the other two, she leaves at six, because the trains are much less crowded before seven.',
    questionText: 'Why does Emma leave home so early?',
    options: [
      'Her office opens at six in the morning',
      'She wants more space on the train',
      'Tickets are cheaper then',
    ],
    answer: 'She wants more space on the train',
    explanation: 'Trains that are less crowded have fewer people and more space.',
  },
  {
    type: 'immersive_reading',
    id: 'ir08',
    passage:
      "The hotel was cheaper than we expected, and the beds were soft. Sadly, a rooster lived next door, and he began his day at four o'clock.",
    questionText: 'What did the guests probably complain about?',
    options: ['The noise', 'The price', 'The beds'],
    answer: 'The noise',
    explanation: 'The price and the beds were good, but the rooster woke them at four.',
  },
  {
    type: 'immersive_reading',
    id: 'ir09',
    passage:
      'Lucas sold his car last spring. Now he cycles to the office, or takes the bus when it rains, and spends the money he saves on cooking lessons.',
    questionText: 'How does Lucas get to work on rainy days?',
    options: ['By bike', 'By car', 'By bus'],
    answer: 'By bus',
    explanation: 'He usually cycles, but when it rains, he takes the bus instead.',
  },
  {
    type: 'immersive_reading',
    id: 'ir10',
    passage:
      'A small note hung on the bakery door: Back in ten minutes. It had been there since Monday. On Thursday, someone added: Which ten minutes?',
    questionText: 'What does the second note tell us?',
    options: [
      'The bread at this bakery is always fresh',
      'The baker has been away too long',
      'The door is hard to open',
    ],
    answer: 'The baker has been away too long',
    explanation: 'The baker promised ten minutes but was still away three days later.',
  },
];
