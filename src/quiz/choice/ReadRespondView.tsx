/*
 * Shows a sentence with one part highlighted and asks for the fitting response among the options.
 * The view keeps no state: SentenceWith draws the sentence, and OptionList holds the choice and
 * reports the first tap.
 */
import { View } from 'react-native';

import { useI18n } from '@/i18n';

import { OptionList } from './OptionList';
import { QuestionFrame } from '../QuestionFrame';
import { SentenceWith } from './SentenceWith';
import type { QuestionViewProps } from '../viewProps';

export function ReadRespondView({ question, ...answering }: QuestionViewProps<'read_respond'>) {
  const { t } = useI18n();
  const { styles } = answering;
  const { sentence, highlightWord, options, answer } = question;
  return (
    <QuestionFrame task={t('exercise.readRespond.prompt')} about={highlightWord} styles={styles}>
      <View style={styles.promptCard}>
        <SentenceWith sentence={sentence} part={highlightWord} styles={styles} />
      </View>
      <OptionList options={options} answer={answer} {...answering} />
    </QuestionFrame>
  );
}
