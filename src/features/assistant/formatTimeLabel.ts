import { isSameDayCN, parseUTCTimestamp } from '@/localDate';
import { twoDigits } from '@/twoDigits';

/** "09:05", with the date before it on any other day. Days change in China, the digits are the device's clock. */
export function formatTimeLabel(createdAt: string, now: number = Date.now()): string {
  const instant = parseUTCTimestamp(createdAt);
  const time = [instant.getHours(), instant.getMinutes()].map(twoDigits).join(':');
  if (isSameDayCN(instant, now)) return time;
  return `${instant.getMonth() + 1}/${instant.getDate()} ${time}`;
}
