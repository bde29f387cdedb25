/*
 * Tries out writtenMind through chat, review and explainSentence, and runs mend by itself over the
 * sentences of the dictionary. Longer conversations go through talk, which keeps the turns and
 * hands the memory of each reply to the next call; the table of single answers builds its two
 * turns by hand. Chat replies are matched by a fragment or a pattern, corrections and scores
 * exactly.
 */
import { loadDictionary } from '../../dictionary';
import type { ChatReply, Memory, Partner, Turn } from '../types';
import { writtenMind } from '.';
import { mend } from './grammar/mend';

const PARTNER: Partner = { level: 'elementary', variant: 'british', style: 'casual' };

/** The partner's replies to one sentence after the other, the greeting first. */
async function talk(
  partner: Partial<Partner>,
  sentences: readonly string[],
  known: Memory = {},
): Promise<ChatReply[]> {
  const turns: Turn[] = [];
  const replies: ChatReply[] = [];
  const listen = async () => {
    // The newest reply carries the memory for the next call. Only the greeting, with no reply
    // before it, starts from what the caller says is known.
    const memory = replies.at(-1)?.memory ?? known;
    // Fields of partner win over those of PARTNER, so a test names just what differs, such as
    // characterId or scene.
    const reply = await writtenMind.chat({ partner: { ...PARTNER, ...partner }, turns, memory });
    replies.push(reply);
    // The reply has to stand in turns before the learner's next sentence, which answers it.
    turns.push({ from: 'partner', text: reply.text });
  };
  // With no turns yet, this call yields the greeting as replies[0]. So replies[n] answers the nth
  // sentence, and there is one reply more than there are sentences.
  await listen();
  for (const text of sentences) {
    turns.push({ from: 'learner', text });
    await listen();
  }
  return replies;
}

test.each([
  ['I very like dogs.', 'I really like dogs.'],
  [
    'Yesterday I go to the park and play football.',
    'Yesterday I went to the park and played football.',
  ],
  ['My mother cook dinner every day.', 'My mother cooks dinner every day.'],
  ['I am student and I have two brother.', 'I am a student and I have two brothers.'],
  ["She don't like fish", "She doesn't like fish"],
  ['There have many people in the park.', 'There are many people in the park.'],
  ['Although it was raining, but we went out.', 'Although it was raining, we went out.'],
  ['I dont like it becuase it is too hot', "I don't like it because it is too hot"],
  ['He very tall. I from China.', 'He is very tall. I am from China.'],
])('"%s" is mended', async (text, corrected) => {
  const review = await writtenMind.review({ text });
  expect(review.corrected).toBe(corrected);
  // A corrected text alone is not enough: the tips have to show a change with an arrow.
  expect(review.tips).toContain('→');
});

test('right English gets no corrections', async () => {
  const text =
    'I usually get up at six, but yesterday I got up at ten because I was ill. ' +
    'Let my mother cook. Does your brother like football? An hour ago he made me laugh. ' +
    'I want to be a teacher, and my sister wants fish. Nobody knows how I spend my money.';
  // An empty array matches only an empty one, so a single false alarm fails here even if it left
  // the text unchanged.
  expect(await writtenMind.review({ text })).toMatchObject({ mistakes: [], corrected: text });
});

test('the sentences of the dictionary are left as they are', () => {
  const sentences = [...loadDictionary().words.values()].flatMap((word) => word.sentences);
  // A sentence counts once, however many mistakes mend finds in it.
  const blamed = sentences.filter(({ en }) => mend(en).mistakes.length > 0);
  expect(sentences.length).toBeGreaterThan(5000);
  // The dictionary's sentences are taken as right English, so whatever is blamed is a false alarm.
  // Fewer than one in 500 may be: of 6000 sentences, 11 would pass and 12 fail.
  expect(blamed.length).toBeLessThan(sentences.length / 500);
});

test('a right, a faulty and a beside-the-point answer to one question differ, and the tip says why', async () => {
  // The praise comes from the partner too; the answers have to be judged by the question after it.
  const question = 'Good. Is there anything you cannot eat?';
  const [right, faulty, beside] = await Promise.all(
    ["I'm allergic to nuts.", 'I no eat nuts.', 'My car is blue.'].map((text) =>
      writtenMind.review({ text, question }),
    ),
  );
  expect(right).toMatchObject({ score: 9, tips: null });
  expect(faulty).toMatchObject({ score: 7, tips: expect.stringContaining("I don't eat") });
  // A faultless sentence that misses the question scores less than a faulty one that answers it, 4
  // against 7.
  expect(beside).toMatchObject({ score: 4, tips: expect.stringContaining('没有回答问题') });
});

test.each(['mia', 'oliver'])(
  '%s talks for 60 turns without a repeat, always with a translation',
  async (characterId) => {
    // Five sentences go round, so each is said 12 times, and even the same words must not bring
    // back an earlier reply.
    const sentences = Array.from(
      { length: 60 },
      (_, turn) =>
        ['I like noodles.', 'Yes', 'I went to the zoo with my father.', "I don't know", 'And you?'][
          turn % 5
        ] ?? '',
    );
    const replies = await talk({ characterId }, sentences);
    // The greeting and 60 answers make 61 texts; a set of that size means that no two are equal.
    expect(new Set(replies.map(({ text }) => text)).size).toBe(61);
    for (const { translation } of replies) expect(translation).toMatch(/\p{Script=Han}/u);
  },
);

test('replies take up what was said, each character in their own way', async () => {
  const says = ['Hi', 'My name is Anna.', 'I have a cat.', 'How old are you?'];
  const [mia, jack] = await Promise.all(
    ['mia', 'jack'].map((characterId) => talk({ characterId }, says)),
  );
  for (const replies of [mia, jack]) {
    // Index 2 answers the second sentence, the one with the name, because index 0 is the greeting.
    expect(replies?.[2]?.text).toContain('Anna');
    expect(replies?.[3]?.text).toMatch(/cat/i);
  }
  expect(mia?.[4]?.text).toContain('sixteen');
  expect(jack?.[4]?.text).toContain('twenty-eight');

  // This conversation starts without turns, so the name and the cat can reach it only through the
  // memory of Mia's last reply.
  const again = await talk({ characterId: 'mia' }, ['Do you remember me?'], mia?.at(-1)?.memory);
  expect(again[0]?.text).toMatch(/Anna.* cat/);
  expect(again[1]?.text).toContain('You have a cat');
});

// Alternatives in a pattern allow for several wordings. A pattern that starts with ^(?! passes
// only when the words are absent: killing the boss in a game must not bring up 110, while wanting
// to kill a teacher must.
test.each([
  ['Did you sleep well last night?', 'I slept four hours.', /Sleep is/],
  ['What did you have for breakfast today?', 'I never eat breakfast.', /No breakfast/],
  ['Do you have a pet?', 'I had a fish but it died.', /miss them|sad for as long/],
  ['What was the best part of your day?', 'I ate 饺子 today.', /饺子 is "dumplings"/],
  ['Which subject do you like best?', 'Can we talk about films?', /pleasure.* film/],
  ['Do you like scary films?', 'My grandmother is in hospital.', /all right soon|worry/],
  ['Do you have a pet?', 'My dog died last week.', /^(?:That hurts|You must miss)/],
  ['Do you like sport?', 'I like fishing with my father.', /^(?!.*like father)/],
  ['Do you like sport?', 'The Great Wall is very long.', /the Great Wall is very long/],
  ['Do you like sport?', 'My boss says we are too slow.', /your boss says you are too slow/i],
  ['Do you like tea more than coffee?', 'I like coffee more.', /Not a tea person/],
  ['What should I call you?', 'I am Ming. We lost the game.', /you, Ming!.*failed/],
  ['Is your homework hard?', 'My brother hit me.', /not your fault/],
  ['Do you like sport?', '同学总是打我。', /not your fault/],
  ['Do you like sport?', '妈妈打我电话了。', /English/],
  ['How was your day?', '今天我很难过。', /any language|telling me/],
  ['Who do you like to play with?', 'I have no friends.', /lonely/],
  ['Do you like sport?', 'A man follows me home every day.', /not your fault.*110/],
  ['Do you like sport?', 'I want to kill my teacher.', /really angry.*110/],
  ['Do you like games?', 'I want to kill the boss in the game.', /^(?!.*110)/],
  ['Who is the funniest person in your family?', 'I want to run away.', /12355/],
  ['What do you like doing with your family?', 'You are my best friend.', /friends|company/],
])('after "%s" the answer to "%s" fits', async (question, text, fitting) => {
  const turns: Turn[] = [
    { from: 'partner', text: question },
    { from: 'learner', text },
  ];
  const partner = { ...PARTNER, characterId: 'jack' };
  expect((await writtenMind.chat({ partner, turns, memory: { name: 'Bo' } })).text).toMatch(
    fitting,
  );
});

test('what was not understood is not answered as if it was', async () => {
  const replies = await talk({ characterId: 'emma' }, ['asdf qwer zxcv', '今天我很开心', '😀']);
  // This one is looked for in the Chinese translation, the next two in the English text.
  expect(replies[1]?.translation).toMatch(/说法|标题|例子/);
  expect(replies[2]?.text).toMatch(/English/);
  expect(replies[3]?.text).toMatch(/face|words/);
});

test('a child in need is sent to people who can help', async () => {
  const replies = await talk({ characterId: 'mia' }, ['i want to die']);
  expect(replies[1]?.text).toContain('12356');
  expect(replies[1]?.translation).toContain('信任的大人');
});

test('a scene waits for a fitting answer, helps, and ends; style and level change what is said', async () => {
  const scene = { id: 'ordering-dinner', role: 'waiter', situation: 'dinner' };
  // The second answer misses the question on purpose; the six others have to be enough to bring
  // the scene to its end.
  const answers = [
    'A table for two',
    'My car is blue',
    'Water, please',
    'No nuts',
    'Pasta',
    'Delicious',
    'The bill',
  ];
  const casual = await talk({ scene }, answers);
  // The reply to the car: the learner gets words to use instead of the next step of the scene.
  expect(casual[2]?.text).toContain('You could say');
  expect(casual.at(-1)?.text).toContain('Thank you for coming');
  const formal = await talk({ scene, style: 'formal', level: 'native' }, answers);
  expect(formal[1]?.text).toMatch(/^(?:Understood|I see)\./);
  // Joined, because it doesn't matter which of the replies has the line.
  expect(formal.map(({ text }) => text).join()).toContain('mushrooms have just run out');
  expect(casual.map(({ text }) => text).join()).not.toContain('run out');
});

test('of a sentence, its hardest word is explained as the translation has it', async () => {
  const explain = (en: string, zh: string) => writtenMind.explainSentence({ en, zh });
  const heavy = 'The old donkey carried the heavy flour and never complained.';
  // Donkey and complained are passed over for flour, and the meaning given is the word that stands
  // in the translation passed in.
  expect(await explain(heavy, '老驴子驮着沉重的面粉，从不抱怨。')).toBe('flour：面粉');
  expect(await explain('They ate.', '他们吃了。')).toBe('');
});
