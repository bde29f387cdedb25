/*
 * Builds the application's single API client by creating a `Client` and copying the methods of
 * each subject onto it. Those methods hold on to the client's `api`, so they share its connection,
 * handlers and session signal.
 */
import { accountMethods } from './account';
import { classicsMethods } from './classics';
import { Client } from './Client';
import { communityMethods } from './community';
import { companionMethods } from './companion';
import { conversationMethods } from './conversation';
import { dailyGoalMethods } from './dailyGoals';
import { engagementMethods } from './engagement';
import { examMethods } from './exams';
import { exerciseMethods } from './exercises';
import { grammarMethods } from './grammar';
import { listeningMethods } from './listening';
import { readingMethods } from './reading';
import { serviceMethods } from './service';
import { speechMethods } from './speech';
import { storyMethods } from './stories';
import { syncMethods } from './sync';
import { wordMethods } from './words';

/**
 * `createForm` is taken off the client here and has to work without its `this`. If two groups used
 * the same method name, the later spread would silently win.
 */
const createMethods = ({ api, createForm }: Client) => ({
  ...accountMethods(api),
  ...serviceMethods(api),
  ...wordMethods(api),
  ...syncMethods(api),
  ...speechMethods(api, createForm),
  ...conversationMethods(api),
  ...companionMethods(api),
  ...storyMethods(api),
  ...grammarMethods(api),
  ...exerciseMethods(api),
  ...readingMethods(api),
  ...classicsMethods(api),
  ...listeningMethods(api),
  ...engagementMethods(api),
  ...dailyGoalMethods(api),
  ...examMethods(api),
  ...communityMethods(api),
});

export interface ApiClient extends Client, ReturnType<typeof createMethods> {}

/**
 * `Object.assign` changes and returns the same object, so connecting the result also connects the
 * `api` that the methods captured.
 */
function createApiClient(): ApiClient {
  const client = new Client();
  return Object.assign(client, createMethods(client));
}

/** The one client of the application: a method for every exchange with the server. */
export const apiClient = createApiClient();
