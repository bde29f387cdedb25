import { createCallWorker } from '../worker/callWorker';
import { createIndexedFiles } from './createIndexedFiles';
import type { FileStore } from './fileStore';
import type { Files } from './types';

// Only a worker can write into the middle of a stored file without copying all of it.
const call = createCallWorker<Pick<FileStore, keyof FileStore>>(
  () => new Worker(new URL('./files.worker', window.location.href)), // Metro recognises exactly this form
  { handOver: true },
);

export const files: Files = createIndexedFiles({
  load: () => call('load'),
  find: (path) => call('find', path),
  createFolder: (path) => call('createFolder', path),
  write: (...file) => call('write', ...file),
  move: (from, to) => call('move', from, to),
  remove: (path) => call('remove', path),
  read: (path) => call('read', path),
});
