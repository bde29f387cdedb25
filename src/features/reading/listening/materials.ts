/*
 * Picks the Chinese title for Chinese readers, or the main title if it is missing.
 */
import type { ListeningMaterial } from '@/api/listening';
import type { Language } from '@/i18n';

export const getMaterialTitle = (
  { title, titleZh }: ListeningMaterial,
  language: Language,
): string => (language === 'zh-CN' && titleZh) || title;
