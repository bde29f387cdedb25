/*
 * Gives each learner one lasting invitation code and rewards both sides when another learner uses
 * it. A shared table leads from a code to its owner, and a slot per user holds the own code, the
 * invitations made and the inviter. getInviteCode fills the table in which applyInviteCode looks
 * codes up; the list and the totals are both read from the invitations.
 */
import { randomInt, randomUUID } from 'node:crypto';

import type { InvitationRecord, InvitationStats } from '@/api/engagement';
import type { UserId } from '@/ids';

import type { ServerContext } from './context';
import type { Call } from './http/route';
import { grant, reward } from './rewards';
import { slot } from './store';

/** For both sides. */
const INVITATION_XP = 100;

/** Without signs that look alike. */
const SIGNS = 'ABCDEFGHJKMNPQRSTUVWXYZ23456789';
const LENGTH = 6;

interface Invitation {
  id: string;
  invitee: UserId;
  at: number;
}

const codes = slot('inviteCodes', (): Record<string, UserId> => ({}));
const own = slot('invitations', () => ({
  code: '',
  invited: [] as Invitation[],
  /** Whose code this learner has used. */
  inviter: null as UserId | null,
}));

export function getInviteCode({ store }: ServerContext, userId: UserId): string {
  const mine = store.ofUser(userId, own);
  const taken = store.shared(codes);
  // Draws again until a code is free. A learner who has one skips the loop, so the code stays the
  // same.
  while (!mine.code) {
    const code = Array.from({ length: LENGTH }, () => SIGNS[randomInt(SIGNS.length)]).join('');
    if (taken[code]) continue;
    taken[code] = userId;
    mine.code = code;
    store.saveSoon(userId); // it may be passed on at once
  }
  return mine.code;
}

/** Gives the reason when it is refused. */
export function applyInviteCode(
  call: Call,
  code: string,
): 'invalid_code' | 'self_invite' | 'already_invited' | null {
  const { server, userId } = call;
  const mine = server.store.ofUser(userId, own);
  // Codes are stored in capitals, so " ab2cd3 " finds the entry AB2CD3.
  const inviter = server.store.shared(codes)[code.trim().toUpperCase()];
  if (!inviter) return 'invalid_code';
  if (inviter === userId) return 'self_invite';
  // A learner can use one code in all, not one per inviter.
  if (mine.inviter) return 'already_invited';
  // Nothing is awaited between the check and this line, so two requests at once can't both pass.
  mine.inviter = inviter;
  const invitation = { id: randomUUID(), invitee: userId, at: server.now() };
  server.store.ofUser(inviter, own).invited.unshift(invitation);
  grant(server, inviter, { xp: INVITATION_XP });
  reward(call, { xp: INVITATION_XP });
  return null;
}

/** The newest first. */
export const listInvitations = (
  { store, accounts }: ServerContext,
  userId: UserId,
): InvitationRecord[] =>
  store.ofUser(userId, own).invited.map(({ id, invitee, at }) => ({
    id,
    invitee: { nickname: accounts.byId(invitee)?.nickname ?? '' },
    createdAt: new Date(at).toISOString(),
    rewardGranted: true,
  }));

export function getInvitationStats({ store }: ServerContext, userId: UserId): InvitationStats {
  const totalInvited = store.ofUser(userId, own).invited.length;
  // Follows from the count: three invitations make 300. Changing INVITATION_XP would therefore
  // also change the totals shown for earlier invitations.
  return { totalInvited, totalXpEarned: totalInvited * INVITATION_XP };
}
