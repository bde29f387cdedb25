/**
 * What a browser can't have is played by a script: JSON in the local storage under "device", read again
 * at every call, so that a test or a developer may change it at any time:
 *
 *   localStorage.device = JSON.stringify({ carrier: {}, wechat: { answer: 'cancel' } })
 */
export interface DeviceScript {
  /** Whether headphones are connected. */
  headphones?: boolean;
  /** Left out: the phone has no carrier check. `{}`: everything works, and the login page asks. */
  carrier?: {
    /** The phone's own number, which the login token holds. */
    phone?: string;
    /** "CMCC", "CUCC" or "CTCC"; null: the answer names none. */
    carrier?: string | null;
    /** Refuses the authorisation key. */
    refusesKey?: boolean;
    /** How the carrier's network answers: without the masked number, or not at all. */
    preLogin?: 'number' | 'noNumber' | 'failure';
    /**
     * What happens on the login page: its buttons wait for a tap ("ask"), the token comes at once
     * ("confirm"), nothing ever comes ("never"), or it fails with this code. The codes of the two
     * switches come after their event.
     */
    page?: 'ask' | 'confirm' | 'never' | CarrierPageFailure | (string & {});
    /** Every answer takes this long. */
    delayMs?: number;
  };
  /** Left out: not installed. `{}`: the user grants the request. */
  wechat?: {
    installed?: boolean;
    /** The "…Rejected" endings come as a rejection that names the code, the others as an answer. */
    answer?:
      | 'grant'
      | 'noCode'
      | 'cancel'
      | 'cancelRejected'
      | 'refuse'
      | 'refuseRejected'
      | 'error'
      | 'errorRejected';
    /** The authorisation code; the server knows the person by what stands before its first ".". */
    code?: string;
    delayMs?: number;
  };
}
export type CarrierPageFailure =
  'USER_CANCELLED' | 'E_USER_SWITCHED' | 'E_USER_SWITCH_TO_WECHAT' | 'PRE_LOGIN_EXPIRED';

export function readDeviceScript(): DeviceScript {
  return JSON.parse(localStorage.getItem('device') ?? '{}') as DeviceScript;
}

export const delay = (ms = 0) => new Promise<void>((done) => setTimeout(done, ms));
