/*
 * Keeps one profile as JSON in the host's key-value store; a save replaces the one before.
 * Failures are logged and go no further, so callers can't tell a failed save or removal from a
 * successful one.
 */
import type { CurrentUser } from '@/api';
import { createLog } from '@/log';

import { getSessionHost } from './host';

const log = createLog('AuthStore');

const PROFILE_KEY = '@user_profile';

/** The signed-in user's profile as it was last seen: the next start shows it without asking. */
export async function loadUserProfile(): Promise<CurrentUser | null> {
  try {
    const text = await getSessionHost().keyValue.get(PROFILE_KEY);
    // Broken JSON throws into the catch and so counts as no profile, like a missing text.
    return text ? (JSON.parse(text) as CurrentUser | null) : null;
  } catch (error) {
    log.warn('Failed to load user profile:', error);
    return null;
  }
}

export async function saveUserProfile(user: CurrentUser): Promise<void> {
  try {
    await getSessionHost().keyValue.set(PROFILE_KEY, JSON.stringify(user));
  } catch (error) {
    log.warn('Failed to save user profile:', error);
  }
}

export async function removeUserProfile(): Promise<void> {
  try {
    await getSessionHost().keyValue.remove(PROFILE_KEY);
  } catch (error) {
    log.warn('Failed to clear user profile:', error);
  }
}
