import { Fragment, useState } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';

import { Text } from '@/components/text';
import { reportTextLines } from '@/platform/textLines/textLines';
import { TextRun } from '@/platform/textRun/TextRun';

import { createLineReport, LitLines } from './LitLines';
import { tokenizeText } from './tokenizeText';

interface ParagraphEnProps {
  text: string;
  /** Left out for a paragraph that isn't cut into sentences. */
  sentences?: readonly string[];
  paragraphStyle: StyleProp<TextStyle>;
  wordStyle: StyleProp<TextStyle>;
  highlightStyle: StyleProp<TextStyle>;
  /** Names the word whose card is open. */
  highlightKey: string | null;
  /** The sentence that is spoken. */
  highlightSentence: string | null;
  highlightBackgroundColor: string;
  /** Begins the names of all words here. */
  baseKey: string;
  onWordTap(token: string, wordKey: string): void;
  /** Gets the sentence's place in the list and how far down the screen the finger is. */
  onSentenceLongPress?(sentence: number, screenY: number): void;
}

/** English text in which each word can be tapped and each sentence held; the spoken one is marked. */
export function ParagraphEn({
  text,
  sentences,
  paragraphStyle,
  highlightSentence,
  highlightBackgroundColor,
  baseKey,
  onSentenceLongPress,
  ...words
}: ParagraphEnProps) {
  const [report] = useState(createLineReport);
  if (!sentences?.length)
    return (
      <Text style={paragraphStyle} selectable={false}>
        <Words text={text} baseKey={baseKey} {...words} />
      </Text>
    );
  const pieces = sentences.map((sentence, i) => (
    <Words
      key={i}
      text={sentence}
      baseKey={`${baseKey}-s${i}-t`}
      onLongPress={onSentenceLongPress && ((y) => onSentenceLongPress(i, y))}
      {...words}
    />
  ));
  if (sentences.length === 1)
    return (
      <View>
        {highlightSentence && text.includes(highlightSentence) ? (
          <LitLines
            report={report}
            start={text.indexOf(highlightSentence)}
            length={highlightSentence.length}
            color={highlightBackgroundColor}
          />
        ) : null}
        <Text style={paragraphStyle} selectable={false} {...reportTextLines(report.setLines)}>
          {pieces}
        </Text>
      </View>
    );
  const lit = { backgroundColor: highlightBackgroundColor };
  return (
    <Text style={paragraphStyle} selectable={false}>
      {pieces.map((piece, i) => (
        <Fragment key={i}>
          {i > 0 ? ' ' : null}
          {sentences[i] === highlightSentence ? <TextRun style={lit}>{piece}</TextRun> : piece}
        </Fragment>
      ))}
    </Text>
  );
}

interface WordsProps extends Pick<
  ParagraphEnProps,
  'text' | 'wordStyle' | 'highlightStyle' | 'highlightKey' | 'baseKey' | 'onWordTap'
> {
  onLongPress?(screenY: number): void;
}

function Words({
  text,
  wordStyle,
  highlightStyle,
  highlightKey,
  baseKey,
  onWordTap,
  onLongPress,
}: WordsProps) {
  return tokenizeText(text).map(({ token }, i) => {
    if (!token.trim()) return token;
    const key = `${baseKey}${i}`;
    return (
      <TextRun
        key={key}
        style={key === highlightKey ? [wordStyle, highlightStyle] : wordStyle}
        onPress={() => onWordTap(token, key)}
        onLongPress={onLongPress}
      >
        {token}
      </TextRun>
    );
  });
}
