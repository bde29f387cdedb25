/*
 * Takes in a picture, names it afresh and serves it under the address given back. The type comes
 * from the file's first bytes and is stored with the picture, so serving it needs no second look.
 * Uploading needs a user; fetching is open to whoever has the address.
 */
import { randomUUID } from 'node:crypto';

import { ENDPOINTS } from '@/api/endpoints';

import { bytes, notFound, ok } from '../http/reply';
import { openRoute, route, type Route } from '../http/route';
import { refuse } from '../refusals';
import { slot } from '../store';

interface Upload {
  type: string;
  base64: string;
}

/**
 * Keyed by "folder/name", the same two parts that the address ends in. The bytes are kept as
 * base64 text.
 */
const uploads = slot('uploads', (): Record<string, Upload> => ({}));

/** By the first bytes: what a browser is told to show must not depend on the sender's word. */
function typeOfPicture(file: Buffer): { type: string; extension: string } | null {
  if (file.subarray(0, 3).equals(Buffer.from([0xff, 0xd8, 0xff])))
    return { type: 'image/jpeg', extension: 'jpg' };
  if (file.subarray(0, 4).equals(Buffer.from([0x89, 0x50, 0x4e, 0x47])))
    return { type: 'image/png', extension: 'png' };
  // In latin1 each byte is one character, so positions in the text are positions in the file.
  const text = file.subarray(0, 12).toString('latin1');
  if (text.startsWith('GIF8')) return { type: 'image/gif', extension: 'gif' };
  // Bytes 4 to 7 hold the size in between and are not compared; "WEBP" must be the last four of
  // the twelve.
  if (text.startsWith('RIFF') && text.endsWith('WEBP'))
    return { type: 'image/webp', extension: 'webp' };
  // The brand after "ftyp" decides: "heic" and "mif1" pass, while an MP4 video's "isom" does not.
  if (text.slice(4, 8) === 'ftyp' && /hei|mif1/.test(text.slice(8)))
    return { type: 'image/heic', extension: 'heic' };
  return null;
}

/** Pictures that users send: avatars and screenshots. */
export const uploadRoutes: readonly Route[] = [
  route('POST', ENDPOINTS.UPLOAD_SINGLE, (call) => {
    const folder = call.body.oneOf('folder', ['avatars', 'feedback']);
    const file = call.files.find(({ field }) => field === 'file');
    const picture = file && typeOfPicture(file.bytes);
    if (!picture) throw refuse(call, 'NOT_A_PICTURE');
    // The sender's file name is not used. A random name keeps uploads from overwriting each other.
    const name = `${randomUUID()}.${picture.extension}`;
    call.server.store.shared(uploads)[`${folder}/${name}`] = {
      type: picture.type,
      base64: file.bytes.toString('base64'),
    };
    const url = `${call.origin}/uploads/${folder}/${name}`;
    return ok({ url, cdnUrl: url });
  }),
  openRoute('GET', '/uploads/:folder/:name', ({ server, params }) => {
    const upload = server.store.shared(uploads)[`${params.folder}/${params.name}`];
    if (!upload) throw notFound('Picture');
    // A stored picture isn't replaced under its name, so it may be cached for a year.
    return bytes(Buffer.from(upload.base64, 'base64'), upload.type, {
      'cache-control': 'public, max-age=31536000, immutable',
    });
  }),
];
