/*
 * Shows the episode's title above the transcript, with its translation handed to Translatable. A
 * sound button appears only if the title has a recording, and it goes through the chat's replay
 * like the sounds of the story.
 */
import { View } from 'react-native';

import { Text } from '@/components/text';
import { useTheme } from '@/theme';

import { createStyles } from './styles';
import { SoundButton } from './transcript/SoundButton';
import { Translatable } from './transcript/Translatable';
import type { StoryChat } from './useStoryPractice';

export function TitleBar({ chat }: { chat: StoryChat }) {
  const styles = createStyles(useTheme().theme);
  // The ! requires a loaded episode, so this may be rendered only once there is a config.
  const { title, title_zh, title_audio_url: audioUrl } = chat.episodeConfig!;
  return (
    <View style={styles.titleBar}>
      {audioUrl ? (
        <SoundButton isPlaying={chat.isPlaying(audioUrl)} onPress={() => chat.replay(audioUrl)} />
      ) : null}
      <Translatable translation={title_zh} translationStyle={styles.titleZh} style={styles.titles}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      </Translatable>
    </View>
  );
}
