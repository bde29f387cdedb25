import { BLANK } from '@/services/quiz';

import type { ImmersiveDialogueItem } from '../exerciseOnlyTypes';

/** The line after the blank lets only one reply stand. */
export const immersiveDialogue: readonly ImmersiveDialogueItem[] = [
  {
    type: 'immersive_dialogue',
    id: 'id01',
    context: 'At a coffee shop',
    dialogue: [
      { speaker: 'Barista', text: 'Good morning! What can I get you?' },
      { speaker: 'Customer', text: BLANK },
      { speaker: 'Barista', text: 'Sure. Would you like milk in it?' },
    ],
    blankLineIndex: 1,
    options: ['I get up at seven.', 'A cup of tea, please.', 'Two cheese sandwiches, please.'],
    answer: 'A cup of tea, please.',
  },
  {
    type: 'immersive_dialogue',
    id: 'id02',
    context: 'At the bus stop',
    dialogue: [
      { speaker: 'Woman', text: 'Excuse me, does this bus go downtown?' },
      { speaker: 'Man', text: BLANK },
      { speaker: 'Woman', text: "Thanks! I'll wait for that one, then." },
    ],
    blankLineIndex: 1,
    options: ['No, you need number 9.', 'Yes, it does. Get on!', "Sorry, I'm new here, too."],
    answer: 'No, you need number 9.',
  },
  {
    type: 'immersive_dialogue',
    id: 'id03',
    context: 'On the phone',
    dialogue: [
      { speaker: 'Caller', text: 'Hello, may I speak to Dr. Park, please?' },
      { speaker: 'Receptionist', text: BLANK },
      { speaker: 'Caller', text: "That's fine. I'll call back after lunch." },
    ],
    blankLineIndex: 1,
    options: [
      'Speaking. How can I help you?',
      'Sorry, you have the wrong number.',
      "I'm afraid she's out until one.",
    ],
    answer: "I'm afraid she's out until one.",
  },
  {
    type: 'immersive_dialogue',
    id: 'id04',
    context: 'In the kitchen',
    dialogue: [
      { speaker: 'Dad', text: 'Something smells strange in here.' },
      { speaker: 'Lily', text: BLANK },
      { speaker: 'Dad', text: 'Quick, turn off the oven!' },
    ],
    blankLineIndex: 1,
    options: [
      "Thanks, it's my new perfume.",
      'Oh no, my cookies are burning!',
      'Yes, lunch was great, thank you.',
    ],
    answer: 'Oh no, my cookies are burning!',
  },
  {
    type: 'immersive_dialogue',
    id: 'id05',
    context: "At the doctor's",
    dialogue: [
      { speaker: 'Doctor', text: 'How long have you had this cough?' },
      { speaker: 'Patient', text: BLANK },
      { speaker: 'Doctor', text: 'A whole week? Let me listen to your chest.' },
    ],
    blankLineIndex: 1,
    options: ['Three times a day.', 'In about a week.', 'For about seven days.'],
    answer: 'For about seven days.',
  },
  {
    type: 'immersive_dialogue',
    id: 'id06',
    context: 'After the exam',
    dialogue: [
      { speaker: 'Jack', text: "I'm sure I failed the math exam." },
      { speaker: 'Zoe', text: BLANK },
      { speaker: 'Jack', text: "Thanks. I really hope you're right." },
    ],
    blankLineIndex: 1,
    options: [
      "Don't worry, you studied hard.",
      'Congratulations! Well done!',
      'Yes, I think so, too.',
    ],
    answer: "Don't worry, you studied hard.",
  },
  {
    type: 'immersive_dialogue',
    id: 'id07',
    context: 'In a clothes shop',
    dialogue: [
      { speaker: 'Customer', text: 'Do you have this jacket in a larger size?' },
      { speaker: 'Assistant', text: BLANK },
      { speaker: 'Customer', text: "Great, I'll try it on." },
    ],
    blankLineIndex: 1,
    options: [
      "Sorry, that's the last one.",
      'Yes, here is a large one.',
      'We only sell shoes here.',
    ],
    answer: 'Yes, here is a large one.',
  },
  {
    type: 'immersive_dialogue',
    id: 'id08',
    context: 'Moving day',
    dialogue: [
      { speaker: 'Eric', text: 'This sofa is too heavy for the two of us.' },
      { speaker: 'Nora', text: BLANK },
      { speaker: 'Eric', text: 'Good idea. He has strong arms.' },
    ],
    blankLineIndex: 1,
    options: [
      "Let's take a short break.",
      "Let's leave it here for now.",
      "Let's ask my brother to help.",
    ],
    answer: "Let's ask my brother to help.",
  },
  {
    type: 'immersive_dialogue',
    id: 'id09',
    context: 'At a restaurant',
    dialogue: [
      { speaker: 'Waiter', text: 'Are you ready to order?' },
      { speaker: 'Guest', text: BLANK },
      { speaker: 'Waiter', text: 'Of course. Please take your time.' },
    ],
    blankLineIndex: 1,
    options: [
      'Could we have a few more minutes?',
      'Yes, the fish soup, please.',
      "We've already paid, thank you.",
    ],
    answer: 'Could we have a few more minutes?',
  },
  {
    type: 'immersive_dialogue',
    id: 'id10',
    context: 'At the airport',
    dialogue: [
      { speaker: 'Agent', text: "I'm sorry, your flight to Rome is late." },
      { speaker: 'Agent', text: "It won't leave before nine tonight." },
      { speaker: 'Passenger', text: BLANK },
    ],
    blankLineIndex: 2,
    options: [
      'Great, then I have to run to the gate now!',
      'Then I have time for dinner.',
      "I'm glad that it's leaving on time.",
    ],
    answer: 'Then I have time for dinner.',
  },
];
