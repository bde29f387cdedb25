// American pronunciation: ARPAbet → IPA as learners' dictionaries write it.

// prettier-ignore
const VOWELS: Record<string, string> = {
  AA: 'ɑː', AE: 'æ', AH: 'ʌ', AO: 'ɔː', AW: 'aʊ', AY: 'aɪ', EH: 'e', ER: 'ɜːr', EY: 'eɪ', IH: 'ɪ',
  IY: 'iː', OW: 'oʊ', OY: 'ɔɪ', UH: 'ʊ', UW: 'uː',
};
const WEAK_VOWELS: Record<string, string> = { AH: 'ə', ER: 'ər', IY: 'i', UW: 'u' };
// prettier-ignore
const CONSONANTS: Record<string, string> = {
  B: 'b', CH: 'tʃ', D: 'd', DH: 'ð', F: 'f', G: 'ɡ', HH: 'h', JH: 'dʒ', K: 'k', L: 'l', M: 'm', N: 'n',
  NG: 'ŋ', P: 'p', R: 'r', S: 's', SH: 'ʃ', T: 't', TH: 'θ', V: 'v', W: 'w', Y: 'j', Z: 'z', ZH: 'ʒ',
};
/** Consonants that can begin a syllable. */
const ONSETS = new Set(
  `P B T D K G CH JH F V TH DH S Z SH HH M N L R W Y ZH P-L P-R P-Y B-L B-R B-Y T-R T-W D-R D-W K-L K-R K-W K-Y
  G-L G-R G-W F-L F-R F-Y TH-R TH-W SH-R S-P S-T S-K S-M S-N S-L S-W S-F HH-Y HH-W M-Y N-Y V-Y
  S-P-L S-P-R S-P-Y S-T-R S-K-R S-K-W S-K-Y`.split(/\s+/),
);

const isVowel = (symbol: string | undefined) => /\d$/.test(symbol ?? '');

export function arpabetToIpa(raw: readonly string[]): string {
  // "arrange" is said a-range, "which" without an h
  const symbols = raw.flatMap((symbol, i) => {
    if (symbol === 'ER0' && isVowel(raw[i + 1])) return ['AH0', 'R'];
    return symbol === 'HH' && raw[i + 1] === 'W' ? [] : [symbol];
  });
  const vowels = symbols.flatMap((symbol, i) => (isVowel(symbol) ? [i] : []));
  const primary = vowels.findLastIndex((i) => symbols[i]!.endsWith('1'));
  const marks = placeStressMarks(symbols, vowels, primary);
  const ipa = symbols.map((symbol, i) => {
    const name = symbol.replace(/\d$/, '');
    // an open final or prevocalic [iː], [uː] after the main stress is weak too ("library", "actually")
    const isOpen = i === symbols.length - 1 || isVowel(symbols[i + 1]);
    const isWeak =
      symbol.endsWith('0') || (/^(IY|UW)2$/.test(symbol) && i > vowels[primary]! && isOpen);
    const weak = isWeak ? WEAK_VOWELS[name] : undefined;
    return (marks.get(i) ?? '') + (weak ?? VOWELS[name] ?? CONSONANTS[name]);
  });
  return ipa.join('').replace(/əwə/g, 'uə');
}

/** Position → mark: it stands before the whole onset of its syllable. */
function placeStressMarks(
  symbols: readonly string[],
  vowels: readonly number[],
  primary: number,
): Map<number, string> {
  const marks = new Map<number, string>();
  vowels.forEach((at, n) => {
    const vowel = symbols[at]!;
    if (vowels.length < 2 || vowel.endsWith('0') || n > primary) return;
    // a weak in- or re- right before the main stress carries no stress of its own
    const isWeakPrefix = /^(IH|IY|AH)/.test(vowel) && !/^AH[12]/.test(vowel);
    if (n + 1 === primary && n === 0 && isWeakPrefix) return;
    let start = at;
    const floor = n === 0 ? 0 : vowels[n - 1]! + 1;
    while (start > floor && (n === 0 || ONSETS.has(symbols.slice(start - 1, at).join('-'))))
      start--;
    marks.set(start, n === primary ? 'ˈ' : 'ˌ');
  });
  return marks;
}
