/**
 * Rewrites numbers, signs and units as a Chinese reader says them. The rules run one after
 * another, each on what the one before left, and a match changes only if a Chinese character or
 * mark stands beside it. Years and phone numbers are spelled out digit by digit; elsewhere the
 * digits stay and the signs around them become words.
 */
const DIGITS = '零一二三四五六七八九';
const CURRENCIES: Record<string, string> = {
  $: '美元',
  '£': '英镑',
  '€': '欧元',
  '¥': '元',
  '￥': '元',
};
/**
 * The pattern tries these in order, so "km/h" must stay before "km", which would also match in
 * front of a slash.
 */
const UNITS: Record<string, string> = {
  ...{ 'km/h': '公里每小时', km: '公里', cm: '厘米', mm: '毫米', m: '米', kg: '公斤', g: '克' },
  ...{ mg: '毫克', ml: '毫升', L: '升', '°C': '摄氏度', '℃': '摄氏度' },
};
const NUMBER = String.raw`\d[\d,]*(?:\.\d+)?`;

const digits = (text: string) =>
  [...text.replace(/\D/g, '')].map((it) => DIGITS[Number(it)]).join('');
/** On the phone a one is "yāo", as "yī" sounds like a seven. */
const phone = (text: string) => digits(text).replaceAll('一', '幺');

type Rule = [pattern: RegExp, say: (match: string, ...groups: string[]) => string];
/**
 * Order matters: "-5°C" becomes "零下5度" only because the rule for cold runs before the units.
 */
const RULES: Rule[] = [
  [/(?<!\d)(\d{4})(?=\s?年)/g, (_all, year) => digits(year!)],
  [/(?<![\d.])(?:\+?86[ -]?)?1[3-9]\d[ -]?\d{4}[ -]?\d{4}(?!\d)/g, phone],
  [/(?<![\d.])(?:0\d{2,3}[ -]?\d{7,8}|[48]00[ -]?\d{3}[ -]?\d{4})(?!\d)/g, phone],
  [/(?<=(?:电话|拨打|打|拨|号码|热线)[是为：:]?\s?)\d{3,8}(?!\d|\s?[个次元分])/g, phone],
  [
    /([01]?\d|2[0-4])[:：]([0-5]\d)(?!\d)/g,
    (_all, hour, minute) =>
      `${hour}点${minute === '00' ? '' : minute === '30' ? '半' : `${minute}分`}`,
  ],
  [new RegExp(`[-−](${NUMBER})\\s?(?:°C|℃|度)`, 'g'), (_all, degrees) => `零下${degrees}度`],
  [
    /(?<![\d/])(\d+)\/(\d+)(?![\d/])/g,
    (all, part, whole) => (Number(part) < Number(whole) ? `${whole}分之${part}` : all),
  ],
  [new RegExp(`(${NUMBER})\\s?[%％]`, 'g'), (_all, sum) => `百分之${sum}`],
  [
    new RegExp(`([$£€¥￥])\\s?(${NUMBER})([万亿]?)`, 'g'),
    (_all, sign, sum, scale) => `${sum}${scale}${CURRENCIES[sign!]}`,
  ],
  [
    new RegExp(`(${NUMBER})\\s?(${Object.keys(UNITS).join('|')})(?![A-Za-z])`, 'g'),
    (_all, sum, unit) => sum! + UNITS[unit!],
  ],
  [/(?<=\d),(?=\d{3})/g, () => ''],
  [/(\d)\s?[-–~～]\s?(\d+)/g, (_all, from, to) => `${from}到${to}`],
];

const CHINESE = /[\p{Script=Han}，。！？；：、“”（）《》]/u;

/** Numbers and signs as a Chinese reader says them, where they stand beside Chinese. */
export const wordChinese = (text: string): string =>
  RULES.reduce(
    (so, [pattern, say]) =>
      so.replace(pattern, (match, ...found) => {
        // Groups come first and are text or undefined, so the first number is the position of the
        // match.
        const at = found.find((it): it is number => typeof it === 'number')!;
        const before = so.slice(0, at).trimEnd().at(-1) ?? '';
        const after = so.slice(at + match.length).trimStart()[0] ?? '';
        // Thus "50%" changes in "占50%" but stays in "up 50% today".
        return CHINESE.test(before) || CHINESE.test(after)
          ? say(match, ...(found as string[]))
          : match;
      }),
    text,
  );
