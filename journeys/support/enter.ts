import type { Page } from '@playwright/test';
import type { trySandbox } from '../../sandbox/testing';

const member = { isLoggedIn: true, emailVerified: true, phoneVerified: true };

/** Leaves on the device what an earlier sign-in of this account would have left, and what else was kept of it. */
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
