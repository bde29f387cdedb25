// Whether a text is Chinese as Chinese people write it.

const TRADITIONAL =
  /[們個說這來時會學對開關後書買賣車門問間東語話讀寫聽見親愛國園圖電腦機場長張馬魚鳥點熱無為與從兒幾過還進運動飛錢銀鐵飯館廳醫藥樂歡覺裡邊應該當發頭髮專業習慣義務華麗紅綠藍黃媽]/;
/** Short forms that Chinese writes in Latin letters too ("DVD", "T恤"). */
const LATIN_NAME = /^[A-Z]{1,5}$/;

/** What is wrong with a Chinese sentence. */
export function checkChineseSentence(text: string): string[] {
  const faults = checkChinese(text);
  if (!/[。！？…][”’」』）]?$/.test(text))
    faults.push('the translation needs 。！ or ？ at its end');
  return faults;
}

/** What is wrong with the Chinese meaning of a phrase. */
export function checkChineseGloss(text: string): string[] {
  const faults = checkChinese(text);
  if (/[。！？]$/.test(text)) faults.push('a meaning has no mark at its end');
  return faults;
}

function checkChinese(text: string): string[] {
  if (!/\p{Script=Han}/u.test(text)) return [`no Chinese: "${text}"`];
  const faults: string[] = [];
  // "7:30" and "3.5" are Chinese as well
  const marks = text.replace(/\d[:.]\d/g, '').match(/[,.?!:;"'()]/g);
  if (marks) faults.push(`Western marks in the Chinese: ${[...new Set(marks)].join(' ')}`);
  if (/\s/.test(text)) faults.push('a blank in the Chinese');
  const traditional = TRADITIONAL.exec(text);
  if (traditional) faults.push(`a traditional character: ${traditional[0]}`);
  const latin = (text.match(/[A-Za-z]+/g) ?? []).filter((word) => !LATIN_NAME.test(word));
  if (latin.length) faults.push(`not translated: ${latin.join(', ')}`);
  return faults;
}
