/*
 * Turns the written content of a story line into the shapes that the application reads.
 * listEpisodes numbers the episodes through all chapters, and both conversions build on these
 * numbers: one makes the summary of the line, the other the full script of one episode. Recordings
 * are looked up by a function the caller passes in, so the same conversion works where no sound is
 * wanted.
 */
import type { EpisodeConfig, StoryLine, StoryOption, StoryScriptLine } from '@/api/stories';

import {
  isSpoken,
  type EpisodeContent,
  type Question,
  type StoryLineContent,
} from '../content/stories/types';

export const NARRATOR = 'narrator';

/** Where the right options stand, one question after the other. */
const PLACES = [1, 0, 2, 0, 2, 1, 2, 1, 0, 1, 2, 0];

/** The address of a recording, or null where there is none. */
export type SoundOf = (speaker: string, text: string) => string | null;

export interface NumberedEpisode {
  id: string;
  /** From 1, through all chapters of the story line. */
  number: number;
  content: EpisodeContent;
}

/**
 * Id and number come from the position alone: after a first chapter of five, the next episode is
 * number 6. Inserting or moving an episode therefore changes the ids of those behind it, and
 * progress is reported under these ids.
 */
export const listEpisodes = ({ id, chapters }: StoryLineContent): NumberedEpisode[] =>
  chapters
    .flatMap(({ episodes }) => episodes)
    .map((content, i) => ({ id: `${id}-${i + 1}`, number: i + 1, content }));

/** As the application reads it; a single chapter needs no heading. */
export function toStoryLine(content: StoryLineContent): StoryLine {
  // Taken out of the spread, or the raw chapters would reach the application when there is only
  // one.
  const { chapters, ...line } = content;
  const episodes = listEpisodes(content);
  // The last episode number given out so far. episodeFrom must be evaluated before episodeTo
  // raises it: chapters of 5 and 4 episodes give 1 to 5 and 6 to 9.
  let last = 0;
  return {
    ...line,
    totalEpisodes: episodes.length,
    episodes: episodes.map((episode) => ({
      episodeId: episode.id,
      episodeNumber: episode.number,
      title: episode.content.title[0],
      titleZh: episode.content.title[1],
      isPublished: true,
    })),
    ...(chapters.length > 1 && {
      chapters: chapters.map((chapter, i) => ({
        id: `${content.id}-chapter-${i + 1}`,
        chapterNumber: i + 1,
        episodeFrom: last + 1,
        episodeTo: (last += chapter.episodes.length),
        title: chapter.title[0],
        titleZh: chapter.title[1],
      })),
    }),
  };
}

export function toEpisodeConfig(episode: NumberedEpisode, soundOf: SoundOf): EpisodeConfig {
  const { title, script, points, hook } = episode.content;
  const withOptions = script.filter((line) => 'options' in line);
  // Depends on episode and question only, so it is the same at every call. The second question
  // with options in episode 2 gets index (3 * 2 + 1) % 12 = 7, which is place 1. A question
  // without options has the index -1 here, and toQuestion ignores its place.
  const placeOf = (line: Question) =>
    PLACES[(3 * episode.number + withOptions.indexOf(line as never)) % PLACES.length] ?? 0;
  return {
    episode_id: episode.id,
    title: title[0],
    title_zh: title[1],
    title_audio_url: soundOf(NARRATOR, title[0]),
    script: script.map((line): StoryScriptLine => {
      if (!isSpoken(line)) return toQuestion(line, placeOf(line));
      const [speaker, text, translation] = line;
      const audioUrl = soundOf(speaker, text);
      return speaker === NARRATOR
        ? { type: 'narrator', text, text_zh: translation, audioUrl }
        : { type: 'dialogue', character: speaker, line: text, line_zh: translation, audioUrl };
    }),
    learning_points: points.map(([category, english, chinese], i) => ({
      ...{ id: `${episode.id}-point-${i + 1}`, category, english, chinese },
      audioUrl: soundOf(NARRATOR, english),
    })),
    next_episode_hook: hook,
  };
}

function toQuestion(question: Question, place: number): StoryScriptLine {
  switch (question.type) {
    case 'pronunciation':
      return { type: 'question', question_type: question.type, sentence: question.sentence };
    case 'conversation':
      return {
        ...{ type: 'question', question_type: question.type },
        ...{ goal: question.goal[0], goal_zh: question.goal[1] },
        expected_answer: question.expected,
        hint: question.hint,
      };
    default: {
      const [prompt, prompt_zh] = question.prompt;
      const options = toOptions(question.options, place);
      if (question.type === 'listening')
        return { type: 'question', question_type: 'listening', prompt, prompt_zh, options };
      const [explanation, explanation_zh] = question.why;
      return {
        ...{ type: 'question', question_type: 'choice', prompt, prompt_zh, options },
        ...{ explanation, explanation_zh },
      };
    }
  }
}

/**
 * The content lists the right option first. With a, b, c and place 2, the wrong ones b and c come
 * first and a is put at the end.
 */
function toOptions([right = '', ...wrong]: readonly string[], place: number): StoryOption[] {
  const options = wrong.map((text) => ({ text, correct: false }));
  options.splice(place, 0, { text: right, correct: true });
  return options;
}
