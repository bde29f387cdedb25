/*
 * Gives learners their invite code, statistics and list of invitations, and lets them apply
 * somebody else's code. The rules are in the functions called.
 */
import { ENDPOINTS } from '@/api/endpoints';

import { ok, unsuccessful } from '../http/reply';
import { route, type Route } from '../http/route';
import {
  applyInviteCode,
  getInvitationStats,
  getInviteCode,
  listInvitations,
} from '../invitations';

export const invitationRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.INVITATION_CODE, ({ server, userId }) =>
    ok({ inviteCode: getInviteCode(server, userId) }),
  ),
  route('GET', ENDPOINTS.INVITATION_STATS, ({ server, userId }) =>
    ok(getInvitationStats(server, userId)),
  ),
  route('GET', ENDPOINTS.INVITATION_LIST, ({ server, userId }) =>
    ok(listInvitations(server, userId)),
  ),
  route('POST', ENDPOINTS.INVITATION_APPLY, (call) => {
    // A returned value is the reason for refusing and goes out through `unsuccessful`, not as a
    // thrown error; a falsy one means the code was applied.
    const refusal = applyInviteCode(call, call.body.text('inviteCode'));
    return refusal ? unsuccessful(refusal) : ok();
  }),
];
