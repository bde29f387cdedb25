/*
 * Offers data to the browser's share sheet if `canShare` accepts exactly that data, and otherwise
 * takes another way. A browser without `canShare` gives undefined and so goes the other way too.
 */
import { clipboard } from '../clipboard/clipboard';
import { files } from '../files/files';
import type { Share } from './types';

async function openSheet(data: ShareData) {
  try {
    await navigator.share(data);
  } catch (error) {
    // Closing the sheet rejects with AbortError, which ends here as success; other errors go on to
    // the caller.
    if (!(error instanceof DOMException && error.name === 'AbortError')) throw error; // dismissed
  }
}

function download(url: string, name: string) {
  const link = document.createElement('a');
  link.href = url;
  link.download = name;
  link.click();
}

// Desktop browsers often lack the sheet: there a text is copied, and a file saved.
export const share: Share = {
  async shareText(text) {
    const data = { text };
    await (navigator.canShare?.(data) ? openSheet(data) : clipboard.write(text));
  },
  async shareFile(uri, mimeType) {
    // The location is encoded: "my%20photo.jpg" is shared as "my photo.jpg".
    const name = decodeURIComponent(uri.slice(uri.lastIndexOf('/') + 1));
    const file = new File([await files.readBytes(uri)] as BlobPart[], name, { type: mimeType });
    const data = { files: [file] };
    if (navigator.canShare?.(data)) await openSheet(data);
    else download(await files.toPlayable(uri), name);
  },
};
