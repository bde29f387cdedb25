/*
 * Supplies the translation items of the bank: a Chinese sentence, the English answer, the words
 * offered as tiles and the other wordings that also count. The patterns are spelled out once, when
 * this module loads, so whoever reads an item meets plain sentences without braces. The model
 * answer is taken out of that list, which therefore holds just the alternatives. The tiles contain
 * the words of the answer without its closing mark, mixed with some that don't belong, such as
 * 'goes' and 'bus' in the first item.
 */
import { numberItems } from '../numberItems';
import { spellOut } from '../spellOut';

/** Whoever types a sentence may word it in any way that says the same. */
const write = (
  sentenceCn: string,
  answer: string,
  words: readonly string[],
  ...otherWordings: readonly string[]
) => ({
  sentenceCn,
  answer,
  acceptableAnswers: otherWordings.flatMap(spellOut).filter((wording) => wording !== answer),
  words,
});

/**
 * The place in this list becomes the id, so an item put in the middle renames all that follow,
 * while notes and saved answers refer to items by id. Add new ones at the end. In the first item
 * each pattern stands for 2 x 2 = 4 sentences; one of these eight is the answer itself, which
 * leaves seven acceptable answers.
 */
export const translation = numberItems('translation', 'tr', [
  write(
    '我每天走路上学。',
    'I walk to school every day.',
    ['to', 'school', 'walk', 'I', 'goes', 'bus', 'by', 'day', 'every'],
    'I {walk to school/go to school on foot} {every day/each day}.',
    '{Every day/Each day} I {walk to school/go to school on foot}.',
  ),
  write(
    '这部电影不值得看。',
    "This movie isn't worth watching.",
    ['watching', 'worthy', 'watch', 'worth', "isn't", "don't", 'movie', 'This'],
    "{This/The} {movie/film} {isn't/is not} worth {watching/seeing}.",
    "It {isn't/is not} worth watching this {movie/film}.",
  ),
  write(
    '火车几点出发？',
    'What time does the train leave?',
    ['do', 'does', 'the', 'leave', 'What', 'is', 'train', 'time', 'long'],
    '{What time/When} does the train {leave/depart/set off}?',
    '{What time/When} is the train {leaving/departing}?',
    '{What time/When} will the train {leave/depart}?',
  ),
  write(
    '我弟弟比我高。',
    'My brother is taller than me.',
    ['than', 'then', 'me', 'taller', 'high', 'My', 'brother', 'tall', 'is'],
    'My {brother/younger brother/little brother} is taller than {me/I am/I}.',
  ),
  write(
    '你想喝点什么？',
    'What would you like to drink?',
    ['you', 'What', 'to', 'eat', 'are', 'drink', 'would', 'any', 'like'],
    'What {would you like/do you want} to {drink/have to drink}?',
    '{Would you like/Do you want} {something to drink/to drink something}?',
  ),
  write(
    '她的生日在五月。',
    'Her birthday is in May.',
    ['at', 'May', 'Her', 'is', 'month', 'birthday', 'in', 'on'],
    "{Her birthday is/Her birthday's} in May.",
    'She was born in May.',
  ),
  write(
    '这本书是谁的？',
    'Whose book is this?',
    ['this', 'book', 'does', 'Whose', 'that', 'who', 'is'],
    'Whose {book is this/is this book}?',
    'Who does this book belong to?',
    'Who owns this book?',
  ),
  write(
    '他们在等公交车。',
    'They are waiting for the bus.',
    ['to', 'of', 'They', 'bus', 'for', 'wait', 'waiting', 'the', 'are'],
    "{They are/They're} waiting for {the/a} bus.",
  ),
  write(
    '你多久运动一次？',
    'How often do you exercise?',
    ['you', 'exercise', 'often', 'long', 'many', 'does', 'How', 'do', 'are'],
    'How often do you {exercise/work out/do exercise/get exercise/take exercise/do sports/do sport/play sports}?',
  ),
  write(
    '我把票弄丢了。',
    'I have lost my ticket.',
    ['has', 'lose', 'have', 'I', 'ticket', 'my', 'lost', 'missed'],
    "{I have/I've/I} lost {my/the} {ticket/tickets}.",
  ),
]);
