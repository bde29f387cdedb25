/*
 * Teaches Chinese-speaking learners when an English verb takes -ing: as a subject, after a
 * preposition, and after certain verbs and set phrases. The explanatory fields come first, and
 * each rule then pairs a mistake with its repair and drills that one point. The rules' questions
 * use each of the eight imported helpers exactly twice, while the closing practice holds four fill
 * and four choose calls that mix the rules. The calls are evaluated in place as the object is
 * built, so their position in an array is the order in which the results are stored.
 */
import {
  build,
  choose,
  compare,
  correct,
  fill,
  judge,
  order,
  table,
  type PointContent,
} from '../authoring';

export const gerund_usage: PointContent = {
  definition: '动名词是动词加 -ing，当名词用：游泳（swimming）、做饭（cooking）。',
  structure: `动名词 + 单数动词（Swimming is fun.）
enjoy / finish / mind / avoid / keep + 动词 -ing
介词（in、at、for、without……）+ 动词 -ing`,
  usages: [
    ['当主语', '把一件事当作话题。', 'Walking to work saves me money.', '走路上班给我省钱。'],
    [
      '放在某些动词后面',
      '如 enjoy、finish、mind、avoid、practise。',
      'I enjoy cooking for friends.',
      '我喜欢给朋友做饭。',
    ],
    [
      '放在介词后面',
      'at、for、without、before、after 等。',
      "She's good at fixing things.",
      '她很会修东西。',
    ],
  ],
  examples: [
    ['*Laughing* is good for you.', '笑对你有好处。'],
    ['Do you mind *opening* the window?', '你介意开一下窗吗？'],
    ['He left without *saying* goodbye.', '他没说再见就走了。'],
  ],
  tips: ['介词后面的动词，一律加 -ing。', 'look forward to 里的 to 是介词，所以后面用 -ing。'],
  rules: [
    {
      rule: 'enjoy、finish、mind、avoid、keep、practise、suggest 后面用动词 -ing。',
      wrong: 'I enjoy to read in the bath.',
      correct: 'I enjoy reading in the bath.',
      examples: ['finish eating', 'keep trying'],
      questions: [
        correct(
          'My neighbour practises {to sing>singing/sing/sings} opera every morning at six.',
          'practise 后面用动词 -ing。',
        ),
        judge(
          'Have you finished {decorate>decorating/to decorate} the cake yet?',
          'finish 后面用动词 -ing。',
        ),
        fill(
          'Would you mind {moving/to move/move} your elephant? It is blocking the road.',
          'mind 后面用动词 -ing。',
        ),
        choose(
          '你喜欢听雨声。哪一句对？',
          [
            'I enjoy listening to the rain.',
            'I enjoy to listen to the rain.',
            'I enjoy listen to the rain.',
            'I am enjoy listening to the rain.',
          ],
          'enjoy 后面用动词 -ing；enjoy 自己就是动词，不用 am。',
        ),
        build(
          'we should avoid {travelling/to travel/travel} during the holidays',
          '我们应该避免在节假日出行。',
          '谁 + should avoid + 动词 -ing + 什么时候',
          'avoid 后面用动词 -ing。',
          'during the holidays we should avoid travelling',
        ),
      ],
    },
    {
      rule: '介词后面的动词加 -ing。',
      wrong: 'Thank you for help me.',
      correct: 'Thank you for helping me.',
      examples: ['before leaving', 'interested in learning'],
      questions: [
        judge(
          'Brush your teeth before {going/go/to go} to bed.',
          'before 后面没有主语时，动词加 -ing。',
        ),
        correct(
          'My sister is very good at {hide>hiding/to hide/hidden} chocolate from me.',
          'at 是介词，后面的动词加 -ing。',
        ),
        fill(
          'He made the whole dinner without {using/use/to use} a single plate.',
          'without 是介词，后面的动词加 -ing。',
        ),
        compare(
          "I'm looking forward to {meeting/met} your parrot.",
          'look forward to 里的 to 是介词，后面的动词加 -ing。',
          "I'd love to {meet} your parrot.",
          "I'd love to 后面用动词原形。",
        ),
        table(
          '后面用哪个形式？',
          [
            '前面的词 | 后面',
            'tired of | {waiting/wait/to wait}',
            'ready to | {leave/leaving/left}',
            'instead of | {complaining/complain/to complain}',
          ],
          'of 是介词，后面加 -ing；ready to 后面用动词原形。',
        ),
      ],
    },
    {
      rule: '动名词可以当主语，后面的动词用单数。',
      wrong: 'Learn languages is fun.',
      correct: 'Learning languages is fun.',
      examples: ['Swimming is free here.', 'Eating late is bad for me.'],
      questions: [
        compare(
          '{Keeping/Kept} bees is harder than it looks.',
          '“养蜂”是这句话的主语，动词加 -ing。',
          '{Keep} your gloves on when you open the box!',
          '这是叫别人做事，用动词原形开头。',
        ),
        choose(
          '你想说：每天给三条狗洗澡很累。',
          [
            'Washing three dogs every day is tiring.',
            'Wash three dogs every day is tiring.',
            'Washing three dogs every day are tiring.',
            'To washing three dogs every day is tiring.',
          ],
          '一件事当主语，动词加 -ing，后面用单数 is。',
        ),
        table(
          '选出动词。',
          [
            '主语 | 动词',
            'Growing vegetables | {takes time./take time./taking time.}',
            'The vegetables | {need water./needs water./needing water.}',
          ],
          '动名词当主语是一件事，用单数；vegetables 是复数。',
        ),
        order(
          '{riding/ride/rode} a horse makes my back hurt',
          '骑马让我背疼。',
          '动词 -ing + 什么 + makes + 什么 + 怎么样',
          '“骑马”是主语，动词加 -ing。',
        ),
      ],
    },
    {
      rule: "spend time、be busy、be worth、can't help 后面也用动词 -ing。",
      wrong: 'I spent an hour to find my keys.',
      correct: 'I spent an hour finding my keys.',
      examples: ['busy cooking', 'worth seeing'],
      questions: [
        build(
          "I can't help {laughing/to laugh/laugh} at his jokes",
          '听到他的笑话，我忍不住笑。',
          "谁 + can't help + 动词 -ing + at + 什么",
          "can't help 意思是“忍不住”，后面用动词 -ing。",
        ),
        order(
          'this little museum is worth {visiting/to visit/visited} twice',
          '这座小博物馆值得参观两次。',
          '什么 + is worth + 动词 -ing + 几次',
          'be worth 后面用动词 -ing。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'The baby kept {throwing/to throw/throw} her spoon on the floor and laughing.',
      'keep 后面用动词 -ing，意思是“不停地做”。',
    ),
    fill(
      'Is anyone interested in {joining/join/to join} the school choir?',
      'in 是介词，后面的动词加 -ing。',
    ),
    fill(
      '{Climbing/Climb/Climbed} trees is what squirrels do best.',
      '“爬树”是主语，动词加 -ing。',
    ),
    fill(
      'Dad was busy {repairing/to repair/repair} the roof, so I made lunch.',
      'be busy 后面用动词 -ing。',
    ),
    choose(
      '— What shall we do this afternoon?\n— I suggest ___',
      [
        'going to the aquarium.',
        'to go to the aquarium.',
        'us going the aquarium.',
        'to going to the aquarium.',
      ],
      'suggest 后面用动词 -ing。',
    ),
    choose(
      '朋友帮你搬了家，你想感谢他：',
      [
        'Thanks for helping me move.',
        'Thanks for help me move.',
        'Thanks to help me move.',
        'Thanks for you help me move.',
      ],
      'for 是介词，后面的动词加 -ing。',
    ),
    choose(
      '你周末都在画画。哪一句对？',
      [
        'I spent the weekend painting.',
        'I spent the weekend to paint.',
        'I spent the weekend paint.',
        'I spent the weekend for paint.',
      ],
      'spend 加时间，后面用动词 -ing。',
    ),
    choose(
      "— Why don't you like camping?\n— I'm afraid of ___",
      ['sleeping outside.', 'sleep outside.', 'to sleep outside.', 'slept outside.'],
      'of 是介词，后面的动词加 -ing。',
    ),
  ],
};
