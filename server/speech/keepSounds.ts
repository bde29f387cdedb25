/** Makes each sound when it is first asked for, and keeps it; one that failed is made anew the next time. */
export function keepSounds<Key = string>(
  make: (key: Key) => Promise<Buffer>,
): (key: Key) => Promise<Buffer> {
  const sounds = new Map<Key, Promise<Buffer>>();
  return (key) => {
    const known = sounds.get(key);
    if (known) return known;
    const sound = make(key);
    sounds.set(key, sound);
    sound.catch(() => sounds.delete(key));
    return sound;
  };
}
