/*
 * Picks the scripted scene for a partner, or none if the partner has no scene set. A table ties
 * each script to an id and a pattern. An id is compared exactly, while a scene without one is
 * matched by the text of its role and situation.
 */
import type { Partner } from '../../../types';
import { FILM_TALK, PARTY, TRIP } from './friends';
import { DOCTOR, GYM, PHARMACY } from './health';
import { OWN_IDEA } from './ownIdea';
import type { Scene } from './scene';
import { DINNER, MARKET, SHOES } from './shops';
import { AIRPORT, ASKING_THE_WAY, HOTEL } from './travel';
import { COFFEE_MACHINE, INTERVIEW, LATE_PROJECT } from './work';

/** By the id of the scenario that the server offers, and by what a learner's own idea may be about. */
const SCENES: readonly (readonly [id: string, about: RegExp, scene: Scene])[] = [
  ['airport-check-in', /airport|airline|check-?in|机场|登机|值机/i, AIRPORT],
  ['hotel-problem', /hotel|reception|酒店|宾馆|前台/i, HOTEL],
  ['asking-the-way', /(?:ask|lost).*(?:way|direction)|问路|迷路/i, ASKING_THE_WAY],
  ['ordering-dinner', /waiter|waitress|restaurant|order.*food|服务员|餐厅|点餐|点菜/i, DINNER],
  ['returning-shoes', /return.*(?:shoes|clothes)|shop assistant|退货|换货|售货员/i, SHOES],
  ['farmers-market', /market|fruit|farmer|菜市场|水果|讲价/i, MARKET],
  ['job-interview', /interview|面试|求职/i, INTERVIEW],
  ['late-project', /delay|deadline|client|延期|客户/i, LATE_PROJECT],
  ['small-talk-at-work', /colleague|coworker|同事|茶水间/i, COFFEE_MACHINE],
  ['seeing-a-doctor', /doctor|hospital|医生|看病|医院/i, DOCTOR],
  ['at-the-pharmacy', /pharmac|drugstore|药店|买药/i, PHARMACY],
  ['joining-a-gym', /gym|fitness|trainer|健身/i, GYM],
  ['meeting-at-a-party', /party|聚会|派对/i, PARTY],
  [
    'planning-a-trip',
    /(?:plan|trip|travel).*friend|friend.*(?:trip|travel)|旅行计划|约.*旅/i,
    TRIP,
  ],
  ['talking-about-films', /film|movie|cinema|电影/i, FILM_TALK],
];

/**
 * OWN_IDEA has no row in the table, so it is added here.
 */
export const SCENE_LIST: readonly Scene[] = [...SCENES.map(([, , scene]) => scene), OWN_IDEA];

export function findScene({ scene }: Partner): Scene | null {
  if (!scene) return null;
  const idea = `${scene.role} ${scene.situation}`;
  // An unknown id skips the text match and ends at OWN_IDEA. In the text match the earlier row
  // wins: "waiter" with "hotel" gives HOTEL, not DINNER.
  const found =
    SCENES.find(([id]) => id === scene.id) ??
    (scene.id ? undefined : SCENES.find(([, about]) => about.test(idea)));
  return found?.[2] ?? OWN_IDEA;
}

export type { Scene, Step } from './scene';
