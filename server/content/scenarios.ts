/*
 * Holds the role-play scenes a learner can practise, as plain data with no functions and no
 * changing state. Each scene has two sides: a title and a description in Chinese and English that
 * address the learner, and a part and a situation in English alone that set out whom the AI plays
 * and what is already true when the talk begins. The id ties a scene to its drawing in
 * SCENARIO_PICTURES, which uses the same strings as keys, so a new scene needs an entry in both
 * places.
 */
import type { BilingualText } from '@/api/achievement';

/**
 * Every field is required, so an entry without a situation, for example, does not compile. The
 * fields themselves are not readonly: the type of SCENARIOS protects the list, not the entries in
 * it.
 */
export interface ScenarioContent {
  /**
   * Must be unique and spelled exactly like the key in SCENARIO_PICTURES. The compiler checks
   * neither, because this is a plain string and the pictures are typed as possibly undefined.
   * Renaming 'hotel-problem' here alone would still compile, but looking up its drawing by the new
   * id would give undefined.
   */
  id: string;
  /**
   * A closed set, so a misspelled category in an entry is a compile error. A new category has to
   * be added to this union before a scene can use it.
   */
  category: 'travel' | 'dining_shopping' | 'business' | 'health' | 'social';
  /**
   * The two languages are written separately and need not match word for word: 'hotel-problem'
   * speaks of changing rooms in Chinese and of “A Room That Won’t Do” in English. Change the
   * meaning in one and the other has to be checked by hand.
   */
  title: BilingualText;
  /**
   * Tells the learner what to do, in both languages, while the situation gives the facts of the
   * scene. The two must agree: the nut allergy in 'ordering-dinner' is the one the learner is
   * asked to mention here.
   */
  description: BilingualText;
  /** The part that the AI plays. */
  role: string;
  /**
   * Full English sentences that speak of “the learner” in the third person, or of “both” when the
   * two share the scene. It can hold a complication that the description leaves out: in
   * 'returning-shoes' the right size is sold out in blue, so a simple exchange is not enough.
   */
  situation: string;
}

/**
 * Entries stand in blocks by category, three to a block, in the order of the category union, and
 * SCENARIO_PICTURES follows the same order. The types do not enforce this, so put a new scene
 * inside its block to keep it.
 */
export const SCENARIOS: readonly ScenarioContent[] = [
  {
    id: 'airport-check-in',
    category: 'travel',
    title: { 'zh-CN': '机场值机', en: 'Airport Check-in' },
    description: {
      'zh-CN': '办理登机手续，托运行李，选一个靠窗的座位。',
      en: 'Check in, drop your bag and ask for a window seat.',
    },
    role: 'A friendly airline agent at the check-in desk',
    situation: 'The learner is flying abroad this afternoon with one heavy suitcase.',
  },
  {
    id: 'hotel-problem',
    category: 'travel',
    title: { 'zh-CN': '酒店换房', en: 'A Room That Won’t Do' },
    description: {
      'zh-CN': '房间空调坏了，去前台礼貌地要求换房。',
      en: 'The air conditioning is broken. Ask politely for another room.',
    },
    role: 'The night manager at a busy hotel',
    situation:
      'The learner has just found that the air conditioning in their room is broken. Few rooms are free.',
  },
  {
    id: 'asking-the-way',
    category: 'travel',
    title: { 'zh-CN': '问路', en: 'Asking the Way' },
    description: {
      'zh-CN': '手机没电了，向路人打听去博物馆的路。',
      en: 'Your phone is dead. Ask a stranger the way to the museum.',
    },
    role: 'A local walking a dog',
    situation:
      'The learner is lost near the river and wants to reach the city museum, fifteen minutes away on foot.',
  },
  {
    id: 'ordering-dinner',
    category: 'dining_shopping',
    title: { 'zh-CN': '餐厅点餐', en: 'Ordering Dinner' },
    description: {
      'zh-CN': '看菜单点菜，说明忌口，再问问今日推荐。',
      en: 'Order from the menu, mention an allergy and ask for today’s special.',
    },
    role: 'A cheerful waiter in an Italian restaurant',
    situation: 'The learner has a table for two and is allergic to nuts.',
  },
  {
    id: 'returning-shoes',
    category: 'dining_shopping',
    title: { 'zh-CN': '退换鞋子', en: 'Returning Shoes' },
    description: {
      'zh-CN': '鞋子小了一码，带着小票去换货。',
      en: 'The shoes are a size too small. Bring the receipt and change them.',
    },
    role: 'A patient shop assistant',
    situation:
      'The learner bought running shoes last week and they are too tight. The right size is sold out in blue.',
  },
  {
    id: 'farmers-market',
    category: 'dining_shopping',
    title: { 'zh-CN': '逛农贸市场', en: 'At the Farmers’ Market' },
    description: {
      'zh-CN': '挑水果，问产地，再试着讲讲价。',
      en: 'Choose fruit, ask where it comes from and try to get a better price.',
    },
    role: 'A farmer who is proud of her apples',
    situation: 'It is Saturday morning. The learner wants fruit for a family of four.',
  },
  {
    id: 'job-interview',
    category: 'business',
    title: { 'zh-CN': '求职面试', en: 'Job Interview' },
    description: {
      'zh-CN': '介绍自己，谈谈经历，回答几个常见问题。',
      en: 'Introduce yourself, talk about your experience and answer common questions.',
    },
    role: 'The head of a small design team',
    situation: 'The learner applies for a first job in an international company.',
  },
  {
    id: 'late-project',
    category: 'business',
    title: { 'zh-CN': '项目延期', en: 'A Project Runs Late' },
    description: {
      'zh-CN': '向客户解释延期的原因，并商量新的日期。',
      en: 'Explain a delay to a client and agree on a new date.',
    },
    role: 'A client who has planned an event around the delivery',
    situation: 'The learner must say that the website will be ready one week later than promised.',
  },
  {
    id: 'small-talk-at-work',
    category: 'business',
    title: { 'zh-CN': '茶水间闲聊', en: 'Small Talk at Work' },
    description: {
      'zh-CN': '和新同事聊聊周末和爱好。',
      en: 'Chat with a new colleague about the weekend and hobbies.',
    },
    role: 'A colleague who started on Monday',
    situation: 'Both are waiting for the coffee machine.',
  },
  {
    id: 'seeing-a-doctor',
    category: 'health',
    title: { 'zh-CN': '看医生', en: 'Seeing a Doctor' },
    description: {
      'zh-CN': '描述症状，回答医生的提问。',
      en: 'Describe what is wrong and answer the doctor’s questions.',
    },
    role: 'A calm family doctor',
    situation: 'The learner does not feel well and has come to find out what it is.',
  },
  {
    id: 'at-the-pharmacy',
    category: 'health',
    title: { 'zh-CN': '药店买药', en: 'At the Pharmacy' },
    description: {
      'zh-CN': '买感冒药，问清楚怎么吃。',
      en: 'Buy something for a cold and ask how to take it.',
    },
    role: 'A careful pharmacist',
    situation: 'The learner coughs at night and already takes one other medicine.',
  },
  {
    id: 'joining-a-gym',
    category: 'health',
    title: { 'zh-CN': '办健身卡', en: 'Joining a Gym' },
    description: {
      'zh-CN': '咨询课程和价格，定一个锻炼计划。',
      en: 'Ask about classes and prices, and make a plan.',
    },
    role: 'An energetic trainer at a neighbourhood gym',
    situation: 'The learner sits at a desk all day and has a sore back.',
  },
  {
    id: 'meeting-at-a-party',
    category: 'social',
    title: { 'zh-CN': '聚会上认识新朋友', en: 'New Friends at a Party' },
    description: {
      'zh-CN': '在朋友家的聚会上主动打招呼。',
      en: 'Say hello to someone new at a friend’s party.',
    },
    role: 'A guest who loves board games',
    situation: 'Both know only the host, who is busy in the kitchen.',
  },
  {
    id: 'planning-a-trip',
    category: 'social',
    title: { 'zh-CN': '约朋友旅行', en: 'Planning a Trip Together' },
    description: {
      'zh-CN': '商量去哪里、怎么去、花多少钱。',
      en: 'Agree on where to go, how to travel and what to spend.',
    },
    role: 'An old friend who wants the sea, not the mountains',
    situation: 'There is a long weekend next month and both have a small budget.',
  },
  {
    id: 'talking-about-films',
    category: 'social',
    title: { 'zh-CN': '聊电影', en: 'Talking about Films' },
    description: {
      'zh-CN': '刚看完一部电影，说说你的看法。',
      en: 'You have just seen a film. Say what you think of it.',
    },
    role: 'A friend who disliked the ending',
    situation: 'Both are walking home from the cinema.',
  },
];
