import type { ListeningMaterial } from '@/api/listening';
import type { Language } from '@/i18n';
import { twoDigits } from '@/twoDigits';

/** "3:05". */
export const formatDuration = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${twoDigits(seconds % 60)}`;

export const getMaterialTitle = (
  { title, titleZh }: ListeningMaterial,
  language: Language,
): string => (language === 'zh-CN' && titleZh) || title;
