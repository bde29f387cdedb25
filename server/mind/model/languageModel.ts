import type { Field } from './fields';

export interface LanguageModelSettings {
  /** Of a server that speaks the common chat-completions form: "http://localhost:11434/v1". */
  url: string;
  key?: string;
  model: string;
  timeoutMs?: number;
}

export interface ModelMessage {
  role: 'system' | 'user' | 'assistant';
  content: string;
}

const LONGEST_WAIT_MS = 30_000;

/** Asks for an answer with the given fields, and fails when none comes in time or it doesn't have them. */
export async function askModel<T>(
  settings: LanguageModelSettings,
  messages: readonly ModelMessage[],
  answer: Field<T>,
): Promise<T> {
  const signal = AbortSignal.timeout(settings.timeoutMs ?? LONGEST_WAIT_MS);
  const schema = { name: 'answer', strict: true, schema: answer.schema };
  const response = await post(settings, signal, {
    messages,
    response_format: { type: 'json_schema', json_schema: schema },
  });
  // Not every server can be held to a schema. The others are told in words.
  const told = `Answer only with JSON that fits this schema:\n${JSON.stringify(answer.schema)}`;
  const accepted =
    response.status === 400 || response.status === 422
      ? await post(settings, signal, {
          messages: [...messages, { role: 'system', content: told }],
        })
      : response;
  if (!accepted.ok) throw new Error(`The language model answers ${accepted.status}`);
  const { choices } = (await accepted.json()) as {
    choices?: { message?: { content?: string | null } }[];
  };
  return answer.read(parseJson(choices?.[0]?.message?.content ?? ''));
}

const post = (
  { url, key, model }: LanguageModelSettings,
  signal: AbortSignal,
  body: object,
): Promise<Response> =>
  fetch(`${url.replace(/\/+$/, '').replace(/\/chat\/completions$/, '')}/chat/completions`, {
    method: 'POST',
    signal,
    headers: {
      'content-type': 'application/json',
      ...(key && { authorization: `Bearer ${key}` }),
    },
    body: JSON.stringify({ model, ...body }),
  });

/** Some models think aloud or put their answer between marks. */
function parseJson(content: string): unknown {
  const spoken = content.replace(/<think>.*?<\/think>/gs, '');
  try {
    return JSON.parse(spoken.slice(spoken.indexOf('{'), spoken.lastIndexOf('}') + 1));
  } catch {
    // The parser's own message would put parts of the conversation into the log.
    throw new Error("The language model's answer is no JSON");
  }
}
