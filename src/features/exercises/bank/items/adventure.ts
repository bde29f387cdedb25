/*
 * Holds the scenes for role play as plain data: a situation for the learner, the role of the other
 * speaker, three goals and the line that opens the talk. The exercise bank lists them under
 * "adventure", where getRandomQuestion picks one by chance, so their order here has no effect on
 * the choice. The ids are what it compares with the seen ones: they must differ from each other,
 * and an item whose id is changed counts as unseen again.
 */
import type { AdventureItem } from '../exerciseOnlyTypes';

export const adventure: readonly AdventureItem[] = [
  {
    type: 'adventure',
    id: 'ad01',
    scenarioTitle: 'At the Check-in Desk',
    scenarioDescription:
      'You are flying abroad today with one suitcase. Check in and get a good seat.',
    character: 'Airline agent',
    objectives: ['Check in your luggage', 'Choose the seat you like', 'Say who packed your bag'],
    openingLine: 'Good afternoon! Where are you flying today, and may I see your passport?',
  },
  {
    type: 'adventure',
    id: 'ad02',
    scenarioTitle: 'Lost by the River',
    scenarioDescription:
      'You are lost, and your phone is dead. Ask somebody with a dog the way to the museum.',
    character: 'Dog owner',
    objectives: ['Choose how to get there', 'Repeat the directions', 'Say what you want to see'],
    openingLine: "Hello there! Don't worry, my dog only barks at pigeons. You look a little lost.",
  },
  {
    type: 'adventure',
    id: 'ad03',
    scenarioTitle: 'Dinner for Two',
    scenarioDescription:
      "You are having dinner with a friend in an Italian restaurant. You can't eat nuts.",
    character: 'Waiter',
    objectives: ['Order something to drink', 'Say what you cannot eat', 'Order your main dish'],
    openingLine: 'Good evening and welcome! Have you booked a table?',
  },
  {
    type: 'adventure',
    id: 'ad04',
    scenarioTitle: 'The Tight Shoes',
    scenarioDescription:
      'Your new running shoes hurt. Go back to the shop and change them for a better pair.',
    character: 'Shop assistant',
    objectives: ['Explain what is wrong', 'Say which size you need', 'Choose a new color'],
    openingLine: 'Hello! Is everything all right with the shoes you bought?',
  },
  {
    type: 'adventure',
    id: 'ad05',
    scenarioTitle: 'A Saturday Market',
    scenarioDescription:
      'You want fresh apples for your family. Buy some from the farmer, and try to pay less.',
    character: 'Farmer',
    objectives: ['Say how much you want', 'Say who the fruit is for', 'Agree on a price'],
    openingLine: 'Morning! Come and smell these apples. I picked them at five o’clock today.',
  },
  {
    type: 'adventure',
    id: 'ad06',
    scenarioTitle: 'Your First Interview',
    scenarioDescription:
      'You want to join a small design team. Make a good first impression on its boss.',
    character: 'Team leader',
    objectives: ['Introduce yourself', 'Say why you want the job', 'Say what you are good at'],
    openingLine: 'Welcome, please sit down. Would you tell me a little about yourself?',
  },
  {
    type: 'adventure',
    id: 'ad07',
    scenarioTitle: 'A Visit to the Doctor',
    scenarioDescription:
      'You do not feel well today. Explain the problem to the doctor and get some advice.',
    character: 'Doctor',
    objectives: [
      'Describe your problem',
      'Say how long you have had it',
      'Say if you have a fever',
    ],
    openingLine: 'Good morning, take a seat. What seems to be the trouble?',
  },
  {
    type: 'adventure',
    id: 'ad08',
    scenarioTitle: 'First Day at the Gym',
    scenarioDescription:
      'You sit at a desk all day and want to feel better. Make a plan with a friendly trainer.',
    character: 'Gym trainer',
    objectives: [
      'Say what you want to change',
      'Say how often you can come',
      'Choose a class you like',
    ],
    openingLine: 'Hey, welcome in! Is this your first time at a gym?',
  },
  {
    type: 'adventure',
    id: 'ad09',
    scenarioTitle: 'Alone at a Party',
    scenarioDescription:
      "Your friend Anna is busy in the kitchen. Start a chat with a guest you don't know.",
    character: 'Party guest',
    objectives: ['Say how you know Anna', 'Tell him your name', 'Talk about party food'],
    openingLine: "Hi! I don't know anybody here either. How do you know Anna?",
  },
  {
    type: 'adventure',
    id: 'ad10',
    scenarioTitle: 'The Long Weekend',
    scenarioDescription:
      'You and an old friend have three free days and little money. Plan a short trip together.',
    character: 'Old friend',
    objectives: ['Agree on a place to go', 'Agree on how to travel', 'Decide when to meet'],
    openingLine: 'The long weekend! I say: the sea. What do you say?',
  },
];
