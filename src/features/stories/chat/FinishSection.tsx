/*
 * Closes the transcript with a line of praise and a button that calls practice.handleFinish. The
 * episode screen adds it in the phase 'finished'; the results card belongs to the later phase
 * 'completed'.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { createStyles } from './styles';
import type { StoryChat } from './useStoryPractice';

/** Below the last line. */
export function FinishSection({ chat: { practice, color } }: { chat: StoryChat }) {
  const { t } = useI18n();
  const styles = createStyles(useTheme().theme);
  return (
    <View style={styles.finish}>
      <Text style={styles.party}>🎉</Text>
      <Text style={styles.finishTitle}>{t('story.complete')}</Text>
      <Button label={t('story.viewResults')} color={color} onPress={practice.handleFinish} />
    </View>
  );
}
