import type { Feature } from '@/components/defineFeature';
import { assistant } from '@/features/assistant';
import { classics } from '@/features/classics';
import { community } from '@/features/community';
import { companions } from '@/features/companions';
import { conversation } from '@/features/conversation';
import { diary } from '@/features/diary';
import { exams } from '@/features/exams';
import { exercises } from '@/features/exercises';
import { goals } from '@/features/goals';
import { grammar } from '@/features/grammar';
import { learning } from '@/features/learning';
import { levels } from '@/features/levels';
import { profile } from '@/features/profile';
import { pronunciation } from '@/features/pronunciation';
import { reading } from '@/features/reading';
import { roots } from '@/features/roots';
import { stories } from '@/features/stories';
import { words } from '@/features/words';

/** Every feature with screens of its own. The first page shows their ways in, in this order. */
export const FEATURES: readonly Feature[] = [
  words,
  pronunciation,
  grammar,
  classics,
  reading,
  exercises,
  exams,
  learning,
  levels,
  roots,
  stories,
  conversation,
  assistant,
  diary,
  companions,
  goals,
  community,
  profile,
];
