/*
 * Supplies listening exercises in which one spoken word must be picked from four that look or
 * sound alike.
 */
import { numberItems } from '../numberItems';

/**
 * The audio field holds the word itself rather than a file name, and it equals the answer in every
 * entry. That word must also be among the options, as 'quiet' is beside 'quick', 'quilt' and
 * 'quite', so replacing it means changing three places.
 */
export const listenChoice = numberItems('listen_choice', 'lc', [
  { audio: 'kitchen', options: ['kitten', 'children', 'kitchen', 'chicken'], answer: 'kitchen' },
  { audio: 'thirty', options: ['thirty', 'dirty', 'thirteen', 'thirsty'], answer: 'thirty' },
  { audio: 'flight', options: ['fright', 'flight', 'light', 'fight'], answer: 'flight' },
  { audio: 'leather', options: ['feather', 'ladder', 'weather', 'leather'], answer: 'leather' },
  { audio: 'quiet', options: ['quick', 'quiet', 'quilt', 'quite'], answer: 'quiet' },
  { audio: 'custom', options: ['consume', 'costume', 'customer', 'custom'], answer: 'custom' },
  { audio: 'collect', options: ['collect', 'correct', 'collar', 'connect'], answer: 'collect' },
  { audio: 'pleasant', options: ['pleasant', 'peasant', 'present', 'patient'], answer: 'pleasant' },
  { audio: 'glasses', options: ['classes', 'glasses', 'grasses', 'glances'], answer: 'glasses' },
  { audio: 'adapt', options: ['accept', 'adopt', 'adapt', 'adult'], answer: 'adapt' },
]);
