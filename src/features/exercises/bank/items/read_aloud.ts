/*
 * Supplies ten English sentences with Chinese translations, handed to numberItems under the type
 * name 'read_aloud' and the prefix 'ra'.
 */
import { numberItems } from '../numberItems';

/**
 * Entries have the same two fields as those in listen_repeat, so only the type name and prefix
 * passed here keep the two lists apart. No sentence appears in both.
 */
export const readAloud = numberItems('read_aloud', 'ra', [
  {
    sentence: 'The library closes early on public holidays.',
    sentenceCn: '公共假日图书馆会提前关门。',
  },
  {
    sentence: 'My cousin is learning to drive this summer.',
    sentenceCn: '我表哥今年夏天在学开车。',
  },
  {
    sentence: 'We bought fresh bread from the corner shop.',
    sentenceCn: '我们在街角的小店买了新鲜面包。',
  },
  { sentence: "Don't forget to charge your phone tonight.", sentenceCn: '今晚别忘了给手机充电。' },
  {
    sentence: 'She scored the winning goal in the last minute.',
    sentenceCn: '她在最后一分钟踢进了制胜球。',
  },
  { sentence: 'There is a long line at the ticket office.', sentenceCn: '售票处排着长队。' },
  {
    sentence: 'I would rather walk than wait for a taxi.',
    sentenceCn: '我宁愿走路，也不想等出租车。',
  },
  { sentence: 'My aunt grows tomatoes on her balcony.', sentenceCn: '我姑姑在阳台上种西红柿。' },
  { sentence: 'The meeting was shorter than we expected.', sentenceCn: '会议比我们预想的短。' },
  {
    sentence: 'Could we have a table by the window, please?',
    sentenceCn: '请问能给我们一张靠窗的桌子吗？',
  },
]);
