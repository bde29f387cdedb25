/*
 * Gathers a request's body in memory and turns it into fields and files, so that handlers read
 * JSON and multipart forms in the same way. The size is checked while the chunks arrive, and the
 * content type then picks the parser. A body that is too large, of another type or damaged ends in
 * a `Refusal`.
 */
import type { IncomingMessage } from 'node:http';

import { Fields } from './fields';
import { Refusal } from './reply';
import type { UploadedFile } from './route';

const LARGEST_BODY = 32 * 1024 * 1024;

export interface RequestBody {
  fields: Fields;
  files: UploadedFile[];
}

export async function readBody(request: IncomingMessage): Promise<RequestBody> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    // Checked before the chunk is kept, so memory stays bounded; exactly 32 MiB still passes.
    if (size > LARGEST_BODY) throw new Refusal(413, 'TOO_LARGE', 'The request is too large');
    chunks.push(chunk);
  }
  const bytes = Buffer.concat(chunks);
  const type = request.headers['content-type'] ?? '';
  // Comes before the type checks, so that a request without a body needs no content type.
  if (bytes.length === 0) return { fields: new Fields(null), files: [] };
  if (type.startsWith('multipart/form-data')) return readForm(bytes, type);
  if (type.startsWith('application/json'))
    return { fields: new Fields(parseJson(bytes)), files: [] };
  throw new Refusal(415, 'INVALID_REQUEST', 'Send JSON or a multipart form');
}

function parseJson(bytes: Buffer): unknown {
  try {
    return JSON.parse(bytes.toString('utf8'));
  } catch {
    throw new Refusal(400, 'INVALID_REQUEST', 'The body is not JSON');
  }
}

async function readForm(bytes: Buffer, type: string): Promise<RequestBody> {
  // `Response` serves as the form parser; it needs the full content type, which carries the
  // boundary between the parts.
  const form = await new Response(new Uint8Array(bytes), { headers: { 'content-type': type } })
    .formData()
    .catch(() => {
      throw new Refusal(400, 'INVALID_REQUEST', 'The multipart form is damaged');
    });
  const texts: Record<string, string> = {};
  const files: UploadedFile[] = [];
  // The application's tests compile this too, with the phone's types, whose forms can't be read.
  for (const [field, value] of form as unknown as Iterable<[string, string | File]>) {
    // Of several texts with one name the last stays, while files are all kept.
    if (typeof value === 'string') texts[field] = value;
    else {
      const content = Buffer.from(await value.arrayBuffer());
      files.push({ field, name: value.name, type: value.type, bytes: content });
    }
  }
  return { fields: new Fields(texts), files };
}
