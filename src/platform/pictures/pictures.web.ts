import { files } from '../files/files';
import { createCallWorker } from '../worker/callWorker';
import type { PictureCalls } from './pictures.worker';
import type { Pictures } from './types';

// A large photo takes a second, in which the page would stand still.
const call = createCallWorker<PictureCalls>(
  () => new Worker(new URL('./pictures.worker', window.location.href)), // Metro recognises exactly this form
);

export const pictures: Pictures = {
  async change(uri, change = {}) {
    const original = await fetch(await files.toPlayable(uri));
    const { bytes, ...size } = await call('change', await original.blob(), change);
    const newUri = files.uriOf('cache', 'temp', `${crypto.randomUUID()}.jpg`);
    files.write(newUri, bytes);
    return { uri: newUri, ...size };
  },
};
