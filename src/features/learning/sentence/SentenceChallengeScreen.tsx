/*
 * Shows the word to write with and, beneath it, the part that fits the challenge's phase: the
 * input, a waiting view or the evaluation. State and actions come from useSentenceChallenge; here
 * they are just drawn. The loader supplies the word, and submitting hands that same word back to
 * the hook.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { Screen } from '@/components/Screen';
import { LoadingView } from '@/components/states/LoadingView';
import { Text, TextInput } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { EvaluationView } from './EvaluationView';
import { createStyles } from './styles';
import { type ChallengeWord, useSentenceChallenge } from './useSentenceChallenge';

/** A sentence of the learner's own with one word, scored and bettered. */
export function SentenceChallengeScreen() {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const challenge = useSentenceChallenge();
  const { state, inputText } = challenge;
  // The loader can yield null when no word has been learned yet. The render function then draws
  // nothing, and the empty texts offer the way to learning new words.
  return (
    <Screen
      title={t('sentenceChallenge.title')}
      loader={challenge.loader}
      empty={{
        icon: 'edit-note',
        title: t('sentenceChallenge.noWordTitle'),
        message: t('sentenceChallenge.noWordDesc'),
        action: <Button label={t('home.learnNew')} onPress={challenge.handleLearnWords} />,
      }}
      scrolls
    >
      {(word) => (word ? drawChallenge(word) : null)}
    </Screen>
  );

  // The word card stays in place through all phases, so the learner still sees the word while
  // reading the scores. Without collocations their block is left out, border included.
  function drawChallenge(word: ChallengeWord) {
    return (
      <>
        <View style={styles.wordCard}>
          <Text style={styles.word} role="heading">
            {word.word}
          </Text>
          <Text style={styles.meaning}>{word.meaningCn}</Text>
          {word.collocations.length > 0 ? (
            <View style={styles.collocations}>
              <Text style={styles.label}>{t('sentenceChallenge.collocations')}</Text>
              {word.collocations.map((pattern) => (
                <Text key={pattern} style={styles.pattern}>
                  {pattern}
                </Text>
              ))}
            </View>
          ) : null}
        </View>
        {drawPhase(word)}
      </>
    );
  }

  function drawPhase(word: ChallengeWord) {
    // The order of the returns narrows the type: past these two checks only the input phase is
    // left, which is what makes state.error readable below.
    if (state.phase === 'result')
      return (
        <EvaluationView
          evaluation={state.evalResult}
          onRetry={challenge.handleRetry}
          onDone={challenge.handleGoBack}
          theme={theme}
          styles={styles}
        />
      );
    // The input and its button are gone while the server works, so the sentence can't be submitted
    // twice. The text itself lives in the hook and is there again if the evaluation fails.
    if (state.phase === 'evaluating')
      return (
        <View style={styles.evaluating}>
          <LoadingView message={t('sentenceChallenge.evaluating')} />
        </View>
      );
    // The button is disabled for a text of nothing but spaces, by the same trim that handleSubmit
    // applies.
    return (
      <>
        <Text style={styles.prompt}>{t('sentenceChallenge.inputPrompt', { word: word.word })}</Text>
        <TextInput
          value={inputText}
          onChangeText={challenge.setInputText}
          placeholder={`Try using "${word.word}" in a sentence...`}
          placeholderTextColor={theme.colors.text.tertiary}
          aria-label={t('sentenceChallenge.inputPrompt', { word: word.word })}
          multiline
          autoCorrect={false}
          textAlignVertical="top"
          style={styles.input}
        />
        {state.error ? (
          <Text style={styles.error} role="alert">
            {state.error}
          </Text>
        ) : null}
        <Button
          icon="send"
          label={t('sentenceChallenge.submitEval')}
          isDisabled={!inputText.trim()}
          onPress={() => void challenge.handleSubmit(word)}
        />
      </>
    );
  }
}
