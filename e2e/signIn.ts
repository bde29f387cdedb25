import type { Page } from '@playwright/test';

import type { ApiResponse, SignIn } from '@/api';

let lastNumber = (Date.now() * 7 + process.pid * 1000) % 1e8;

/**
 * Makes the page find a user who signed in earlier; call it before the first `goto`. Every call takes a
 * phone number of its own, so tests that run side by side never share a learner.
 */
export async function signIn(page: Page, phone = `139${String(++lastNumber).padStart(8, '0')}`) {
  const reply = await page.request.post('/api/auth/login/phone', {
    data: { phone, verifyCode: '123456' },
  });
  const { data } = (await reply.json()) as ApiResponse<SignIn>;
  const { user, tokens } = data!;
  const stored = {
    '@user_profile': JSON.stringify(user),
    'secure.access_token': tokens.accessToken,
    'secure.refresh_token': tokens.refreshToken,
  };
  // Only once: a test may sign out and load the page again.
  await page.addInitScript((entries) => {
    if (sessionStorage.getItem('signedInByTest')) return;
    sessionStorage.setItem('signedInByTest', 'true');
    for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
  }, stored);
  return { user, phone, tokens };
}
