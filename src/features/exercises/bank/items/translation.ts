import { numberItems } from '../numberItems';

export const translation = numberItems('translation', 'tr', [
  {
    sentenceCn: '我每天走路上学。',
    answer: 'I walk to school every day.',
    acceptableAnswers: ['Every day I walk to school.', 'I go to school on foot every day.'],
    words: ['to', 'school', 'walk', 'I', 'goes', 'bus', 'by', 'day', 'every'],
  },
  {
    sentenceCn: '这部电影不值得看。',
    answer: "This movie isn't worth watching.",
    acceptableAnswers: ["This film isn't worth watching.", 'This movie is not worth watching.'],
    words: ['watching', 'worthy', 'watch', 'worth', "isn't", "don't", 'movie', 'This'],
  },
  {
    sentenceCn: '火车几点出发？',
    answer: 'What time does the train leave?',
    acceptableAnswers: ['When does the train leave?', 'What time does the train depart?'],
    words: ['do', 'does', 'the', 'leave', 'What', 'is', 'train', 'time', 'long'],
  },
  {
    sentenceCn: '我弟弟比我高。',
    answer: 'My brother is taller than me.',
    acceptableAnswers: ['My younger brother is taller than me.', 'My brother is taller than I am.'],
    words: ['than', 'then', 'me', 'taller', 'high', 'My', 'brother', 'tall', 'is'],
  },
  {
    sentenceCn: '你想喝点什么？',
    answer: 'What would you like to drink?',
    acceptableAnswers: ['What do you want to drink?', 'Would you like something to drink?'],
    words: ['you', 'What', 'to', 'eat', 'are', 'drink', 'would', 'any', 'like'],
  },
  {
    sentenceCn: '她的生日在五月。',
    answer: 'Her birthday is in May.',
    acceptableAnswers: ["Her birthday's in May."],
    words: ['at', 'May', 'Her', 'is', 'month', 'birthday', 'in', 'on'],
  },
  {
    sentenceCn: '这本书是谁的？',
    answer: 'Whose book is this?',
    acceptableAnswers: ['Whose is this book?', 'Who does this book belong to?'],
    words: ['this', 'book', 'does', 'Whose', 'that', 'who', 'is'],
  },
  {
    sentenceCn: '他们在等公交车。',
    answer: 'They are waiting for the bus.',
    acceptableAnswers: ["They're waiting for the bus.", 'They are waiting for a bus.'],
    words: ['to', 'of', 'They', 'bus', 'for', 'wait', 'waiting', 'the', 'are'],
  },
  {
    sentenceCn: '你多久运动一次？',
    answer: 'How often do you exercise?',
    acceptableAnswers: ['How often do you work out?', 'How often do you do sports?'],
    words: ['you', 'exercise', 'often', 'long', 'many', 'does', 'How', 'do', 'are'],
  },
  {
    sentenceCn: '我把票弄丢了。',
    answer: 'I have lost my ticket.',
    acceptableAnswers: ['I lost my ticket.', "I've lost my ticket."],
    words: ['has', 'lose', 'have', 'I', 'ticket', 'my', 'lost', 'missed'],
  },
]);
