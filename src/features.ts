import type { Feature } from '@/components/defineFeature';
import { achievements } from '@/features/achievements';
import { assistant } from '@/features/assistant';
import { challenge } from '@/features/challenge';
import { classics } from '@/features/classics';
import { community } from '@/features/community';
import { companions } from '@/features/companions';
import { conversation } from '@/features/conversation';
import { diary } from '@/features/diary';
import { exams } from '@/features/exams';
import { exercises } from '@/features/exercises';
import { grammar } from '@/features/grammar';
import { invite } from '@/features/invite';
import { leaderboard } from '@/features/leaderboard';
import { learning } from '@/features/learning';
import { levels } from '@/features/levels';
import { path } from '@/features/path';
import { people } from '@/features/people';
import { profile } from '@/features/profile';
import { pronunciation } from '@/features/pronunciation';
import { reading } from '@/features/reading';
import { roots } from '@/features/roots';
import { scenario } from '@/features/scenario';
import { stories } from '@/features/stories';
import { studyStats } from '@/features/studyStats';
import { tasks } from '@/features/tasks';
import { translation } from '@/features/translation';
import { words } from '@/features/words';

/** What the application is made of: screens, and the cards on the first page that open them. */
export const FEATURES: readonly Feature[] = [
  words,
  pronunciation,
  grammar,
  exercises,
  exams,
  reading,
  classics,
  learning,
  levels,
  roots,
  conversation,
  assistant,
  diary,
  companions,
  stories,
  scenario,
  translation,
  profile,
  path,
  tasks,
  challenge,
  achievements,
  invite,
  community,
  leaderboard,
  people,
  studyStats,
];
