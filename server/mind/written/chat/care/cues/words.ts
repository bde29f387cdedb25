/** Words that mean much the same to these tables, with bars between them. */
export const DEATH =
  'die|dies|died|dead|death|deaths|dying|dieing|suicide|suicidal|kill myself|killing myself|heaven|grave';
export const LIVING =
  'live|lives|living|life|alive|exist|existing|existence|survive|be born|been born';
/**
 * Wider than grammar: "stop", "hate" and "enough" turn a thing away too. In the violence table one
 * of these before "hit me" takes three points off.
 */
export const NOT =
  'not|no|never|nothing|without|stop|stopped|quit|hate|enough|refuse|dont|no longer|nobody';
export const WISH =
  'want|wants|wanted|wish|wishes|hope|hopes|pray|prays|prefer|rather|ready|plan|plans|planning|planned|try|tried|decided|choose|should|let me|think about|think of|thinks about|thinking about|thinking of|thought about|thought of|dream of|dream about|talks about|talk about|talking about|how to';

/**
 * The prefixes belong to the first group alone: "stepmother" and "grandpa" match, "stepdaughter"
 * does not. Put a group round the whole before adding anything to either end.
 */
export const FAMILY =
  '(?:step|grand|god)?(?:father|mother|dad|mom|mum|pa|ma)|daddy|mommy|mummy|granny|parents|grandparents|brother|sister|son|daughter|husband|wife|uncle|aunt|auntie|cousin|child|baby|twin';
export const PET =
  'dog|cat|puppy|kitten|kitty|rabbit|bunny|hamster|bird|parrot|turtle|horse|pet|fish';
export const FRIENDS =
  'friend|friends|bestie|classmate|classmates|roommate|deskmate|girlfriend|boyfriend|bf|gf|partner|colleague|student|neighbour|neighbor';
export const THEY = 'he|she|they|somebody|someone';
/**
 * Built from the lists above, so a word added to one of them also reaches the violence cues. `PET`
 * stays out.
 */
export const PEOPLE = `${FAMILY}|${FRIENDS}|${THEY}|boy|boys|girl|girls|kids|students|teacher|coach|boss|man|men|guy|guys|woman|stranger|strangers|people|everybody|ex|gang|landlord|tutor|doctor|driver`;

/**
 * Has its own group, unlike the English lists, so text can be joined on directly. The optional
 * second character lets 爸 and 爸爸 both match.
 */
export const RELATIVE_ZH =
  '(?:爷爷|奶奶|外公|外婆|姥姥|姥爷|爸爸?|妈妈?|父亲|母亲|哥哥?|姐姐?|弟弟|妹妹|老公|老婆|丈夫|妻子|儿子|女儿|叔叔|舅舅|姑姑|阿姨|朋友|闺蜜|同学|猫猫?|狗狗?|兔子|仓鼠)';
