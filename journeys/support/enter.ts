import type { Page } from '@playwright/test';
import type { trySandbox } from '../../sandbox/testing';

const member = { isLoggedIn: true, emailVerified: true, phoneVerified: true };

/**
 * Signs in without the sign-in page: writes into the browser's storage what an earlier sign-in of this account
 * would have stored. `kept` adds fields to the stored slice `auth`.
 */
export async function enter(
  page: Page,
  sandbox: Awaited<ReturnType<typeof trySandbox>>,
  key: string,
  kept: object = {},
) {
  const { token, id: user, username } = await sandbox.signIn(key);
  await page.goto('/_sandbox');
  await page.evaluate(
    ([signIn, state]) => {
      localStorage.setItem('zof.token', JSON.stringify(signIn));
      localStorage.setItem('zof.root', JSON.stringify({ version: 0, state }));
    },
    [{ token, user }, { auth: { user, username, ...member, ...kept } }] as const,
  );
}
