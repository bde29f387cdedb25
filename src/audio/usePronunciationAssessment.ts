import { useEffect, useState } from 'react';
import { useStore } from 'zustand';

import {
  createPronunciationAssessment,
  type PronunciationAssessment,
} from './createPronunciationAssessment';

/** A view's own judge of what the learner reads aloud; it ends when the view goes. */
export function usePronunciationAssessment(): PronunciationAssessment {
  const [assessment] = useState(createPronunciationAssessment);
  useEffect(() => assessment.open(), [assessment]);
  return useStore(assessment.store);
}
