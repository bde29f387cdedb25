/*
 * Exercises the indexed files over a store in memory. The tests look at both sides of the design:
 * what the index answers at once, and what the store holds later. A second set of files made over
 * the same store plays a restart, and a store whose writes fail shows how the index finds its way
 * back.
 */
import { createMemoryFiles, createMemoryFileStore } from '../../../test/fakes/memoryFiles';

const bytes = (...values: number[]) => new Uint8Array(values);

describe('files over a slower store', () => {
  it('answers at once, and a restart finds everything where it was', async () => {
    const store = createMemoryFileStore();
    const files = await createMemoryFiles(store);
    const clip = files.uriOf('cache', 'audio', 'a.wav');
    const kept = files.uriOf('documents', 'records', '口译.wav');

    const header = bytes(0, 0);
    files.write(clip, header);
    // Without a copy made at `write`, these nines could end up in the file.
    header.fill(9); // the caller uses its bytes again
    files.append(clip, bytes(3, 4, 5));
    // The file is 0 0 3 4 5 by now; one byte at offset 1 makes it 0 7 3 4 5 and leaves the length
    // at 5.
    files.patch(clip, 1, bytes(7));
    files.move(clip, kept);
    // The old path is used again right after the move, so the store must carry out both in order
    // or the moved file would get this text.
    files.write(clip, '墨');

    // The first round asks the index that made the changes, the second one that was loaded from
    // the store.
    for (const current of [files, await createMemoryFiles(store)]) {
      expect(current.sizeOf(kept)).toBe(5);
      expect([...(await current.readBytes(kept))]).toEqual([0, 7, 3, 4, 5]);
      // The character is the three bytes E5 A2 A8 in UTF-8, which are "5aKo" in Base64.
      expect(await current.readBase64(clip)).toBe('5aKo');
      expect(current.list(current.uriOf('documents'))).toMatchObject([
        { name: 'records', isFolder: true },
      ]);
      expect(current.list(current.uriOf('documents', 'records'))).toMatchObject([
        { name: '口译.wav', uri: kept, sizeBytes: 5, isFolder: false },
      ]);
    }
  });

  it('takes paths with and without "file://", and nothing from elsewhere', async () => {
    const files = await createMemoryFiles();
    const uri = files.uriOf('documents', 'a.wav');
    files.write(uri, bytes(1));
    expect(files.exists(uri.replace('file://', ''))).toBe(true);
    files.delete(uri.replace('file://', ''));
    expect(files.exists(uri)).toBe(false);
    expect(() => files.exists('blob:http://localhost/1')).toThrow('not a file');
  });

  it('deletes a folder with all it holds, but not its neighbour of a similar name', async () => {
    const files = await createMemoryFiles();
    files.write(files.uriOf('cache', 'audio', 'deep', 'a.mp3'), bytes(1));
    // "cache/audio2" begins with "cache/audio", so comparing the bare beginnings would delete it
    // too.
    files.write(files.uriOf('cache', 'audio2', 'b.mp3'), bytes(1));
    files.delete(files.uriOf('cache', 'audio'));
    files.delete(files.uriOf('cache', 'audio')); // missing now: no error
    expect(files.list(files.uriOf('cache')).map(({ name }) => name)).toEqual(['audio2']);
    await expect(files.readBytes(files.uriOf('cache', 'audio', 'deep', 'a.mp3'))).rejects.toThrow();
  });

  it('reports a failed write, and goes back to what is really stored', async () => {
    const error = jest.spyOn(console, 'error').mockImplementation();
    const store = createMemoryFileStore();
    const files = await createMemoryFiles(store);
    const [old, fresh] = [files.uriOf('cache', 'old'), files.uriOf('cache', 'fresh')];
    files.write(old, bytes(1));
    // Only writes from here on fail; the one byte of `old` is already with the store.
    jest.spyOn(store, 'write').mockRejectedValue(new Error('disk full'));
    files.append(old, bytes(2, 3));
    files.write(fresh, bytes(1));
    // The index counts 1 + 2 bytes at once, before the failure is known.
    expect(files.sizeOf(old)).toBe(3);
    // Gives the rejections, and the lookups that correct the index, time to run.
    await new Promise(setImmediate);

    expect(error).toHaveBeenCalledTimes(2);
    // `old` returns to its stored byte, while `fresh` never reached the store and disappears.
    expect(files.sizeOf(old)).toBe(1);
    expect(files.exists(fresh)).toBe(false);
    error.mockRestore();
  });

  it('hands players an address of the current content, and forms the file itself', async () => {
    const files = await createMemoryFiles();
    const uri = files.uriOf('cache', 'a.jpg');
    const load = async () => (await fetch(await files.toPlayable(uri))).text();
    files.write(uri, 'old');
    expect(await load()).toBe('old');
    // The change ends the first address, so the next call has to make one from the new content.
    files.write(uri, 'new');
    expect(await load()).toBe('new');
    expect(await files.toPlayable('https://example.com/a.jpg')).toBe('https://example.com/a.jpg');

    const form = new FormData();
    await files.appendTo(form, 'file', { uri, type: 'image/jpeg', name: 'avatar.jpg' });
    const part = form.get('file') as File;
    expect([part.name, part.type, await part.text()]).toEqual(['avatar.jpg', 'image/jpeg', 'new']);
  });
});
