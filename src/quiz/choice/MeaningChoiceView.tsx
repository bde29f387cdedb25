/*
 * Asks what a highlighted word means in its sentence. The same word goes to the frame's heading
 * and to SentenceWith, which leaves the sentence plain if it can't find it. OptionList takes the
 * first tap as the answer.
 */
import { View } from 'react-native';

import { useI18n } from '@/i18n';

import { OptionList } from './OptionList';
import { QuestionFrame } from '../QuestionFrame';
import { SentenceWith } from './SentenceWith';
import type { QuestionViewProps } from '../viewProps';

export function MeaningChoiceView({ question, ...answering }: QuestionViewProps<'meaning_choice'>) {
  const { t } = useI18n();
  const { styles } = answering;
  return (
    <QuestionFrame
      task={t('exercise.meaningChoice.prompt')}
      about={question.highlightWord}
      styles={styles}
    >
      <View style={styles.promptCard}>
        <SentenceWith sentence={question.sentence} part={question.highlightWord} styles={styles} />
      </View>
      <OptionList options={question.options} answer={question.answer} {...answering} />
    </QuestionFrame>
  );
}
