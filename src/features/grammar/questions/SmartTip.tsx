/*
 * Explains a grammar rule in a sheet, with a wrong and a right phrase and more examples where the
 * tip has them. It keeps no state of its own: the sheet and the button both call `onClose`, and
 * the caller decides through `visible` whether it is open.
 */
import { View } from 'react-native';

import type { SmartTip as Tip } from '@/api/grammar';
import { Button } from '@/components/Button';
import { Icon } from '@/components/icons/Icon';
import { Sheet } from '@/components/Sheet';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import type { GrammarStyles } from '../styles';

interface SmartTipProps {
  tip: Tip;
  visible: boolean;
  /**
   * Has to set `visible` to false, or the button has no effect.
   */
  onClose(): void;
  styles: GrammarStyles;
  theme: Theme;
}

/** The rule behind a wrong answer, with examples. */
export function SmartTip({ tip, visible, onClose, styles, theme }: SmartTipProps) {
  const { t } = useI18n();
  // Empty texts count as absent: without `wrong` and `correct` the box is left out, and with one
  // of them it has a single line.
  const { rule, wrong, correct, examples = [] } = tip;
  return (
    <Sheet
      isOpen={visible}
      onClose={onClose}
      accessibilityLabel={t('learn.smartTipTitle')}
      footer={<Button label={t('learn.iKnow')} onPress={onClose} />}
    >
      <View style={styles.tipHeader}>
        <Icon name="lightbulb" color={theme.colors.warning} />
        <Text style={styles.tipTitle} role="heading">
          {t('learn.smartTipTitle')}
        </Text>
      </View>
      <Text style={styles.tipRule}>{rule}</Text>
      {wrong || correct ? (
        <View style={styles.tipBox}>
          {wrong ? <Text style={styles.tipWrong}>{`✗ ${wrong}`}</Text> : null}
          {correct ? <Text style={styles.tipCorrect}>{`✓ ${correct}`}</Text> : null}
        </View>
      ) : null}
      {examples.length > 0 ? <Text style={styles.tipExamples}>{examples.join('\n')}</Text> : null}
    </Sheet>
  );
}
