import { useState } from 'react';
import { hasSessionEnded, isSignedIn } from '~/state/auth/selectors';
import { useAppSelector } from '~/state/hooks';

/**
 * Whether the user already had an account when the page opened, and is only asked for an e-mail or phone that is
 * missing. It stays the same when a registration ends on this page, so that no text changes as the page closes.
 */
export const useIsMember = (): boolean =>
  useState(useAppSelector((state) => isSignedIn(state) && !hasSessionEnded(state)))[0];
