/*
 * Has the learner read a sentence aloud and say whether they did. Listening first is optional and
 * records nothing. Either of the other buttons stores a score, after which the done message takes
 * the place of all three.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/text';

import type { StepPropsOf } from './stepProps';

/**
 * The learner's own word earns this; no speech is measured here.
 */
const DONE = 85;
/**
 * Skipping also stores a result, so the chapter can go on. It can cost a star: beside 67 and 80, a
 * score of 85 gives 77 and two stars, but 60 gives 69 and one.
 */
const SKIPPED = 60;

export function ReadAloudStepView({ step, play, styles }: StepPropsOf<'read_aloud'>) {
  const { t } = play;
  return (
    <View style={[styles.task, styles.centred]}>
      <Text style={styles.label}>{t('scenario.readAloud')}</Text>
      <Text style={styles.sentence}>{step.text}</Text>
      <Text style={styles.small}>{step.translation}</Text>
      {play.stepResults[step.id] ? (
        <Text style={styles.done}>{t('scenario.readAloudDone')}</Text>
      ) : (
        <>
          <View style={styles.buttons}>
            <Button
              label={t('scenario.listen')}
              icon="volume-up"
              look="secondary"
              size="small"
              onPress={() => play.handlePlayTTS(step.id, step.text, step.characterId)}
              style={styles.button}
            />
            <Button
              label={t('scenario.done')}
              icon="check"
              size="small"
              onPress={() => play.handleReadAloudComplete(step.id, DONE)}
              style={styles.button}
            />
          </View>
          <Button
            label={t('scenario.skip')}
            look="quiet"
            size="small"
            onPress={() => play.handleReadAloudComplete(step.id, SKIPPED)}
          />
        </>
      )}
    </View>
  );
}
