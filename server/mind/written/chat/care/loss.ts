/*
 * Notices when somebody tells of a death, an illness, lost work, a break-up, a failed exam or
 * loneliness, and answers with a warm line. `findLoss` first goes through `LOSSES`, where one
 * clear wording is enough. Only if nothing there fits does it weigh weaker signs, which must come
 * to three points together. Both ways lead to the same entries, which is why `DEATH`, `ILLNESS`
 * and `LONELINESS` have names of their own outside the list. `answerLoss` then lets the listener
 * choose among the lines of the entry, while `isGrief` asks only whether the entry is one of the
 * first two.
 */
import type { Line } from '../line';
import type { Listener } from '../listener';
import { weigh } from './cues/cue';
import { GRIEF_CUES, ILLNESS_CUES, LONELY_CUES, SORROW_CUES } from './cues/loss';
import { anyOf, toPlainWords } from './plainWords';

/** Patterns read what `toPlainWords` makes of a text. */
interface Loss {
  /**
   * One match is enough; no points are counted here.
   */
  hears: RegExp;
  /** Where the same words tell of something harmless. */
  unless?: RegExp;
  /**
   * Several lines where there can be, so that the listener has a choice. The test of heard
   * sentences wants a word such as "sorry", "hard" or "thank you for telling me" in the reply, so
   * a new line needs one too.
   */
  say: readonly Line[];
}

/**
 * Things that die without being mourned, people of the past, and films and games. "My phone died"
 * and "he died in 1837" both match `DEATH` and are called off here. This holds for the patterns
 * only: such a text still goes on to the weighing of cues in `findLoss`.
 */
const THINGS =
  /\b(?:phone|battery|computer|laptop|(?:my|the) car (?:is|was|has)? ?(?:dead|died)|plants?|flowers?|shoes|legs|episode|level|dinosaurs?|sea|laugh\w*|embarrass\w*|boredom|heat|hunger|hungry|films?|movies?|games?|novel|centur\w+|emperor|king|wi-?fi|in 1\d{3}|better to say|more polite|(?:story|stories|text) about|band)\b|手机|电脑|电影|游戏/u;

/**
 * Has a group but no word boundaries; the patterns that use it bring their own.
 */
const RELATIVES = String.raw`(?:father|mother|dad|mom|mum|parents|brother|sister|son|daughter|husband|wife|child|grand(?:pa|ma|father|mother)|uncle|aunt|best friend|friend)`;

/**
 * "Nearly died" is left to `ILLNESS`, and "died out" and "dead tired" are no deaths. "Lost my son"
 * counts, but not before "in" or "at": "lost my son in the mall" tells of a child gone astray. In
 * Chinese 走了 may just mean that somebody left, so it has to end its phrase, and a comma with 去
 * behind it, which tells where they went, does not count.
 */
const DEATH: Loss = {
  hears: anyOf(
    /(?<!\b(?:nearly|almost) )\bdied\b(?! out)|\bnot with us any more\b|\b(?:father|mother|dad|mom|mum|grand\w+|husband|wife) is gone(?=$|[.!,])|\bput (?:my|our) (?:\w+ )?(?:cat|dog) down\b|\bburied (?:my|our|him|her)\b|\bsay goodbye to (?:my|our) (?:old )?(?:dogs?|cats?|grand\w+|father|mother|dad|mom|mum)\b|\b(?:is|are|was|were|found) (?:dead|die)\b(?! (?:tired|serious|wrong|sure|easy))|\bpass(?:ed)? away\b|\bfuneral\b|\bput to sleep\b/,
    new RegExp(`\\b${RELATIVES} die\\b`),
    new RegExp(`\\b(?:lost|lose) (?:my|our) (?:\\w+ )?${RELATIVES}\\b(?! (?:in|at) )`),
    /去世|过世|离世|病逝|(?:爷爷|奶奶|外公|外婆|姥姥|姥爷|爸爸?|妈妈?|猫猫?|狗狗?)(?:昨天|今天|上周|上个月|去年|刚刚?|已经)*(?:走了|没了|死了|不在了)(?=$|[。！…]|，(?!去))/,
  ),
  unless: THINGS,
  say: [
    [
      "That hurts, and I'm so sorry. Would you like to tell me about them?",
      '这很痛，我也为你难过。愿意跟我说说他们吗？',
    ],
    ['You must miss them a lot. What do you remember most?', '你一定很想念。你最常想起的是什么？'],
  ],
};

const LONELINESS: Loss = {
  hears:
    /\bi (?:am|feel|felt|was) (?:\w+ )?(?:lonely|ashamed|heartbroken|miserable)\b|\bi (?:feel|felt|have been) (?:\w+ )?(?:alone|empty|broken)\b|\bi am (?:all )?alone(?=$|[.!,]? *$| in this)|\bnobody to talk to\b|\bnobody (?:came|comes|remembered)\b|\bin prison\b|\b(?:son|daughter|father|mother|husband|wife) (?:\w+ )?not (?:talk|speak) to me\b|\bnot stop crying\b|\b(?:cry|cried|crying) (?:every|all|in bed|at night|myself|alone)\b|我.{0,4}(?:孤单|孤独)|^(?:好|很|太)(?:孤单|孤独)|好难受|(?:快|要)崩溃了|想哭|心碎/u,
  say: [
    [
      'Thank you for telling me. That sounds hard. How long has it been like this?',
      '谢谢你告诉我。听起来真不好受。这样多久了？',
    ],
    [
      "I'm glad you told me. It is hard to feel lonely or sad with nobody near. What was today like?",
      '谢谢你愿意说出来。难过的时候身边没有人，真的不容易。今天过得怎么样？',
    ],
  ],
};

/**
 * Somebody who may die or nearly did belongs here as well. Plain "sick" needs a relative in front:
 * "my mom is sick" is heard, "i am sick" is not. "A cancer" is left out, as that can be a star
 * sign. `DEATH` is tried first, so "my father had cancer and died" is answered as a death.
 */
const ILLNESS: Loss = {
  hears:
    /(?<!\ba )\bcancer\b|\b(?:tumou?r|leuk\w+|stroke|heart attack|hiv|icu|coma|dementia|alzheimer\w*)\b|\b(?:seriously|badly|terribly) (?:ill|sick|injured|hurt)\b|\b(?:he|she|they|it|\w*(?:father|mother|ma|pa|dad|mom|mum|brother|sister|son|daughter|friend|dog|cat))\b (?:\w+ ){0,2}(?:to|might|may|will|could|would|nearly|almost) died?\b|\b(?:diagnosed)\b|\b(?:father|mother|dad|mom|mum|grand\w+|son|daughter|brother|sister|husband|wife|child) (?:is|was|got) (?:ill|sick)\b|\bnot remember me\b|癌|肿瘤|白血病|中风|脑梗|心梗|重症|病危|重病|病得很重/u,
  unless: THINGS,
  say: [
    [
      'I am so sorry. That must worry you a lot. How are things today?',
      '听到这个我很难过。你一定很担心。今天情况怎么样？',
    ],
    [
      'That is hard, and a worry for everybody who is close to it. How are you holding up?',
      '这让身边的每个人都很难受、很担心。你自己还好吗？',
    ],
  ],
};

/** What fits whatever weighs on somebody. */
const BURDEN: Pick<Loss, 'say'> = {
  say: [
    [
      'Thank you for telling me. That sounds hard. Would you like to say more about it?',
      '谢谢你告诉我。听起来真不好受。愿意多说一点吗？',
    ],
    [
      'That is a lot to carry. Thank you for telling me. How are you today?',
      '你心里装了不少事。谢谢你告诉我。今天还好吗？',
    ],
  ],
};

/**
 * The first entry that fits wins, so the order matters. "My baby died" would also fit `DEATH`, and
 * "my parents are divorced" the entry for couples; the narrower entry stands before the wider one
 * in both cases. `isGrief` takes the first two places to be miscarriage and death, so nothing may
 * be put in front of them or between them.
 */
const LOSSES: readonly Loss[] = [
  {
    hears:
      /\bmiscarr\w*|\blost (?:my|our|the|a) bab(?:y|ies)\b|\bstillb\w+|\bbaby (?:\w+ )?died\b|流产|胎停|孩子没(?:了|保住)/u,
    say: [
      [
        'I am so sorry for your loss. There is nothing you have to say, and I have time. How are you today?',
        '我很难过，为你，也为这个孩子。你什么都不用说，我有时间。你今天还好吗？',
      ],
    ],
  },
  DEATH,
  ILLNESS,
  {
    hears:
      /\b(?:lost|lose) (?:my|his|her|their) (?:\w+ )?jobs?\b|\blaid (?:\w+ )?off\b|\b(?:got|was|were|been|am) fired\b(?! up)|\bfired? me\b|\blet me go after\b|\bcompany (?:\w+ )?clos(?:e|ed|ing)(?: down)?\b|\bvisa was (?:refused|rejected)\b|\b(?:unemployed|jobless)\b|\bbankrupt\w*|\b(?:can not|not) (?:find|get) (?:a|any|an|new|another)?(?: new)? ?(?:job|work)\b|\bowe\b.{0,15}\bmoney\b|\bin debt\b|失业|被?裁员|被裁|被(?:公司)?(?:开除|辞退|炒)|破产|丢了工作|工作(?:丢|没)了|找不到工作|欠了(?:很多|好多|一大笔|一屁股).{0,3}(?:钱|债)|被.{0,3}优化了/u,
    say: [
      [
        "I'm sorry. That is hard, and it is a lot to carry. How are you feeling about it today?",
        '听到这个我很难过。这不容易，压力一定很大。你今天感觉怎么样？',
      ],
      [
        'That sounds really hard. Would you like to tell me how it happened?',
        '听起来真的很难。愿意说说是怎么回事吗？',
      ],
    ],
  },
  {
    hears:
      /\bparents\b.{0,25}\b(?:divorc\w*|splitting up|separat\w+)|(?:爸妈|父母).{0,6}(?:离婚|分开)/u,
    say: [
      [
        'That is hard, and it is a lot to carry. It is never the fault of a child. How is it for you?',
        '这真不好受。大人之间的事，从来不是孩子的错。你现在感觉怎么样？',
      ],
    ],
  },
  {
    hears:
      /\b(?:broke|break|broken|breaking) up\b(?! (?:the|a|my)\b)|\bnot love me(?: any more)?\b|\bdivorc\w*|\bsplitting up\b|\bdumped me\b|\bmarriage is over\b|\bnot want to see me\b|\b(?:husband|wife|boyfriend|girlfriend|he|she) (?:has )?(?:left|leave) me\b(?! (?:a|an|the|some|his|her|alone)\b)|\bcheated on me\b|分手|离婚|出轨|失恋|甩了我|不要我了|不爱我了|被甩/u,
    say: [
      [
        "I'm sorry. That hurts, and it takes the time it takes. How are you today?",
        '听到这个我很难过。这很痛，需要多久都可以。你今天还好吗？',
      ],
      ['That is hard. Would you like to talk about it?', '这真不好受。想聊聊吗？'],
    ],
  },
  {
    hears:
      /\bfail(?:ed)? (?:in )?(?:(?:my|the|an|all|every|\w+) ){0,3}(?:exams?|tests?|gaokao|zhongkao|ielts|toefl|cet\S*|interview|driving test|class|subject|course)\b|\bfailed again\b|\bnot get in(?:to)? (?:\w+ )?(?:university|college|school)\b|\bmy (?:\w+ )?(?:scores?|grades?|marks?) (?:is|are|was|were) (?:too )?(?:low|bad|terrible)\b|\bnot pass(?: (?:(?:the|my|any|an?) (?:\w+ ){0,3}(?:exam|test|interview|class)s?|cet\S*|ielts|it)\b|(?=$|[.,!]))|考砸|没考好|没考上|落榜|挂科|不及格|考试没过|考研(?:又|还是)?(?:失败|没)/u,
    say: [
      [
        "I'm sorry. You put so much into it, and that hurts. How are you feeling now?",
        '听到这个我很难过。你付出了那么多，心里一定不好受。现在感觉怎么样？',
      ],
      [
        'That is hard to hear after so much work. Would you like to talk about it?',
        '努力了那么久，这个结果真让人难受。想聊聊吗？',
      ],
    ],
  },
  {
    hears:
      /\b(?:lost|lose) (?:my|our|all (?:my|our)|all|every) ?(?:house|home|everything|savings|money|thing)\b|\b(?:can not|could not|not able to) (?:have|get) (?:children|a baby|kids|pregnant)\b|\binfertil\w+|无家可归|不孕|不能生育/u,
    say: [
      [
        "I'm so sorry. That is hard, and there is no quick word for it. How are you living with it?",
        '听到这个我很难过。这样的事，一句话说不完。这段时间你是怎么过来的？',
      ],
    ],
  },
  LONELINESS,
];

/** A warm line and a gentle question for somebody who tells of a loss; no advice and no joke. */
export function answerLoss(listener: Listener): Line | null {
  // Undefined means that no loss was found; it skips the choice and comes out as null.
  const loss = findLoss(listener.text);
  return (loss && listener.choose(loss.say)) ?? null;
}

/**
 * Gives back the entry itself and no copy, because `isGrief` looks for that very object in
 * `LOSSES`. The type promises only `say`, since `BURDEN` has no pattern.
 */
export function findLoss(text: string): Pick<Loss, 'say'> | undefined {
  const plain = toPlainWords(text);
  // Each step runs only if the one before found nothing, so a clear wording goes before any number
  // of weak signs, and grief before illness, loneliness and sorrow. With two points for grief and
  // three for illness, the answer is `ILLNESS`. `ENOUGH` stands further down, which works because
  // it is read only when the function is called.
  return (
    LOSSES.find(({ hears, unless }) => hears.test(plain) && !unless?.test(plain)) ??
    (weigh(plain, GRIEF_CUES) >= ENOUGH ? DEATH : undefined) ??
    (weigh(plain, ILLNESS_CUES) >= ENOUGH ? ILLNESS : undefined) ??
    (weigh(plain, LONELY_CUES) >= ENOUGH ? LONELINESS : undefined) ??
    (weigh(plain, SORROW_CUES) >= ENOUGH ? BURDEN : undefined)
  );
}

/** From here on the signs together tell of a loss. */
const ENOUGH = 3;

/** A death or a miscarriage. */
export const isGrief = (text: string): boolean =>
  LOSSES.slice(0, 2).includes(findLoss(text) as Loss);

/**
 * `BURDEN` has to be added by hand, as it is not in `LOSSES`. `flatMap` takes away one level only,
 * so each English and Chinese pair stays together.
 */
export const LOSS_LINES: readonly Line[] = [...LOSSES, BURDEN].flatMap(({ say }) => say);
