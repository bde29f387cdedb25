import { ENDPOINTS } from '@/api/endpoints';
import type { UserId } from '@/ids';

import type { Tokens } from '../accounts';
import type { RunningServer } from '../createServer';

export interface Answer {
  status: number;
  // Tests read deep into replies of many shapes, and fail at once when a field isn't there.
  body: { success: boolean; data: Record<string, unknown>; errorCode?: string } & Record<
    string,
    unknown
  >;
}

/** Sends JSON over real HTTP, as the application does. */
export async function send(
  server: RunningServer,
  method: string,
  path: string,
  body?: object,
  accessToken?: string,
): Promise<Answer> {
  const response = await fetch(server.url + path, {
    method,
    headers: {
      ...(body && { 'content-type': 'application/json' }),
      ...(accessToken && { authorization: `Bearer ${accessToken}` }),
    },
    body: body && JSON.stringify(body),
  });
  return { status: response.status, body: (await response.json()) as Answer['body'] };
}

export interface TestUser {
  id: UserId;
  tokens: Tokens;
  send(method: string, path: string, body?: object): Promise<Answer>;
}

/** Signs in by phone; an unknown number makes a new user. */
export async function signInTestUser(server: RunningServer, phone: string): Promise<TestUser> {
  const request = { phone, verifyCode: '123456' };
  const { body } = await send(server, 'POST', ENDPOINTS.AUTH_LOGIN_PHONE, request);
  const { user, tokens } = body.data as { user: { id: UserId }; tokens: Tokens };
  return {
    id: user.id,
    tokens,
    send: (method, path, data) => send(server, method, path, data, tokens.accessToken),
  };
}
