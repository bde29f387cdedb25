/** What a handler answers: an object is sent as JSON, a `Buffer` as it is. */
export interface Reply {
  status: number;
  headers?: Record<string, string>;
  body: object | Buffer;
}

/** The envelope that most exchanges use. */
export const ok = (data: unknown = null): Reply => ({ status: 200, body: { success: true, data } });

/** An ordinary answer that says no: the application reads `success` and shows `error`. */
export const unsuccessful = (error: string, errorCode?: string): Reply => ({
  status: 200,
  body: { success: false, error, errorCode },
});

/** For the exchanges whose fields stand at the top level of the body. */
export const plain = (body: object): Reply => ({ status: 200, body });

export const bytes = (body: Buffer, type: string, headers: Record<string, string> = {}): Reply => ({
  status: 200,
  headers: { 'content-type': type, ...headers },
  body,
});

/** Thrown by a handler to refuse a request. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly errorCode: string,
    message: string,
  ) {
    super(message);
  }
}

export const notFound = (what: string): Refusal =>
  new Refusal(404, 'NOT_FOUND', `${what} not found`);

export const refusalReply = ({ status, errorCode, message }: Refusal): Reply => ({
  status,
  body: { success: false, error: message, errorCode },
});
