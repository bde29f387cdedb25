/*
 * Creates accounts and hands out random tokens that stand for them until they run out. Accounts,
 * access grants and refresh grants live in three shared records of the store, the grants keyed by
 * the token itself. Issuing writes through one private helper, token lookups go through another
 * that checks the time, and a third deletes in bulk. Time comes from the injected clock, so
 * lifetimes follow whatever `now` returns.
 */
import { randomBytes, randomUUID } from 'node:crypto';

import type { UserId } from '@/ids';

import { slot, type Store } from './store';

export interface Account {
  id: UserId;
  username: string;
  nickname: string;
  phone: string | null;
  avatar: string | null;
  bio: string | null;
  gender: string | null;
  birthday: string | null;
  /** What the WeChat account is known by; kept from the application. */
  wechatId: string | null;
  wechatNickname: string | null;
  wechatAvatar: string | null;
  createdAt: number;
}

export interface Tokens {
  accessToken: string;
  refreshToken: string;
}

interface Grant {
  userId: UserId;
  expiresAt: number;
}

const accounts = slot('accounts', (): Record<string, Account> => ({}));
const accessGrants = slot('accessTokens', (): Record<string, Grant> => ({}));
const refreshGrants = slot('refreshTokens', (): Record<string, Grant> => ({}));

export interface TokenSettings {
  accessTokenMs: number;
  refreshTokenMs: number;
  /** Whether a refresh token can be used only once. */
  rotateRefreshTokens: boolean;
}

/** Who may come in: the accounts and the tokens given to them. */
export class Accounts {
  constructor(
    private readonly store: Store,
    private readonly now: () => number,
    readonly settings: TokenSettings,
  ) {}

  all(): Account[] {
    return Object.values(this.store.shared(accounts));
  }

  byId(id: string): Account | null {
    return this.store.shared(accounts)[id] ?? null;
  }

  /**
   * What is known overrides the defaults, but the fresh id comes after it, so an id passed in
   * never wins and the record's key always equals the account's own id.
   */
  create(known: Partial<Account>): Account {
    const id = randomUUID() as UserId;
    const account: Account = {
      username: `learner_${id.slice(0, 8)}`,
      nickname: `学员${id.slice(0, 4)}`,
      phone: null,
      avatar: null,
      bio: null,
      gender: null,
      birthday: null,
      wechatId: null,
      wechatNickname: null,
      wechatAvatar: null,
      createdAt: this.now(),
      ...known,
      id,
    };
    this.store.shared(accounts)[id] = account;
    return account;
  }

  issueTokens(userId: UserId): Tokens {
    return {
      accessToken: this.grant(accessGrants, userId, this.settings.accessTokenMs),
      refreshToken: this.grant(refreshGrants, userId, this.settings.refreshTokenMs),
    };
  }

  /** Whose access token this is; null once it has run out. */
  userOfToken(accessToken: string): UserId | null {
    return this.holder(accessGrants, accessToken);
  }

  /**
   * Takes an unchecked value, so a missing or non-text token simply yields null. Looking doesn't
   * use the token up, even when tokens rotate.
   */
  ownerOfRefreshToken(refreshToken: unknown): UserId | null {
    return typeof refreshToken === 'string' ? this.holder(refreshGrants, refreshToken) : null;
  }

  /** New tokens for a valid refresh token, else null. */
  refresh(refreshToken: string): Tokens | null {
    const userId = this.holder(refreshGrants, refreshToken);
    if (!userId) return null;
    // The key written last wins: the caller gets back the refresh token it sent, which keeps its
    // first expiry.
    if (!this.settings.rotateRefreshTokens) return { ...this.issueTokens(userId), refreshToken };
    // Gone before the new pair is made, so a second use of the same token finds no grant and gets
    // null.
    delete this.store.shared(refreshGrants)[refreshToken];
    return this.issueTokens(userId);
  }

  /** Ends the access tokens of one user, or of all; their refresh tokens stay good. */
  expireAccessTokens(userId?: string): void {
    this.drop(accessGrants, userId);
  }

  revokeRefreshTokens(userId?: string): void {
    this.drop(refreshGrants, userId);
  }

  private grant(grants: typeof accessGrants, userId: UserId, lifetimeMs: number): string {
    // 24 random bytes become 32 characters that need no escaping in a URL.
    const token = randomBytes(24).toString('base64url');
    this.store.shared(grants)[token] = { userId, expiresAt: this.now() + lifetimeMs };
    return token;
  }

  private holder(grants: typeof accessGrants, token: string): UserId | null {
    const all = this.store.shared(grants);
    const grant = all[token];
    if (!grant) return null;
    // The end itself is too late: granted at 1000 for 500 ms, a token works at 1499 and fails at
    // 1500.
    if (grant.expiresAt > this.now()) return grant.userId;
    // No timer clears old grants; one that ran out goes when it is next presented or dropped.
    delete all[token];
    return null;
  }

  private drop(grants: typeof accessGrants, userId?: string): void {
    // Without a user every grant goes. Object.entries has copied the list, so deleting inside the
    // loop skips nothing.
    const all = this.store.shared(grants);
    for (const [token, grant] of Object.entries(all))
      if (userId === undefined || grant.userId === userId) delete all[token];
  }
}
