/** Month and day in the device's time zone; with the year when it isn't the current one. */
export function formatWrongDate(time: number, now = new Date()): string {
  const date = new Date(time);
  const day = `${date.getMonth() + 1}/${date.getDate()}`;
  return date.getFullYear() === now.getFullYear() ? day : `${date.getFullYear()}/${day}`;
}
