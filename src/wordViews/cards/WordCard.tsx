import { useDeferredValue } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Button } from '@/components/Button';
import { HeaderButton } from '@/components/HeaderButton';
import { Icon } from '@/components/icons/Icon';
import { StatusBadge } from '@/components/lists/StatusBadge';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { KnownButton } from './KnownButton';
import { StarBurst } from './StarBurst';
import type { WordCardStyles } from './styles';
import { useWordCard, type WordCardInputs } from './useWordCard';
import { WordCardBack } from './WordCardBack';
import { WordCardFront } from './WordCardFront';

export interface WordCardProps extends WordCardInputs {
  onEnterPractice(): void;
  onClose(): void;
  /** Called by the hint under the buttons, for those who can't swipe. */
  onNext?(): void;
  styles: WordCardStyles;
  knownLabel?: string;
  practiceLabel?: string;
  /** A line under the two buttons. */
  knownHint?: string;
  /** Once every word is marked: the way on, in place of the two marks. The other mark stays below it. */
  goOn?: { label: string; onPress(): void } | undefined;
}

/** One word on a page of its own; a tap turns it over. */
export function WordCard({ onEnterPractice, onClose, onNext, styles, ...props }: WordCardProps) {
  const { word, isActive, isScrolling, theme } = props;
  const { t } = useI18n();
  const card = useWordCard(props);
  const { colors } = theme;
  const { isFlipped, isKnownAnimating, isFav } = card;
  // The back is drawn once nothing else is to be done, so that it doesn't disturb the page's arrival.
  const hasBack = useDeferredValue(isActive, false) || isFlipped;
  const isPracticeDisabled = isScrolling || isKnownAnimating;
  const knownLabel = props.knownLabel ?? t('wordCard.known');
  const practiceLabel = props.practiceLabel ?? t('wordCard.practice');
  const goOn = isKnownAnimating ? undefined : props.goOn;
  const ofFront = {
    pointerEvents: isFlipped ? 'none' : 'box-none',
    'aria-hidden': isFlipped,
  } as const;
  return (
    <View style={styles.page} aria-hidden={!isActive}>
      <Animated.View style={[styles.topRow, card.fadeOutStyle]} {...ofFront}>
        <HeaderButton icon="close" label={t('common.close')} onPress={onClose} />
        <HeaderButton
          icon={isFav ? 'star' : 'star-border'}
          color={isFav ? colors.warning : colors.text.secondary}
          label={t(isFav ? 'wordCard.removeFavorite' : 'wordCard.addFavorite')}
          onPress={() => void card.handleToggleFavorite()}
        />
        <View style={styles.badge}>
          <StatusBadge text={card.status.text} color={card.status.color} />
        </View>
      </Animated.View>

      <View style={styles.faces}>
        <WordCardFront
          word={word}
          parsed={card.parsed}
          tts={card.tts}
          frontAnimatedStyle={card.frontAnimatedStyle}
          isFlipped={isFlipped}
          onFlip={card.handleFlip}
          onPlayPronunciation={card.handlePlayPronunciation}
          theme={theme}
          styles={styles}
        />
        {hasBack ? (
          <WordCardBack
            parsed={card.parsed}
            aiTts={card.aiTts}
            isGeneratingAi={card.isGeneratingAi}
            aiError={card.aiError}
            backAnimatedStyle={card.backAnimatedStyle}
            isFlipped={isFlipped}
            onFlip={card.handleFlip}
            onAiExplanation={() => void card.handleAiExplanation()}
            theme={theme}
            styles={styles}
          />
        ) : null}
      </View>

      <Animated.View style={[styles.bottom, card.fadeOutStyle]} {...ofFront}>
        {goOn ? (
          <Button {...goOn} leadsOn />
        ) : (
          <View style={styles.buttons}>
            <KnownButton
              label={knownLabel}
              isMarked={card.isMarkedKnown}
              isDisabled={isPracticeDisabled || card.isMarkedKnown}
              onPress={card.handleKnownPress}
              color={card.buttonColorAnim}
              scale={card.buttonScaleAnim}
              icon={card.iconAnim}
              theme={theme}
              styles={styles}
            />
            <Tappable
              disabled={isPracticeDisabled}
              onPress={onEnterPractice}
              style={[
                styles.half,
                styles.button,
                styles.practiceButton,
                isPracticeDisabled && styles.disabled,
              ]}
            >
              <Icon name="edit" size={18} color={colors.onDark} />
              <Text
                style={[styles.buttonText, styles.practiceText]}
                numberOfLines={2}
                adjustsFontSizeToFit
              >
                {practiceLabel}
              </Text>
            </Tappable>
          </View>
        )}
        <View>
          <View
            style={[styles.hints, goOn && styles.unseen]}
            aria-hidden={!!goOn}
            pointerEvents={goOn ? 'none' : 'auto'}
          >
            {props.knownHint ? <Text style={styles.knownHint}>{props.knownHint}</Text> : null}
            <Tappable disabled={!onNext} onPress={onNext} style={styles.swipeHint}>
              <Icon name="keyboard-arrow-up" size={20} color={colors.text.tertiary} />
              <Text style={styles.hintText}>{t('wordCard.swipeHint')}</Text>
            </Tappable>
          </View>
          {goOn ? (
            <View style={styles.otherMark}>
              <Button
                look="quiet"
                label={card.isMarkedKnown ? practiceLabel : knownLabel}
                onPress={card.isMarkedKnown ? onEnterPractice : card.handleKnownPress}
              />
            </View>
          ) : null}
        </View>
      </Animated.View>

      {!isFlipped && isKnownAnimating ? (
        <StarBurst particles={card.particles} progress={card.particleAnim} />
      ) : null}
    </View>
  );
}
