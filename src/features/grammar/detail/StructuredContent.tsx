/*
 * Draws an explanation that came in sections, as one card for each part that has content.
 * StructuredContent picks the parts and hands their entries to UsageItem, ExampleItem and
 * ErrorItem, while Section supplies the card and its heading. Nothing here loads data or holds
 * state: the player, the sections and the styles come from the screen. Sentences pass through
 * ExampleItem both for the examples and inside a usage, so a change there shows in both.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { GrammarCommonError, GrammarSections, GrammarUsage } from '@/api/grammar';
import type { TTS } from '@/audio';
import { AudioButton } from '@/components/AudioButton';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { type PlainTextKey, useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import { toExample } from '../toExample';
import { renderHighlight } from './renderHighlight';
import type { DetailStyles } from './styles';

/**
 * What the parts need to draw themselves. ErrorItem gets it whole, because its icons take colours
 * straight from the theme; parts that need no such colour get the styles alone.
 */
interface Look {
  styles: DetailStyles;
  theme: Theme;
}

interface StructuredContentProps extends Look {
  sections: GrammarSections;
  /**
   * Without an address there is no audio button at all, even though the definition could be shown.
   */
  audioUrl?: string | null;
  /**
   * Names this sound to the player; the screen derives it from the code of the grammar point.
   */
  soundId: string;
  tts: TTS;
}

/** An explanation part by part; parts that are missing leave no gap. */
export function StructuredContent({
  sections,
  audioUrl,
  soundId,
  tts,
  ...look
}: StructuredContentProps) {
  const { t } = useI18n();
  const { styles, theme } = look;
  // Only the definition is drawn unconditionally. For the lists, a missing one and an empty one
  // are treated alike, so that no heading stands over an empty card. Tips are their own React keys
  // and so must differ from each other, while the other lists use the index.
  const { definition, structure, usages, examples, commonErrors, tips } = sections;
  const label = t('learn.aiExplanation');
  return (
    <>
      <View style={styles.labelRow}>
        <Icon name="auto-awesome" size={18} color={theme.colors.primary} />
        <Text style={styles.label}>{label}</Text>
        {audioUrl ? (
          <AudioButton tts={tts} id={soundId} text={definition} url={audioUrl} label={label} />
        ) : null}
      </View>
      <Section title="learn.grammarSection.definition" styles={styles}>
        <Text style={styles.text}>{definition}</Text>
      </Section>
      {structure ? (
        <Section title="learn.grammarSection.structure" styles={styles}>
          <View style={styles.structure}>
            <Text style={styles.text}>{structure}</Text>
          </View>
        </Section>
      ) : null}
      {usages?.length ? (
        <Section title="learn.grammarSection.usages" styles={styles}>
          {usages.map((usage, index) => (
            <UsageItem key={index} usage={usage} number={index + 1} styles={styles} />
          ))}
        </Section>
      ) : null}
      {examples?.length ? (
        <Section title="learn.grammarSection.examples" styles={styles}>
          {examples.map((example, index) => (
            <ExampleItem key={index} {...toExample(example)} styles={styles} />
          ))}
        </Section>
      ) : null}
      {commonErrors?.length ? (
        <Section title="learn.grammarSection.commonErrors" styles={styles}>
          {commonErrors.map((error, index) => (
            <ErrorItem key={index} error={error} {...look} />
          ))}
        </Section>
      ) : null}
      {tips?.length ? (
        <Section title="learn.grammarSection.tips" styles={styles}>
          {tips.map((tip) => (
            <View key={tip} style={styles.line}>
              <Icon name="lightbulb-outline" size={18} color={theme.colors.warning} />
              <Text style={[styles.text, styles.fill]}>{tip}</Text>
            </View>
          ))}
        </Section>
      ) : null}
    </>
  );
}

interface SectionProps {
  /**
   * A key, not finished text: Section translates it itself, and the type keeps out keys that don't
   * exist.
   */
  title: PlainTextKey;
  styles: DetailStyles;
  children: ReactNode;
}

function Section({ title, styles, children }: SectionProps) {
  const { t } = useI18n();
  return (
    <View style={styles.card}>
      <Text style={styles.sectionTitle} role="heading">
        {t(title)}
      </Text>
      {children}
    </View>
  );
}

interface UsageItemProps {
  usage: GrammarUsage;
  /**
   * Counted from 1 for the reader, so the usage at index 0 shows 1.
   */
  number: number;
  styles: DetailStyles;
}

const UsageItem = ({ usage, number, styles }: UsageItemProps) => (
  <View style={styles.usage}>
    <View style={styles.line}>
      <View style={styles.number}>
        <Text style={styles.numberText}>{number}</Text>
      </View>
      <Text style={[styles.usageTitle, styles.fill]}>{usage.title}</Text>
    </View>
    {usage.description ? <Text style={styles.quiet}>{usage.description}</Text> : null}
    <ExampleItem en={usage.exampleEn} cn={usage.exampleCn} styles={styles} />
  </View>
);

interface ExampleItemProps {
  en: string;
  cn?: string;
  /**
   * The stretch to mark in the English sentence. Usages pass none, so their sentence stays plain.
   * For "She has gone home" and "HAS", the match starts at 4 and ends before 7, and "has" is
   * marked in the sentence's own letter case.
   */
  highlight?: string;
  styles: DetailStyles;
}

/**
 * The marked stretch is a Text nested in this one, so it keeps the size of the sentence and
 * changes only weight and colour.
 */
const ExampleItem = ({ en, cn, highlight, styles }: ExampleItemProps) => (
  <View style={styles.box}>
    <Text style={styles.english}>{renderHighlight(en, highlight, styles.highlight)}</Text>
    {cn ? <Text style={styles.quiet}>{cn}</Text> : null}
  </View>
);

/**
 * The explanation is indented by the width of an icon plus the gap of the row, which lines it up
 * with the sentences above it. The icon size here must therefore match ICON in the styles.
 */
const ErrorItem = ({ error, styles, theme }: Look & { error: GrammarCommonError }) => (
  <View style={styles.box}>
    <View style={styles.line}>
      <Icon name="close" size={18} color={theme.colors.error} />
      <Text style={[styles.wrong, styles.fill]}>{error.wrong}</Text>
    </View>
    <View style={styles.line}>
      <Icon name="check" size={18} color={theme.colors.success} />
      <Text style={[styles.correct, styles.fill]}>{error.correct}</Text>
    </View>
    {error.explanation ? (
      <Text style={[styles.quiet, styles.indented]}>{error.explanation}</Text>
    ) : null}
  </View>
);
