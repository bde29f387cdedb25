/*
 * Shows a legal text block by block, with a button that switches between Chinese and English and a
 * link to the third-party notices. The language picks both the text and the labels around it. It
 * is state of this component, so switching here doesn't change the application's language.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import type { Language } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { LEGAL_VERSION, type LegalDocumentText, readBlocks } from './legalText';
import { LegalPage } from './LegalPage';
import { ThirdPartyNotices } from './ThirdPartyNotices';

const { version, updatedAt } = LEGAL_VERSION;
/**
 * The parts go into both date lines as they stand, with no padding added.
 */
const [year, month, day] = updatedAt;

/**
 * Each entry names the other language as its target, so pressing the switch twice leads back. The
 * switch is labelled in the language that it leads to, for a reader who can't read the current
 * one. With "as const" otherLanguage stays a literal that setLanguage accepts.
 */
const LABELS = {
  'zh-CN': {
    date: `版本号：v${version}    最后更新时间：${year}年${month}月${day}日`,
    email: '邮箱：',
    notices: '第三方声明',
    otherLanguage: 'en',
    switchText: 'EN',
    switchLabel: 'Read in English',
  },
  en: {
    date: `Version: v${version}    Last updated: ${year}-${month}-${day}`,
    email: 'Email: ',
    notices: 'Third-party notices',
    otherLanguage: 'zh-CN',
    switchText: '中',
    switchLabel: '阅读中文版',
  },
} as const;

/** A legal document. It opens in Chinese, the text that binds, whatever language the application has. */
export function LegalDocument({ texts, onBack }: { texts: LegalDocumentText; onBack(): void }) {
  const { theme } = useTheme();
  const [language, setLanguage] = useState<Language>('zh-CN');
  // The notices are rendered beside the page, which stays mounted, so closing them returns to the
  // document in the language chosen.
  const [hasNotices, setHasNotices] = useState(false);
  const styles = createStyles(theme);
  const { title, body } = texts[language];
  const labels = LABELS[language];
  // The index can serve as key because the blocks are derived from a fixed text and are never
  // reordered on their own. Only contact blocks get the email label put before their text.
  return (
    <>
      <LegalPage
        title={title}
        onBack={onBack}
        right={
          <Tappable
            aria-label={labels.switchLabel}
            onPress={() => setLanguage(labels.otherLanguage)}
            style={styles.switch}
          >
            <Text style={styles.switchText}>{labels.switchText}</Text>
          </Tappable>
        }
      >
        <Text style={styles.date}>{labels.date}</Text>
        {readBlocks(body).map(({ kind, text }, index) => (
          <Text
            key={index}
            role={kind === 'heading' || kind === 'subheading' ? 'heading' : undefined}
            selectable
            style={[styles.text, styles[kind]]}
          >
            {kind === 'contact' ? labels.email + text : text}
          </Text>
        ))}
        <Tappable onPress={() => setHasNotices(true)} style={styles.notices}>
          <Text style={[styles.text, styles.contact]}>{labels.notices}</Text>
        </Tappable>
      </LegalPage>
      {hasNotices ? (
        <ThirdPartyNotices title={labels.notices} onBack={() => setHasNotices(false)} />
      ) : null}
    </>
  );
}

/**
 * A block's kind is used as the name of its style, so each kind that readBlocks yields needs an
 * entry here. The shared text style comes first and the kind's own overrides it: a heading
 * replaces the size but keeps the colour, a contact replaces the colour.
 */
const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    date: { marginBottom: 20, textAlign: 'right', fontSize: 12, color: colors.text.secondary },
    text: { fontSize: 14, lineHeight: 22, color: colors.text.primary },
    heading: { marginTop: 24, marginBottom: 12, fontSize: 16, fontWeight: '700' },
    subheading: { marginTop: 16, marginBottom: 8, fontSize: 15, fontWeight: '600' },
    paragraph: { marginBottom: 12 },
    item: { marginBottom: 8, paddingLeft: 8 },
    contact: { marginBottom: 8, color: colors.primary },
    notices: { minHeight: 44, marginTop: 16, justifyContent: 'center', alignSelf: 'flex-start' },
    switch: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
    switchText: { fontSize: 14, fontWeight: '600', color: colors.primary },
  });
