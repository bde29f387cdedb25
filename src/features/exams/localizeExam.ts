import type { ExamType } from '@/api/exams';

/** An exam's name and description in the learner's language. */
export const localizeExam = (
  {
    name,
    nameZh,
    description,
    descriptionZh,
  }: Pick<ExamType, 'name' | 'nameZh' | 'description' | 'descriptionZh'>,
  language: string,
) => (language === 'zh-CN' ? { name: nameZh, description: descriptionZh } : { name, description });
