/*
 * Maps the title of an adventure to the scenario it plays and to three objectives, each recognised
 * by regular expressions over the learner's words. A title is first tested with the guard at the
 * end, then used as the key to fetch its scene. From there the step numbers tie each objective to
 * a point in the scenario, with a strict pattern for things said at any moment and often a looser
 * one for a direct reply. The patterns carry neither the global nor the sticky flag, so they keep
 * no position between tests and can be shared by all conversations.
 */
import type { Line } from '../mind/written/chat/line';

/**
 * One thing to reach in an adventure. The wordings match whole words of what the learner says, in lower case and
 * without contractions, and not after a "not" (see `says` in `stories/ideas.ts`).
 */
export interface AdventureObjective {
  /** The step of the scene that asks for it. */
  step: number;
  /** Reaches it at any time: many learners tell more than they were asked. */
  told: RegExp;
  /** Reaches it only as an answer to its step; left out, what the step itself takes for an answer does. */
  answered?: RegExp;
}

/** The scenario that an adventure plays, and how its objectives are reached. */
export interface AdventureScene {
  /**
   * The step numbers of the objectives count within this scenario, so pointing to another one, or
   * adding or removing a step there, means going through all three again. Steps start at 0, as in
   * 'The Tight Shoes', and may leave gaps: 'The Long Weekend' uses 0, 2 and 5. In each scene here
   * they rise from one objective to the next. The id is independent of the title: 'Lost by the
   * River' plays 'asking-the-way'.
   */
  scenarioId: string;
  /**
   * The tuple makes two or four objectives a compile error. A told pattern needs enough context to
   * stand alone, while answered can lean on the question: at the check-in desk a bare "two" is an
   * answer, but told wants something like "have two big bags", with up to three words between verb
   * and noun. Negative lookaheads keep stock replies from passing as content, so "i am fine" gives
   * no name at the party. Patterns must be written for the prepared text, hence "can not" and "i
   * am"; a capital letter or "can't" in one would find nothing.
   */
  objectives: readonly [AdventureObjective, AdventureObjective, AdventureObjective];
  /** The last words, where those of the scene come too late. */
  end?: Line;
}

/** By the title that the app sends. */
export const ADVENTURE_SCENES: Readonly<Record<string, AdventureScene>> = {
  'At the Check-in Desk': {
    scenarioId: 'airport-check-in',
    objectives: [
      {
        step: 1,
        told: /(?:check in|have|with|only|just) (?:\w+ ){0,3}(?:bags?|suitcases?|backpacks?|luggage)/,
        answered: /one|two|three|\d+|this|these|them|it|bags?|suitcases?|backpacks?|luggage/,
      },
      {
        step: 3,
        told: /window|aisle|seat (?:near|by|next to|in the) \w+/,
        answered: /window|aisle|middle|front|back|any|either|mind/,
      },
      {
        step: 4,
        told: /packed (?:it|them|everything|my \w+|the \w+)|packed by \w+/,
        answered:
          /yes|yeah|yep|sure|of course|myself|i did|we did|(?:no )?(?:it was )?my (?:\w+ )?(?:wife|husband|mother|father|mom|mum|dad|parents|sister|brother|friend|son|daughter|grandmother|grandfather)/,
      },
    ],
  },
  'Lost by the River': {
    scenarioId: 'asking-the-way',
    objectives: [
      {
        step: 1,
        told: /(?:walk|go on foot|take (?:the|a) (?:bus|taxi)|go by (?:bus|taxi))/,
        answered: /walk|walking|on foot|feet|bus|taxi/,
      },
      {
        step: 2,
        told: /river.*bridge|river.*right|bridge.*right/,
        answered: /river.*bridge|river.*right|bridge.*right|second.*right/,
      },
      {
        step: 4,
        told: /(?:want|like|love|hope) to see (?!the museum|you)\w+ ?\w*/,
        answered:
          /(?:the|a|an|some|all|old|your|famous|chinese) \w+|everything|art|history|(?!thanks|this|does|was|always)\w{3,}s/,
      },
    ],
  },
  'Dinner for Two': {
    scenarioId: 'ordering-dinner',
    end: [
      'It will be on your table in ten minutes. Enjoy your evening!',
      '十分钟后上菜。祝你们今晚愉快！',
    ],
    objectives: [
      {
        step: 1,
        told: /water|juice|tea|coffee|wine|coke|cola|lemonade|milk|beer|sprite|soda/,
      },
      {
        step: 2,
        told: /allerg(?:y|ic) to \w+|can not (?:eat|have) (?:any )?\w+|no nuts|nuts? allergy|vegetarian|vegan/,
        answered:
          /(?:(?:no|not) (?:\w+ ){0,2})?(?:nuts?|peanuts?|meat|fish|seafood|eggs?|pork|beef|cheese)|vegetarian|vegan|allerg\w+/,
      },
      {
        step: 3,
        told: /(?:have|take|want|order|bring me|would like|try) (?:\w+ ){0,4}(?:soup|pasta|spaghetti|pizza|salad|chicken|fish|steak|special|noodles|rice|burger|mushrooms)/,
      },
    ],
  },
  'The Tight Shoes': {
    scenarioId: 'returning-shoes',
    objectives: [
      {
        step: 0,
        told: /(?:too|so|very|a bit|a little) (?:small|tight|big|large|long|short|narrow)|tight|small|hurts?|pain\w*|not fit|not comfortable|uncomfortable|wrong size|broken|hole/,
      },
      {
        step: 2,
        told: /size (?:\d+|forty|thirty|seven|eight|nine|ten)|(?:bigger|larger) (?:size|one|ones|pair|shoes)|one size (?:up|bigger|larger)/,
        answered: /\d+|bigger|larger|half|forty|thirty|seven|eight|nine|ten|eleven/,
      },
      {
        step: 3,
        told: /(?:have|take|want|like|prefer|try|choose) (?:the )?(?:green|gr[ea]y)|(?:green|gr[ea]y) ones?/,
        answered: /green|gr[ea]y|either|both|any/,
      },
    ],
  },
  'A Saturday Market': {
    scenarioId: 'farmers-market',
    objectives: [
      {
        step: 1,
        told: /(?:one|two|three|four|five|six|ten|half an?|an?|\d+) (?:kilos?|kilograms?|kg|bags?|apples)/,
        answered: /one|two|three|four|five|six|ten|half|\d+|a few|some|bag/,
      },
      {
        step: 2,
        told: /for (?:me|us|myself|my \w+|our \w+|the (?:whole |entire )?family|a friend|friends)/,
      },
      {
        step: 3,
        told: /(?:make it|take them for|pay you|give you) (?:\w+ )?(?:four|five|six|seven|eight|\d+)/,
      },
    ],
  },
  'Your First Interview': {
    scenarioId: 'job-interview',
    objectives: [
      {
        step: 0,
        told: /my name is \w+|call me \w+|i (?:come|am) from \w+|i (?:study|studied|work|worked|live) \w+|i am an? \w+|i am (?:\d+|twenty|thirty)/,
        answered:
          /my name is \w+|i am (?!fine|ok|okay|good|ready|sorry|nervous|happy|here)\w+|i (?:come|study|studied|work|worked|live|like|love|have|just|finished) \w+/,
      },
      {
        step: 1,
        told: /(?:want|like|love|hope) to (?:work|join|learn|grow) \w+|because (?:i|you|your|we) \w+/,
      },
      {
        step: 2,
        told: /good at \w+|i can \w+ (?:\w+ )?(?:well|fast|quickly)/,
        answered:
          /good at \w+|i can \w+|(?!nothing|anything|something|everything)\w+ing|drawing|design|english|computers?|people|maths?|problems?|teams?/,
      },
    ],
  },
  'A Visit to the Doctor': {
    scenarioId: 'seeing-a-doctor',
    objectives: [
      {
        step: 0,
        told: /throat|fever|hurts?|cough\w*|a cold|headache|\w+ ache|stomach\w*|toothache|sick|ill|pain\w*|sore|dizzy|can not (?:sleep|eat|breathe|walk)|not feel (?:well|good)|feel (?:bad|weak|terrible)/,
      },
      {
        step: 1,
        told: /(?:for|since) (?:\w+ ){0,3}(?:days?|weeks?|months?|hours?|years?|yesterday|monday|tuesday|wednesday|thursday|friday|saturday|sunday|morning|night)|(?:days?|weeks?|hours?|months?) ago|since yesterday/,
      },
      {
        step: 2,
        told: /(?:(?:no|not|without) (?:\w+ ){0,2})?fever|3[5-9](?:\.\d)?/,
      },
    ],
  },
  'First Day at the Gym': {
    scenarioId: 'joining-a-gym',
    objectives: [
      {
        step: 1,
        told: /(?:want|like|need|have) to (?:be|get|become|lose|feel|build|have) \w+|my (?:back|neck|shoulders?) hurts?|sit all day/,
      },
      {
        step: 2,
        told: /(?:once|twice|(?:one|two|three|four|five|six|\d) (?:times|days?)) (?:a|per|every|each) week|every (?:day|weekend|morning|evening)/,
        answered:
          /one|two|three|four|five|six|seven|\d|once|twice|every|weekends?|(?:mon|tues|wednes|thurs|fri|satur|sun)days?/,
      },
      {
        step: 3,
        told: /yoga|swim|swimming|dance|dancing/,
        answered: /yoga|swim|swimming|dance|dancing|all|both|first|second|third|last/,
      },
    ],
  },
  'Alone at a Party': {
    scenarioId: 'meeting-at-a-party',
    objectives: [
      {
        step: 0,
        told: /(?:anna|she) (?:is|was) my \w+|(?:know|met) (?:her|anna) \w+|(?:anna|she) and i \w+|we (?:went|work|study|studied|met|live|play|are) \w+/,
      },
      {
        step: 1,
        told: /my name is \w+|call me \w+|i am (?!fine|ok|okay|good|sorry|happy|here|new|shy|alone|hungry|late)\w+(?=[.,!]|$)/,
        answered:
          /my name is \w+|call me \w+|(?:i am|it is) (?!fine|ok|okay|good|sorry|happy|here|a|an|not|from)\w+|^(?!yes|no|ok|okay|hi|hello|sure|thanks|what|sorry)\w+(?: \w+)?\W*$/,
      },
      {
        step: 2,
        told: /(?:like|love|tried|try|eat|ate|hate) (?:\w+ ){0,3}(?:pizzas?|cakes?|chips|fruit|chicken|salad|sandwiches|sweets|ice cream|barbecue|cheese|chocolate|dumplings|noodles)/,
      },
    ],
  },
  'The Long Weekend': {
    scenarioId: 'planning-a-trip',
    objectives: [
      {
        step: 0,
        told: /(?:to|the|a) (?:\w+ )?(?:sea|beach|mountains?|city|lake|desert|island|countryside|forest)/,
        answered:
          /sea|beach|mountains?|city|lake|desert|island|camping|countryside|forest|hiking|yes|sure|ok|okay|great|good idea|sounds \w+|agree|let us go to \w+|(?:go|going) to \w+/,
      },
      {
        step: 2,
        told: /by (?:train|car|bus|plane|bike|boat|ship|taxi)|(?:take|catch) (?:the|a) (?:train|bus|plane|taxi)|i (?:can|will) drive/,
      },
      {
        step: 5,
        told: /(?:meet|leave|go|start) (?:\w+ ){0,3}at (?:\d+|six|seven|eight|nine|ten|noon)/,
      },
    ],
  },
};

/**
 * Looks at own keys only, so a title such as 'constructor' or 'toString', which a plain object
 * inherits, gives false where the `in` operator would give true. The match is exact in case and
 * spacing: 'Dinner for Two' passes, 'dinner for two' does not. Call it before indexing
 * ADVENTURE_SCENES with a title from outside: the Record type accepts any string as a key, but an
 * unknown one yields undefined at run time, and reading its objectives would then throw.
 */
export const isAdventure = (title: string): boolean => Object.hasOwn(ADVENTURE_SCENES, title);
