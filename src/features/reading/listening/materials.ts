import type { ListeningMaterial } from '@/api/listening';
import type { Language } from '@/i18n';

/** "3:05". */
export const formatDuration = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

export const getMaterialTitle = (
  { title, titleZh }: ListeningMaterial,
  language: Language,
): string => (language === 'zh-CN' && titleZh) || title;
