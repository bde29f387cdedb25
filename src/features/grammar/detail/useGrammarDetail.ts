import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';

import { useTTS } from '@/audio';
import { getGrammarPointByCode } from '@/data/grammarCatalogue';
import type { AppScreens } from '@/navigation/screens';
import type { AppNavigation } from '@/navigation/types';
import { useGrammarExplanation } from '@/session/queries/grammarQueries';

/** A grammar point with all there is to say about it. */
export function useGrammarDetail() {
  const navigation = useNavigation<AppNavigation>();
  const params = useRoute<RouteProp<AppScreens, 'GrammarDetail'>>().params ?? {};
  const { pointCode = '', categoryCode } = params;
  const explanation = useGrammarExplanation(pointCode);
  const tts = useTTS();
  const next = { pointCode, categoryCode, pointId: explanation.data?.id ?? params.pointId };
  return {
    point: getGrammarPointByCode(pointCode)?.point,
    explanation,
    tts,
    soundId: `grammar_${pointCode}`,
    handleStartLesson() {
      tts.stop();
      // A lesson that is open below goes on where it was left.
      navigation.navigate('GrammarLesson', next, { pop: true });
    },
    handleStartPractice() {
      tts.stop();
      navigation.navigate('GrammarPractice', next);
    },
  };
}
