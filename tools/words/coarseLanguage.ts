// What a child should not read, in Chinese and English: sexual acts and parts named for themselves, insults, slurs.
// Plain and medical words stay: "性别", "胸部", "避孕", "怀孕", "breast", "sex".

const CHINESE = new RegExp(
  [
    '性交|交媾|交合|相奸|鸡奸|通奸|奸夫|奸妇|诱奸|乱伦|做爱|性爱|性行为|性高潮|性冲动|性虐|手淫|自慰|勃起|阳具',
    '阴茎|阴道|阴户|阴部|阴蒂|阴唇|阴囊|(?<!面)包皮|处女膜|精液|奶头|奶子|乳沟|避孕套',
    '性感(?!冒)|性欲|肉欲|情欲|色欲|淫|好色|酒色|色情|春药|春情|摧欲|猥亵|风骚|裸女|半裸|浪荡|荡妇|拉皮条',
    '玩女人|玩弄(?:女|异)性|追求女性者|女色|勾引|调戏|卖弄风情|卖俏|挑逗|纵欲|风流韵事|放荡的少妇|诱惑男人',
    '妓|嫖|娼|婊|贱货|老处女|悍妇|泼妇|情妇|情夫|偷情|私通|戴绿帽|私生(?!活)',
    '(?<!马)屁(?!股)|屎|屌|肏|他妈的|狗娘|混蛋|王八|杂种|畜生|白痴|低能|弱智|蠢货|饭桶|(?<!书)呆子',
    '黑鬼|洋鬼|鬼子|贱民|(?:中国|乡巴|美国|日本|墨西哥)佬|乡巴佬|半血统',
  ].join('|'),
);
const ENGLISH = new RegExp(
  `\\b(?:${[
    'sexually (?:attract|excit|arous|explicit|unfaithful|unrestrain)\\w*|sexual (?:act|activit|intercourse|desire|pleasure|appeal|gratification|partner|impropriety|urge)\\w*',
    'sexual (?:relationships?|love|interest)|womani[sz](?:e|es|ed|ers?|ing)|coquett\\w*|philander\\w*|lecher\\w*|nymphet\\w*|seductress\\w*|temptress\\w*',
    'sex-appeal|sexy|have sex|having sex|had sex|copulat\\w*|masturbat\\w*|fornicat\\w*|coit\\w*|orgasm\\w*',
    'sodom\\w*|adulter(?:y|er|ess|ous)|incest\\w*|ejaculat\\w*|erotic\\w*|porn\\w*|lewd\\w*|lascivious\\w*|lustful',
    'penis\\w*|vagina\\w*|vulva\\w*|clitor\\w*|scrot\\w*|testicle\\w*|nipple\\w*|anus|condoms?|aphrodisiac\\w*',
    'prostitut\\w*|whor(?:es?|ed|ing)|slut\\w*|harlots?|brothels?|seductive (?:\\w+ )?woman|striptease\\w*|street names? for',
    'fuck\\w*|shit(?:s|ty|heads?)?|bitch\\w*|bastard\\w*|arseholes?|assholes?|cunts?|farts?|farting|turds?|crap',
    'niggers?|negro\\w*|negress\\w*|kikes?|wetbacks?|caucasian\\w*|caucasoid|mongoloid',
    'ethnic slurs?|offensive terms?|disparaging terms?|terms of abuse|(?:\\w+ )?despicable or|stupid (?:\\w+ )?(?:person|fool)|morons?',
  ].join('|')})\\b`,
  'i',
);

/** The coarse words of a text, Chinese or English. */
export const findCoarse = (text: string): string | null =>
  CHINESE.exec(text)?.[0] ?? ENGLISH.exec(text)?.[0] ?? null;
