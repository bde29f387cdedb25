/** Makes each sound when it is first asked for, and keeps it; one that failed is made anew the next time. */
export function keepSounds(
  make: (name: string) => Promise<Buffer>,
): (name: string) => Promise<Buffer> {
  const sounds = new Map<string, Promise<Buffer>>();
  return (name) => {
    const known = sounds.get(name);
    if (known) return known;
    const sound = make(name);
    sounds.set(name, sound);
    sound.catch(() => sounds.delete(name));
    return sound;
  };
}
