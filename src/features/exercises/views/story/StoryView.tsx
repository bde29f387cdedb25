/*
 * Shows a story as a growing list of spoken lines and questions, with one button that reveals the
 * next element. Position and answers live in useStory; this view passes choices to it and draws
 * what it returns. On the last element the button reports the result through onAnswer, and the
 * closing panel appears when the parent sends isAnswered back as true.
 */
import { View } from 'react-native';

import { useTTS } from '@/audio';
import { AudioButton } from '@/components/AudioButton';
import { Button } from '@/components/Button';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { ProgressBar, QuestionFrame } from '@/quiz';

import type { ExerciseViewProps } from '../exerciseViewProps';
import { ScriptLine } from '../ScriptLine';
import { createStyles } from './styles';
import { StoryQuestion } from './StoryQuestion';
import { useStory } from './useStory';

/** A story told line by line, with questions in between. */
export function StoryView({
  question,
  isAnswered,
  onAnswer,
  styles,
  theme,
}: ExerciseViewProps<'story'>) {
  const story = useStory(question, onAnswer);
  // One player serves the buttons of all lines, so each line passes an id made of the story's id
  // and its place.
  const tts = useTTS();
  const own = createStyles(theme);
  // Places work as keys because the list only grows at its end. The same place finds the answer of
  // a question, where a missing entry becomes null, meaning not yet answered.
  return (
    <QuestionFrame task={question.title} styles={styles}>
      <ProgressBar progress={story.progress} height={4} />
      {story.shown.map((element, at) =>
        element.elementType === 'dialogue' ? (
          <ScriptLine key={at} speaker={element.speaker} style={own.line} theme={theme}>
            <View style={own.texts}>
              <Text style={own.text}>{element.text}</Text>
              {element.textCn ? <Text style={own.translation}>{element.textCn}</Text> : null}
            </View>
            <AudioButton tts={tts} id={`st_${question.id}_${at}`} text={element.text} size={32} />
          </ScriptLine>
        ) : (
          <StoryQuestion
            key={at}
            element={element}
            chosen={story.answers[at] ?? null}
            onChoose={(option, isRight) => story.choose(at, option, isRight)}
            styles={styles}
            theme={theme}
          />
        ),
      )}
      {isAnswered ? (
        <View role="status" style={own.end}>
          <Icon name="auto-stories" size={48} color={theme.colors.primary} />
          <Text style={own.endTitle}>故事完成！</Text>
          {story.exerciseCount > 0 ? (
            <Text style={own.text}>{`练习答对 ${story.rightCount}/${story.exerciseCount} 题`}</Text>
          ) : null}
        </View>
      ) : story.canGoOn ? (
        <Button label={story.isLast ? '完成故事' : '继续'} onPress={story.goOn} />
      ) : null}
    </QuestionFrame>
  );
}
