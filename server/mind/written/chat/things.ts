/*
 * Finds the everyday things a learner mentions and builds replies that name them again. The word
 * lists are unpacked once, when the module loads, into a map from lower-case English to a thing
 * with its Chinese and its topic. findThings looks up the words of a text there; echo takes one
 * result together with the same text to see whose thing it was, and fillThing puts a thing into
 * prepared lines. The map is the only shared data and nothing here changes it after loading, so
 * the calls don't depend on each other.
 */
import { capitalize } from '../../../capitalize';
import { findWord } from '../../../dictionary';
import { articleFor } from '../grammar/nouns';
import type { Line } from './line';

/** What learners talk about, by topic: "noodles 面条". A partner who hears one of them can name it again. */
const THINGS = {
  food: 'noodles 面条,rice 米饭,dumplings 饺子,dumpling 饺子,hot pot 火锅,hotpot 火锅,pizza 比萨,hamburger 汉堡,hamburgers 汉堡,burger 汉堡,burgers 汉堡,sandwich 三明治,sandwiches 三明治,bread 面包,egg 鸡蛋,eggs 鸡蛋,chicken 鸡肉,beef 牛肉,pork 猪肉,fish 鱼,tofu 豆腐,soup 汤,vegetables 蔬菜,fruit 水果,apple 苹果,apples 苹果,bananas 香蕉,banana 香蕉,oranges 橙子,strawberries 草莓,watermelon 西瓜,grapes 葡萄,mango 芒果,cake 蛋糕,cakes 蛋糕,cookies 饼干,chocolate 巧克力,candy 糖果,sweets 糖果,ice cream 冰淇淋,barbecue 烧烤,porridge 粥,steamed buns 包子,baozi 包子,jiaozi 饺子,tomatoes 西红柿,potatoes 土豆,chips 薯条,french fries 薯条,sushi 寿司,salad 沙拉,steak 牛排,seafood 海鲜,spicy food 辣的食物,Sichuan food 川菜,Chinese food 中国菜,breakfast 早餐,lunch 午餐,dinner 晚餐,supper 晚餐,mooncakes 月饼,zongzi 粽子,tangyuan 汤圆,mapo tofu 麻婆豆腐,fried rice 炒饭',
  drinks:
    'tea 茶,green tea 绿茶,milk tea 奶茶,bubble tea 珍珠奶茶,coffee 咖啡,milk 牛奶,juice 果汁,orange juice 橙汁,water 水,cola 可乐,coke 可乐,soda 汽水,beer 啤酒,wine 葡萄酒,hot chocolate 热巧克力',
  animals:
    'cat 猫,cats 猫,dog 狗,dogs 狗,puppy 小狗,kitten 小猫,rabbit 兔子,rabbits 兔子,hamster 仓鼠,bird 鸟,birds 鸟,parrot 鹦鹉,turtle 乌龟,tortoise 乌龟,goldfish 金鱼,panda 熊猫,pandas 熊猫,tiger 老虎,tigers 老虎,lion 狮子,lions 狮子,monkey 猴子,monkeys 猴子,elephant 大象,elephants 大象,horse 马,horses 马,cow 奶牛,pig 猪,sheep 羊,duck 鸭子,ducks 鸭子,snake 蛇,snakes 蛇,dinosaurs 恐龙,dinosaur 恐龙,whale 鲸鱼,dolphin 海豚,penguin 企鹅,fox 狐狸,zoo 动物园,pet 宠物,pets 宠物,animals 动物,butterfly 蝴蝶,spider 蜘蛛',
  family:
    'mother 妈妈,mom 妈妈,mum 妈妈,father 爸爸,dad 爸爸,brother 兄弟,sister 姐妹,grandmother 奶奶,grandma 奶奶,grandfather 爷爷,grandpa 爷爷,parents 父母,family 家人,uncle 叔叔,aunt 阿姨,cousin 表亲,cousins 表亲,baby 宝宝,son 儿子,daughter 女儿,wife 妻子,husband 丈夫,children 孩子,kids 孩子,grandparents 祖父母',
  friends:
    'friend 朋友,friends 朋友,best friend 最好的朋友,classmate 同学,classmates 同学,neighbour 邻居,neighbor 邻居,party 聚会',
  school:
    'student 学生,students 学生,school 学校,homework 作业,exam 考试,exams 考试,test 考试,tests 考试,math 数学,maths 数学,science 科学课,history 历史,physics 物理,chemistry 化学,biology 生物,PE 体育课,teacher 老师,teachers 老师,class 课,classes 课,lessons 课,university 大学,college 大学,middle school 中学,primary school 小学,high school 高中,kindergarten 幼儿园,classroom 教室',
  work: 'work 工作,job 工作,office 办公室,boss 老板,colleagues 同事,colleague 同事,company 公司,meeting 会议,meetings 会议,project 项目,overtime 加班,interview 面试,business 生意,customers 顾客',
  weather:
    'raining 下雨,snowing 下雪,sunny 晴天,cloudy 多云,windy 大风,rain 雨,snow 雪,wind 风,sun 太阳,weather 天气,umbrella 雨伞,typhoon 台风,spring 春天,summer 夏天,autumn 秋天,winter 冬天',
  sport:
    'football 足球,soccer 足球,basketball 篮球,badminton 羽毛球,table tennis 乒乓球,ping pong 乒乓球,ping-pong 乒乓球,tennis 网球,volleyball 排球,swimming 游泳,running 跑步,yoga 瑜伽,cycling 骑车,hiking 徒步,skiing 滑雪,skating 滑冰,skateboarding 滑板,skateboard 滑板,dancing 跳舞,gym 健身房,kung fu 功夫,taekwondo 跆拳道,exercise 锻炼,jump rope 跳绳,climbing 攀岩,sports 运动',
  music:
    'music 音乐,song 歌,songs 歌,piano 钢琴,guitar 吉他,violin 小提琴,drums 鼓,erhu 二胡,guzheng 古筝,flute 笛子,singing 唱歌,concert 音乐会,rock 摇滚乐,rap 说唱,pop music 流行音乐,rock music 摇滚乐,classical music 古典音乐,band 乐队,choir 合唱团,karaoke 卡拉OK',
  films:
    'film 电影,films 电影,movie 电影,movies 电影,cartoon 动画片,cartoons 动画片,TV 电视,TV series 电视剧,cinema 电影院,comedy 喜剧片,comedies 喜剧片,horror films 恐怖片,anime 动漫,videos 视频,actor 演员',
  books:
    'book 书,books 书,novel 小说,novels 小说,comics 漫画,comic books 漫画书,story 故事,stories 故事,library 图书馆,reading 阅读,poems 诗,poem 诗,magazine 杂志,science fiction 科幻小说,Journey to the West 《西游记》,fairy tales 童话',
  games:
    'games 游戏,computer games 电脑游戏,video games 电子游戏,game 游戏,chess 象棋,Lego 乐高,board games 桌游,cards 纸牌,toys 玩具,toy 玩具,puzzles 拼图,hide and seek 捉迷藏,Minecraft 《我的世界》',
  travel:
    'Beijing 北京,Shanghai 上海,Guangzhou 广州,Shenzhen 深圳,Chengdu 成都,Chongqing 重庆,Hangzhou 杭州,Nanjing 南京,Wuhan 武汉,Xiamen 厦门,Harbin 哈尔滨,Hong Kong 香港,Yunnan 云南,Tibet 西藏,Hainan 海南,Sanya 三亚,Japan 日本,Thailand 泰国,England 英国,London 伦敦,America 美国,New York 纽约,Paris 巴黎,France 法国,Italy 意大利,Australia 澳大利亚,Canada 加拿大,the Great Wall 长城,beach 海边,sea 大海,mountains 大山,mountain 山,trip 旅行,holiday 假期,vacation 假期,plane 飞机,train 火车,hotel 酒店,museum 博物馆',
  home: 'home 家,house 房子,flat 公寓,apartment 公寓,room 房间,bedroom 卧室,kitchen 厨房,garden 花园,city 城市,village 村子,town 小镇,bed 床',
  art: 'drawing 画画,painting 画画,pictures 画,picture 画,calligraphy 书法,photography 摄影,photos 照片,photo 照片,paper cutting 剪纸,origami 折纸,cooking 做饭,baking 烘焙,gardening 园艺,handicrafts 手工,flowers 花,flower 花,plants 植物',
  sleep: 'sleep 睡觉,dream 梦,alarm clock 闹钟,nap 午觉',
  health:
    'cold 感冒,fever 发烧,headache 头疼,stomachache 肚子疼,toothache 牙疼,doctor 医生,hospital 医院,medicine 药,cough 咳嗽,sore throat 嗓子疼,dentist 牙医',
  clothes:
    'clothes 衣服,dress 裙子,shoes 鞋子,skirt 裙子,shirt 衬衫,t-shirt T恤,jeans 牛仔裤,jacket 外套,coat 大衣,hat 帽子,bag 包,shopping 购物,supermarket 超市,shopping mall 商场,mall 商场,present 礼物,gift 礼物',
  festivals:
    'birthday 生日,Spring Festival 春节,Chinese New Year 春节,the Mid-Autumn Festival 中秋节,the Dragon Boat Festival 端午节,Christmas 圣诞节,red envelopes 红包,red envelope 红包,fireworks 烟花,lanterns 灯笼,National Day 国庆节,new year 新年,weekend 周末',
  future:
    'scientist 科学家,astronaut 宇航员,engineer 工程师,writer 作家,singer 歌手,artist 艺术家,pilot 飞行员,police officer 警察,policeman 警察,nurse 护士,designer 设计师,programmer 程序员,chef 厨师,vet 兽医,lawyer 律师,player 运动员',
  english:
    'English 英语,grammar 语法,vocabulary 词汇,words 单词,pronunciation 发音,listening 听力,speaking 口语,writing 写作,spelling 拼写',
  tech: 'phone 手机,computer 电脑,robot 机器人,robots 机器人,internet 网络,app 应用,ai 人工智能,code 代码,coding 编程,programming 编程',
} as const;

/**
 * Follows the keys of THINGS, so a new list there adds its topic here by itself.
 */
export type Topic = keyof typeof THINGS;

/**
 * findThings can hand out the very objects held in ALL, so a caller that writes to a field changes
 * it for later lookups too.
 */
export interface Thing {
  /**
   * Keeps the capitals of the list and its "the", as in "the Great Wall", because this form is
   * shown to the learner.
   */
  en: string;
  zh: string;
  topic: Topic;
}

/**
 * A key listed twice would take the value of the later item but keep the place of the earlier one,
 * which matters to the search by Chinese.
 */
const ALL: ReadonlyMap<string, Thing> = new Map(
  (Object.keys(THINGS) as Topic[]).flatMap((topic) =>
    THINGS[topic].split(',').map((item): [string, Thing] => {
      // The last space is the border, as the English may contain spaces and the Chinese must not:
      // "hot pot 火锅" splits at index 7 into "hot pot" and "火锅".
      const space = item.lastIndexOf(' ');
      const [en, zh] = [item.slice(0, space), item.slice(space + 1)];
      // "Great Wall" is found with and without its article.
      return [en.toLowerCase().replace(/^the /, ''), { en, zh, topic }];
    }),
  ),
);

/** "饺子" gives dumplings: the first with that meaning. */
export const findThingInChinese = (zh: string): Thing | undefined =>
  [...ALL.values()].find((thing) => thing.zh === zh);

/**
 * The most words looked up together as one phrase; "dragon boat festival" needs all three.
 */
const LONGEST = 3;

const findThing = (text: string): Thing | undefined => {
  // The exact form goes first, so "noodles" finds its own entry and is not cut down to "noodle".
  const thing = ALL.get(text);
  if (thing || !text.endsWith('s')) return thing;
  const single = ALL.get(text.slice(0, -1));
  // Returns a copy, so the entry in ALL stays singular: "guitars" is not listed, "guitar" is, and
  // the result has en "guitars" with 吉他. The s is added to single.en because the looked-up text
  // has lost its capitals.
  return single && { ...single, en: `${single.en}s` };
};

/** Every thing the text names, in its order; "hot pot" rather than "pot". */
export function findThings(text: string): Thing[] {
  // Hyphens and apostrophes stay inside a word, as "t-shirt" needs, while digits, punctuation and
  // Chinese fall away. If no word is left, match gives null and the result is an empty list.
  const words = text.toLowerCase().match(/[a-z'-]+/g) ?? [];
  const found: Thing[] = [];
  for (let at = 0; at < words.length; at += 1) {
    // Counts down from the longest phrase, or "milk tea" would be found as plain milk.
    for (let length = LONGEST; length > 0; length -= 1) {
      const thing = findThing(words.slice(at, at + length).join(' '));
      if (!thing) continue;
      found.push(thing);
      at += length - 1;
      break;
    }
  }
  return found;
}

/**
 * Keyed by the learner's word and answered from the partner's side, so "my" turns into "your".
 * Articles have an empty Chinese part, as nothing is said for them there.
 */
const OWNERS: Readonly<Record<string, readonly [en: string, zh: string]>> = {
  my: ['your', '你的'],
  our: ['your', '你们的'],
  the: ['the', ''],
  a: ['a', ''],
  an: ['an', ''],
  his: ['his', '他的'],
  her: ['her', '她的'],
};

/** The thing named again, as one does while thinking: "Your grandma!" */
export function echo({ en, zh, topic }: Thing, text: string): Line {
  // Without its article the name can follow an owner; "the Great Wall" would otherwise come out as
  // "the the Great Wall".
  const bare = en.replace(/^the /, '');
  // The text has to be the one the thing was found in. If the name occurs twice, the first place
  // counts.
  const place = text.toLowerCase().indexOf(bare.toLowerCase());
  const before = /([a-z]+)(?: \w+)? $/i.exec(text.slice(0, place))?.[1]?.toLowerCase() ?? '';
  const direct = /([a-z]+) $/i.exec(text.slice(0, place))?.[1]?.toLowerCase() ?? '';
  // "A maths test" is no "a maths".
  const next = /^ ([a-z]+)/i.exec(text.slice(place + bare.length))?.[1] ?? '';
  // The article then belongs to the noun that follows, so the thing is named without an owner.
  // Only the first meaning in the dictionary counts.
  const isPartOfName = /^an?$/.test(direct) && findWord(next)?.entry.meanings[0]?.pos === 'n.';
  // The nearest word wins, then the one before it. If neither is an owner, both parts stay empty
  // and the thing is named alone.
  const [owner, zhOwner] = isPartOfName ? ['', ''] : (OWNERS[direct] ?? OWNERS[before] ?? ['', '']);
  // The article is chosen afresh for the bare name, since an adjective may have dropped out: "an
  // old cat" must not lead to "an cat".
  const article = /^an?$/.test(owner) ? articleFor(bare) : owner;
  // Chinese drops 的 between a person and their family: "my grandma" gives 你奶奶, while "my cat"
  // gives 你的猫.
  const isFamily = topic === 'family' && zhOwner !== '';
  return [
    `${capitalize(owner ? `${article} ${bare}` : en)}!`,
    `${isFamily ? zhOwner.replace('的', '') : zhOwner}${zh}！`,
  ];
}

/** The lines with their {thing} put in; without a thing only those that need none. */
export const fillThing = (lines: readonly Line[], thing: Thing | undefined): Line[] =>
  lines.flatMap(([en, zh]): Line[] => {
    // Only the English side is tested, so a mark in the Chinese needs its partner there. The i
    // flag also catches {Thing}, the form for the start of a sentence.
    if (!/\{thing\}/i.test(en)) return [[en, zh]];
    // An empty array makes flatMap drop the line, so the result is empty when all lines need a
    // thing and there is none.
    if (!thing) return [];
    return [
      [
        en.replace('{thing}', thing.en).replace('{Thing}', capitalize(thing.en)),
        zh.replace('{thing}', thing.zh),
      ],
    ];
  });
