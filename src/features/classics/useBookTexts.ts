import { useI18n } from '@/i18n';

/** Which of a book's texts are shown: the Chinese ones to whoever uses the application in Chinese, where there are any. */
export function useBookTexts() {
  const { t, effectiveLanguage } = useI18n();
  const isChinese = effectiveLanguage === 'zh-CN';
  return {
    t,
    isChinese,
    pick: (english: string, chinese?: string | null) => (isChinese && chinese) || english,
  };
}
