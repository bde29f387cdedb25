/*
 * Draws a card whose header opens and closes advice on making one sound. It keeps no state of its
 * own: the parent owns expanded and must change it in onToggle, or a tap has no effect.
 */
import { LayoutAnimation, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import type { Phoneme } from '@/data/phonemeRecords';
import { useI18n } from '@/i18n';

import type { PracticeStyles } from '../styles';

interface PhonemeTipProps {
  phoneme: Phoneme;
  expanded: boolean;
  onToggle(): void;
  styles: PracticeStyles;
}

/** How a sound is made and what goes wrong with it, for the learner to open. */
export function PhonemeTip({ phoneme, expanded, onToggle, styles }: PhonemeTipProps) {
  const { t } = useI18n();
  // The mistakes must be an array, as its length is read without a check; an empty one drops the
  // heading along with the list. Each mistake's text serves as its React key, so the texts have to
  // differ within one phoneme.
  const { mouthTip, description, commonMistakes } = phoneme;
  return (
    <View style={styles.card}>
      <Tappable
        aria-expanded={expanded}
        onPress={() => {
          // Has to come before onToggle: it applies to the next layout pass only, so the change of
          // height that the toggle causes is the one animated.
          LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
          onToggle();
        }}
        style={styles.tipHeader}
      >
        <Text style={[styles.label, styles.fill]}>{t('phonemePractice.tip.title')}</Text>
        <Icon name={expanded ? 'expand-less' : 'expand-more'} />
      </Tappable>
      {expanded ? (
        <>
          <Text style={styles.tipLabel}>{t('phonemePractice.tip.mouthTip')}</Text>
          <Text style={styles.text}>{mouthTip}</Text>
          <Text style={styles.tipLabel}>{t('phonemePractice.tip.method')}</Text>
          <Text style={styles.text}>{description}</Text>
          {commonMistakes.length > 0 ? (
            <>
              <Text style={styles.tipLabel}>{t('phonemePractice.tip.commonMistakes')}</Text>
              {commonMistakes.map((mistake) => (
                <Text key={mistake} style={styles.mistake}>{`• ${mistake}`}</Text>
              ))}
            </>
          ) : null}
        </>
      ) : null}
    </View>
  );
}
