import { RefusedError } from './errors';

/** A refusal can come as an ordinary reply: then, or without what it should hold, it is a failure after all. */
export function checkReply<Reply extends object>(
  reply: Reply,
  ...required: (keyof Reply)[]
): Reply {
  const { success, error } = reply as { success?: boolean; error?: string };
  if (success === false || required.some((field) => !reply[field]))
    throw new RefusedError(error || 'The reply lacks what was asked for');
  return reply;
}
