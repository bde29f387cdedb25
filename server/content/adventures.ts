/** The scenario that an adventure plays, and for each of its three objectives the step that reaches it. */
export interface AdventureScene {
  scenarioId: string;
  steps: readonly [number, number, number];
}

/** By the title that the app sends. */
export const ADVENTURE_SCENES: Readonly<Record<string, AdventureScene>> = {
  'At the Check-in Desk': { scenarioId: 'airport-check-in', steps: [1, 3, 4] },
  'Lost by the River': { scenarioId: 'asking-the-way', steps: [1, 2, 4] },
  'Dinner for Two': { scenarioId: 'ordering-dinner', steps: [1, 2, 3] },
  'The Tight Shoes': { scenarioId: 'returning-shoes', steps: [0, 2, 3] },
  'A Saturday Market': { scenarioId: 'farmers-market', steps: [1, 2, 3] },
  'Your First Interview': { scenarioId: 'job-interview', steps: [0, 1, 2] },
  'A Visit to the Doctor': { scenarioId: 'seeing-a-doctor', steps: [0, 1, 2] },
  'First Day at the Gym': { scenarioId: 'joining-a-gym', steps: [1, 2, 3] },
  'Alone at a Party': { scenarioId: 'meeting-at-a-party', steps: [0, 1, 2] },
  'The Long Weekend': { scenarioId: 'planning-a-trip', steps: [0, 2, 5] },
};
