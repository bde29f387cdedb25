/*
 * Builds short dialogues for speaking practice, in English with a Chinese version of each line.
 * The texts are written without speakers: a helper hands out the two roles by position, starting
 * from the one that is named in the call. The finished items go into the exercise bank under
 * "dialogue_speaking".
 */
import type { DialogueLine, DialogueSpeakingItem } from '../exerciseOnlyTypes';

/**
 * Taken from the line type, so the roles here can't drift from those an item allows.
 */
type Role = DialogueLine['speaker'];

/** The two take turns, beginning with `first`. */
const write = (
  id: string,
  title: string,
  first: Role,
  lines: readonly (readonly [text: string, textCn: string])[],
): DialogueSpeakingItem => {
  const second: Role = first === 'ai' ? 'user' : 'ai';
  return {
    type: 'dialogue_speaking',
    id,
    title,
    lines: lines.map(([text, textCn], index) => ({
      speaker: index % 2 === 0 ? first : second,
      text,
      textCn,
    })),
  };
};

/**
 * The third argument decides which part the learner plays: in ds02 the user is the one who moved
 * in, in ds01 the guest who orders. A dialogue needs 4 or 5 lines to pass
 * findExerciseOnlyProblems, with 17 to 56 characters in English and 6 to 18 in Chinese, and a
 * title of 14 to 27. Text and translation sit in one pair, so they stay together when lines are
 * moved.
 */
export const dialogueSpeaking: readonly DialogueSpeakingItem[] = [
  write('ds01', 'Ordering Breakfast', 'ai', [
    ['Good morning! What would you like for breakfast?', '早上好！早餐想吃点什么？'],
    ['Two eggs and some toast, please.', '请给我两个鸡蛋和一些吐司。'],
    ['Would you like coffee or orange juice with that?', '要配咖啡还是橙汁？'],
    ['Orange juice, please, without ice.', '橙汁，谢谢，不加冰。'],
  ]),
  write('ds02', 'Meeting a New Neighbor', 'user', [
    ['Hi, I just moved in upstairs.', '你好，我刚搬到楼上。'],
    ['Welcome! Do you need help with those boxes?', '欢迎！这些箱子要帮忙搬吗？'],
    ["That's very kind. This one is heavy.", '你真好。这个挺沉的。'],
    ["No problem. What's in it, stones?", '没问题。里面装的是石头吗？'],
  ]),
  write('ds03', 'Looking for the Station', 'ai', [
    ['You look lost. Can I help you?', '你好像迷路了，要帮忙吗？'],
    ['Yes, please. Where is the train station?', '要的。请问火车站在哪儿？'],
    ['Go straight and turn left at the bank.', '直走，到银行左转。'],
    ['How long does it take on foot?', '走路要多久？'],
    ["About ten minutes. You can't miss it.", '十分钟左右，很好找。'],
  ]),
  write('ds04', 'Borrowing a Bicycle', 'user', [
    ['Can I borrow your bike this afternoon?', '今天下午能借你的自行车吗？'],
    ['Sure, but the brakes are a bit weak.', '行啊，不过刹车不太灵。'],
    ["Then I'll ride very slowly.", '那我就慢慢骑。'],
    ['Good. When will you bring it back?', '好。你什么时候还我？'],
    ['Before dinner, I promise.', '晚饭前，我保证。'],
  ]),
  write('ds05', 'A Call to the Dentist', 'ai', [
    ['City Dental Clinic, how can I help you?', '城市牙科诊所，有什么可以帮您？'],
    ["I'd like to see the dentist this week.", '我想这周看牙医。'],
    ['She has time on Thursday at three.', '她星期四下午三点有空。'],
    ['Thursday at three is perfect, thank you.', '星期四三点正好，谢谢。'],
  ]),
  write('ds06', 'Planning a Movie Night', 'user', [
    ['Do you want to watch a movie tonight?', '今晚想看电影吗？'],
    ['Yes, but nothing scary this time, please.', '想，不过这次别看吓人的。'],
    ["Don't worry. I picked a comedy.", '放心，我选了部喜剧。'],
    ["Perfect! I'll make the popcorn.", '太好了！我来做爆米花。'],
  ]),
  write('ds07', 'Checking In at a Hotel', 'ai', [
    ['Welcome! Do you have a reservation?', '欢迎光临！您有预订吗？'],
    ['Yes, a double room for two nights.', '有，一间双人房，住两晚。'],
    ["Here is your key. You're on the second floor.", '这是您的钥匙，房间在二楼。'],
    ['What time is breakfast tomorrow?', '明天早餐几点开始？'],
    ['From seven to ten, next to the garden.', '七点到十点，在花园旁边。'],
  ]),
  write('ds08', 'The Missing Homework', 'user', [
    ["I'm sorry, I can't show you my homework.", '对不起，我没法交作业。'],
    ['Did you leave it at home again?', '又忘在家里了吗？'],
    ['No, my little brother drew on it.', '不是，我弟弟在上面画画了。'],
    ['Then show me his drawing, please.', '那把他的画给我看看。'],
    ["It's a dinosaur. It's actually quite good.", '是只恐龙，画得还真不错。'],
  ]),
  write('ds09', 'Returning a Sweater', 'ai', [
    ['Hello, is there a problem with the sweater?', '您好，这件毛衣有什么问题吗？'],
    ["Yes, it's too tight. Can I return it?", '有，太紧了。可以退吗？'],
    ['Of course. Do you still have the receipt?', '当然。小票还在吗？'],
    ["Yes, it's right here in the bag.", '在，就在袋子里。'],
  ]),
  write('ds10', 'Late for Dinner', 'user', [
    ["Sorry I'm late. The traffic was terrible.", '抱歉来晚了，路上太堵了。'],
    ["Don't worry, we saved you some soup.", '没事，给你留了汤。'],
    ['It smells great. Who cooked it?', '闻着真香，谁做的？'],
    ['Dad did, so try a small spoon first.', '爸爸做的，先尝一小勺吧。'],
  ]),
];
